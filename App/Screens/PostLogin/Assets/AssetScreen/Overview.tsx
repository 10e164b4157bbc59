import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { focusScreen } from 'App/Components/Accessibility/focusScreen';
import { BadgeStatus } from 'App/Components/Feedback/Badge';
import { LoadState } from 'App/Components/Feedback/LoadState';
import { Rating } from 'App/Components/Inputs/Rating';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { countViews } from 'App/I18n/counts';
import { t } from 'App/I18n/i18n';
import { Labels } from 'App/I18n/Labels';
import type { AssetDetail } from 'App/Mappers/Asset/records';
import { getKindBadgeText } from 'App/Pages/Layouts/Parallax/kindBadge';
import { AuthorSection, DescriptionSection, NamesSection, Sections } from 'App/Pages/Layouts/Parallax/sections';
import { useTextLinks } from 'App/Pages/Links/useTextLinks';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { useRequest } from 'App/Requests/useRequest';
import { ratingAsset } from 'App/Store/Asset/actions';
import { AssetReducerSelectors } from 'App/Store/Asset/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { Spacing } from 'App/Theme/Metrics';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { type DiscussionOffers, DiscussionSection } from '../../Discussions/shared/DiscussionSection';
import { useReactions } from '../../Discussions/shared/useReactions';

interface OfAsset {
  asset: AssetDetail;
}

interface OverviewProps extends OfAsset, DiscussionOffers {
  /** Where no picture above carries the title. */
  showsTitle: boolean;
  commentsStatus: LoadStatus;
  reloadComments: () => void;
}

const Title = ({ asset }: OfAsset) => {
  const kind = getKindBadgeText(Labels.get('asset', asset.type));
  // It comes later than its screen.
  useEffect(focusScreen, []);
  return (
    <View style={styles.title}>
      {kind ? <BadgeStatus text={kind} testID={`Course_Badge|${kind}|`} /> : null}
      <TypographyText typography="title_03" role="heading" aria-level={1} numberOfLines={2} testID="asset_video-title">
        {asset.title}
      </TypographyText>
    </View>
  );
};

const AssetRating = ({ asset }: OfAsset) => {
  const [rate, isSending] = useRequest(ratingAsset);
  if (asset.rating === undefined) return null;
  return (
    <Rating
      size={DeviceInfo.isTablet ? 'md' : 'sm'}
      selectedStars={asset.rating}
      enableRating={asset.canBeRated && !isSending}
      onRatingSubmit={(stars, close) => {
        rate(asset.id, stars);
        close();
      }}
    />
  );
};

/** The first tab. The ticks of a download don't draw it again. */
export const Overview = memo(({ asset, showsTitle, commentsStatus, reloadComments, ...offers }: OverviewProps) => {
  const threads = useAppSelector((state) => AssetReducerSelectors.getComments(state, asset.id));
  const reactions = useReactions(reloadComments);
  const { onLinkPress } = useTextLinks();
  return (
    <Sections>
      <View style={styles.head}>
        {showsTitle && <Title asset={asset} />}
        <AssetRating asset={asset} />
        <TypographyText typography="subtitle" color="secondary" numberOfLines={1}>
          {countViews(asset.viewsCounter)}
        </TypographyText>
      </View>
      <DescriptionSection mayBeTyped html={asset.description} onLinkPress={onLinkPress} testID="Asset_Description" />
      <AuthorSection name={asset.owner.name} avatarUrl={asset.owner.avatar} sharedAt={asset.dateCreated} />
      <NamesSection title={t('app5813.Channels')} names={asset.channels.map(({ value }) => value)} />
      <NamesSection title={t('standard.Tags')} names={asset.tags.map(({ value }) => value)} />
      <DiscussionSection
        {...offers}
        {...reactions}
        threads={threads}
        placeholder={
          commentsStatus === 'ready' ? undefined : (
            <LoadState status={commentsStatus} isEmpty isCompact onTryAgain={reloadComments} />
          )
        }
        onLinkPress={onLinkPress}
        testID="Asset_Last_Comment_Item"
      />
    </Sections>
  );
});

const styles = StyleSheet.create({
  head: { gap: Spacing.xxs },
  title: { alignItems: 'flex-start', gap: Spacing.xs },
});
