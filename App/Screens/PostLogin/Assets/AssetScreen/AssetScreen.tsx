import { LoadState } from 'App/Components/Feedback/LoadState';
import { assetType } from 'App/Mappers/Asset/records';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { PicturePage } from './PicturePage';
import { type AssetScreenProps, useAssetRead } from './useAssetRead';
import { VideoPage } from './VideoPage';

const TOP_EDGE = ['top'] as const;
const videoKinds = new Set<string | undefined>(['video', 'youtube', 'vimeo', 'wistia']);

const Asset = (screen: AssetScreenProps) => {
  const read = useAssetRead(screen);
  const { asset } = read;
  const isVideo = asset !== undefined && videoKinds.has(assetType[asset.type]);
  const Page = isVideo ? VideoPage : PicturePage;
  return (
    <Skeleton
      // An open asset has a bar of its own, over its picture or video.
      type={asset ? 'Hidden' : 'Navigation'}
      homeIcon="arrow-left"
      isTransparent={!isVideo}
      backgroundColor={ColorsHelper.get('color_layout_surface')}
      safeAreaBackgroundColor={isVideo ? ColorsHelper.get('color_layout_overlay_dark') : undefined}
      safeAreaDisabledEdges={asset && !isVideo ? TOP_EDGE : undefined}
      offlineBannerType="Interactable"
      onWillFocus={read.onWillFocus}
      onHomePress={read.leave}
    >
      {asset ? (
        <Page asset={asset} read={read} navigation={screen.navigation} />
      ) : (
        <LoadState isEmpty status={read.pageStatus} onTryAgain={read.reload} />
      )}
    </Skeleton>
  );
};

/** A shared asset. A video plays on its page; every other kind opens from there. Another id is another visit. */
export const AssetScreen = (screen: AssetScreenProps) => <Asset key={screen.route.params.assetId} {...screen} />;
