import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { ListAvatarItem } from 'App/Components/Lists/ListAvatarItem';
import { TypographyText } from 'App/Components/Text/TypographyText';
import type { AssetActivity } from 'App/Mappers/ActivityStream/records';
import { CommentItemType, type ThreadType } from 'App/Mappers/Comments/records';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { WritingButtons } from 'App/Pages/Cards/WritingButtons';
import { generateVideoLayoutFromActivityLayoutWidgetModel } from 'App/Pages/Layouts/videoModels';
import { SystemBars } from 'App/Platform/SystemBars';
import { VideoLayout } from 'App/Players/EmbeddedVideo/VideoLayout';
import { ActivityStreamReducerSelectors } from 'App/Store/ActivityStream/selectors';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { FeedCard, FeedCardSection } from '../shared/FeedCard';
import type { WidgetProps } from '../shared/Widget.types';
import { CardPicture, MEDIA_SHAPE, MediaPlace } from './CardPicture';
import { getAssetBody, toAssetHeader } from './cardRules';
import { SlidesCarousel } from './SlidesCarousel';

interface AssetCardProps extends Pick<
  WidgetProps<'activitiesstream'>,
  'uidWidget' | 'allowAskTheExpertButton' | 'allowComments'
> {
  item: AssetActivity;
  navigation: Pick<ScreenNavigation, 'navigate' | 'push'>;
}

const Body = ({ item, uidWidget, navigation, onPress }: AssetCardProps & { onPress: () => void }) => {
  const { id, title, contentType, imageUrl } = item;
  const player = useAppSelector(
    (state) => ActivityStreamReducerSelectors.getEntry(state, uidWidget)?.data?.players[id],
  );
  const body = getAssetBody(contentType, player);

  if (body.type === 'none') return null;
  if (body.type === 'video') {
    const video = { source: body.source, width: MEDIA_SHAPE, height: 1, previewUrl: imageUrl };
    return <VideoLayout viewModel={generateVideoLayoutFromActivityLayoutWidgetModel(video, body.baseUrl)} />;
  }
  if (body.type === 'slides' || body.type === 'image') {
    const openFullScreen = (initialItemIndex: number) => {
      const sources = body.images.map((uri) => ({ uri }));
      navigation.navigate(Screen.INFORMAL_CONTENT_PLAYER, {
        transition: MODAL_TRANSITION,
        initialItemIndex,
        item: { id: '', type: 'authoring', title, info: '', sources, hideThumbnails: true },
      });
      SystemBars.setNavigationBarHidden(true);
    };
    return <SlidesCarousel images={body.images} onPress={onPress} onPressFullScreen={openFullScreen} />;
  }
  return (
    <RippleTouchable accessible={false} onPress={onPress}>
      {body.type === 'picture' ? (
        <CardPicture uri={imageUrl} kind={contentType} />
      ) : (
        <MediaPlace>
          <Spinner relative />
        </MediaPlace>
      )}
    </RippleTouchable>
  );
};

const DiscussionButtons = ({ item, allowAskTheExpertButton, allowComments, navigation }: AssetCardProps) => {
  const areEnabled = useAppSelector(AppConfigReducerSelectors.isInformalQuestionsAndCommentsEnabled);
  if (!areEnabled || !(allowAskTheExpertButton || allowComments)) return null;
  const write = (type: ThreadType) =>
    navigation.navigate(Screen.ASSET_COMMENTS, {
      assetId: item.id,
      withKeyboard: true,
      isQuestion: type === CommentItemType.QUESTION,
      openedByActivityStream: true,
    });
  return (
    <FeedCardSection>
      <WritingButtons
        hasComments={allowComments}
        hasQuestions={allowAskTheExpertButton}
        onPress={write}
        margin={LayoutMetrics.MARGIN_HORIZONTAL}
      />
    </FeedCardSection>
  );
};

/** Something that a colleague has shared. Header, picture and title open it; keyboard and screen reader meet the title. */
export const AssetCard = memo((props: AssetCardProps) => {
  const { item, navigation } = props;
  const open = () => navigation.push(Screen.ASSET, { assetId: item.id });
  return (
    <FeedCard testID={`asset-${item.id}`}>
      <RippleTouchable accessible={false} onPress={open}>
        <ListAvatarItem {...toAssetHeader(item)} />
      </RippleTouchable>
      <Body {...props} onPress={open} />
      <RippleTouchable onPress={open} style={styles.title}>
        <TypographyText typography="title_04">{item.title}</TypographyText>
      </RippleTouchable>
      <DiscussionButtons {...props} />
    </FeedCard>
  );
});

const styles = StyleSheet.create({
  title: { padding: Spacing.md },
});
