import { useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { t } from 'App/I18n/i18n';
import type { AssetDetail, RelatedItem } from 'App/Mappers/Asset/records';
import { CommentItemType } from 'App/Mappers/Comments/records';
import { Screen } from 'App/Navigation/Screens';
import { WritingButtons } from 'App/Pages/Cards/WritingButtons';
import type { ParallaxTab } from 'App/Pages/Layouts/Parallax';
import { AssetReducerSelectors } from 'App/Store/Asset/selectors';
import { useAppSelector } from 'App/Store/hooks';
import { TYPE_PLAYLIST } from 'App/Utils/Constants/content';

import type { DiscussionOffers } from '../../Discussions/shared/DiscussionSection';
import { Overview } from './Overview';
import { RelatedContent } from './RelatedContent';
import { useAssetDownload } from './useAssetDownload';
import type { AssetRead, AssetScreenProps } from './useAssetRead';

export interface AssetPageProps extends Pick<AssetScreenProps, 'navigation'> {
  asset: AssetDetail;
  read: AssetRead;
}

/** What the page of every asset has: two tabs, the actions of its bar, and the buttons for writing. */
export const useAssetPage = ({ asset, read, navigation }: AssetPageProps, { showsTitle = false } = {}) => {
  const assetId = asset.id;
  const [activeTab, onChangeTab] = useState(0);
  const hasDiscussion = useAppSelector((state) => AssetReducerSelectors.areCommentsAllowed(state, assetId));
  const actions = useAssetDownload(asset, () => navigation.isFocused() && read.leave());

  const showComments: DiscussionOffers['showComments'] = useSteady((write) =>
    navigation.navigate(Screen.ASSET_COMMENTS, {
      assetId,
      withKeyboard: write !== undefined,
      isQuestion: write === CommentItemType.QUESTION,
    }),
  );
  const showRelated = useSteady(({ id, type }: RelatedItem) => {
    if (type === TYPE_PLAYLIST) navigation.push(Screen.PLAYLIST, { playlistId: id });
    else navigation.push(Screen.ASSET, { assetId: id });
  });
  const offers = { hasComments: hasDiscussion, hasQuestions: hasDiscussion, showComments };

  const tabs: ParallaxTab[] = [
    {
      title: t('app5813.Overview'),
      render: () => (
        <Overview
          {...offers}
          asset={asset}
          showsTitle={showsTitle}
          commentsStatus={read.commentsStatus}
          reloadComments={read.reloadComments}
        />
      ),
    },
    {
      title: t('mobile.Related content'),
      render: () => (
        <RelatedContent
          assetId={assetId}
          status={read.relatedStatus}
          reload={read.reloadRelated}
          onPress={showRelated}
        />
      ),
    },
  ];
  const writingButtons = hasDiscussion && activeTab === 0 && (
    <WritingButtons hasComments hasQuestions onPress={showComments} page="Asset" />
  );
  return { tabs, activeTab, onChangeTab, actions, writingButtons };
};
