import { useCallback, useState } from 'react';

import { ToolbarActionType } from 'App/Components/Bars/Toolbar/ToolbarActionType';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { FlowList } from 'App/Components/Lists/FlowList';
import { ListContentItem } from 'App/Components/Lists/ListContentItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { toLocaleDate } from 'App/I18n/DateHelper';
import { t, toCapitals } from 'App/I18n/i18n';
import { Labels } from 'App/I18n/Labels';
import type { Choice, PlaylistDetail, PlaylistItem } from 'App/Mappers/Playlist/records';
import { ParallaxLayout } from 'App/Pages/Layouts/Parallax';
import {
  AuthorSection,
  DescriptionSection,
  NamesSection,
  Section,
  Sections,
} from 'App/Pages/Layouts/Parallax/sections';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { TYPE_PLAYLIST } from 'App/Utils/Constants/content';
import type { PageStatus } from 'App/Utils/Errors/Failure';

import { ItemCount, toContentKey, toRowLook } from '../shared/contents';

interface PlaylistViewModel {
  playlist: PlaylistDetail | undefined;
  pageStatus: PageStatus;
  isDeleting: boolean;
  reload: () => void;
  onWillFocus: () => void;
  onBackAction: () => void;
  /** Only for its owner. */
  onPressMenu: (() => void) | undefined;
  onPressContent: (item: PlaylistItem) => void;
  onLinkPress: (url: string) => void;
}

type Loaded<Name extends keyof PlaylistViewModel> = Pick<PlaylistViewModel, Name> & { playlist: PlaylistDetail };

const TOP_EDGE = ['top'] as const;
const ROW_HEIGHT = 89;

const toNames = (choices: readonly Choice[]) => choices.map(({ value }) => value).filter((name) => name.trim());

const Overview = ({ playlist, onLinkPress }: Loaded<'onLinkPress'>) => {
  const { description, owner, dateCreated } = playlist;
  const channels = toNames(playlist.channels);
  return (
    <Sections>
      <DescriptionSection mayBeTyped html={description} onLinkPress={onLinkPress} testID="Playlist_Description" />
      <AuthorSection
        name={owner.fullName}
        avatarUrl={owner.avatar ?? ''}
        sharedAt={dateCreated && toLocaleDate(dateCreated)}
      />
      {channels.length > 0 ? (
        <NamesSection title={t('app5813.Channels')} names={channels} />
      ) : (
        <Section title={t('app5813.Channels')}>
          <TypographyText testID="Playlist_No_Channels">
            {t('mobile.This playlist is visible to you only')}
          </TypographyText>
        </Section>
      )}
      <NamesSection title={t('standard.Tags')} names={toNames(playlist.tags)} />
    </Sections>
  );
};

const Contents = ({ playlist: { items }, onPressContent }: Loaded<'onPressContent'>) => {
  const renderItem = useCallback(
    (item: PlaylistItem) => (
      <ListContentItem {...toRowLook(item)} showDivider onPressMain={() => onPressContent(item)} />
    ),
    [onPressContent],
  );
  return (
    <LoadState status="ready" isEmpty={items.length === 0} isInline onTryAgain={undefined}>
      <ItemCount count={items.length} />
      <FlowList data={items} keyExtractor={toContentKey} renderItem={renderItem} estimatedRowHeight={ROW_HEIGHT} />
    </LoadState>
  );
};

export const PlaylistView = (model: PlaylistViewModel) => {
  const { onBackAction, onPressMenu, onPressContent, onLinkPress } = model;
  const [activeTab, onChangeTab] = useState(0);
  const playlist = model.isDeleting ? undefined : model.playlist;
  return (
    <Skeleton
      // An open playlist has a bar of its own, over its picture.
      type={playlist ? 'Hidden' : 'Navigation'}
      homeIcon="arrow-left"
      isTransparent
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaDisabledEdges={playlist && TOP_EDGE}
      offlineBannerType="Interactable"
      onWillFocus={model.onWillFocus}
      onHomePress={onBackAction}
    >
      {playlist ? (
        <ParallaxLayout
          title={playlist.title}
          type={TYPE_PLAYLIST}
          typeLabel={Labels.get('itemTypes', TYPE_PLAYLIST)}
          imageUrl={playlist.thumbnail || undefined}
          additionalBadges={
            playlist.published ? [] : [{ label: toCapitals(t('standard.Not published')), theme: 'alert' }]
          }
          actions={onPressMenu && [{ type: ToolbarActionType.SIMPLE_ACTION, icon: 'more-vert', onPress: onPressMenu }]}
          tabs={[
            { title: t('app5813.Overview'), render: () => <Overview playlist={playlist} onLinkPress={onLinkPress} /> },
            {
              title: t('standard.Content'),
              render: () => <Contents playlist={playlist} onPressContent={onPressContent} />,
            },
          ]}
          activeTab={activeTab}
          onChangeTab={onChangeTab}
          onBackPress={onBackAction}
          testID="playlist-scrollview"
        />
      ) : (
        <LoadState isEmpty status={model.isDeleting ? 'loading' : model.pageStatus} onTryAgain={model.reload} />
      )}
    </Skeleton>
  );
};
