import { memo, useRef, useState } from 'react';
import { View } from 'react-native';

import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import { type AssetDetail, assetType } from 'App/Mappers/Asset/records';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { InlineEmbeddedVideo } from 'App/Players/EmbeddedVideo/InlineEmbeddedVideo';
import { useRecovery } from 'App/Players/Video/useRecovery';
import { Video } from 'App/Players/Video/Video';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { trackAsset } from 'App/Store/Asset/actions';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Spacing } from 'App/Theme/Metrics';
import { readServiceVideo } from 'App/Utils/Urls/VideoServices';

interface InlineVideoProps extends Pick<AssetDetail, 'id' | 'type' | 'thumbnail' | 'localPath'> {
  /** The address at the platform or at the video's service. */
  uri: string | undefined;
  isFocused: boolean;
  fullscreen: boolean;
  onFullscreen: () => void;
  /** Reads the asset again, whose signed address may have expired. */
  renew: () => void;
}

const Notice = ({ message, onTryAgain }: { message?: string; onTryAgain?: () => void }) => (
  <View style={getStyles().notice}>
    <LoadFailure isCompact reason={message} onTryAgain={onTryAgain} />
  </View>
);

const Unplayable = () => (
  <Notice message={t('mobile.This content cannot be played on mobile, but you can view it on your desktop platform')} />
);

const OwnVideo = ({ id, thumbnail, localPath, uri, isFocused, renew, fullscreen, onFullscreen }: InlineVideoProps) => {
  const dispatch = useAppDispatch();
  const recovery = useRecovery();
  const isCounted = useRef(false);
  const [paused, setPaused] = useState(true);
  if (!paused && (!isFocused || recovery.hasFailed)) setPaused(true);

  // The old address may fail once more before the renewed one has come.
  const [triedUri, setTriedUri] = useState(uri);
  if (triedUri !== uri) {
    setTriedUri(uri);
    recovery.tryAgain();
  }

  const source = localPath || uri;
  if (!source) return <Unplayable />;
  if (recovery.hasFailed) {
    const tryAgain = () => {
      renew();
      recovery.tryAgain();
    };
    return <Notice onTryAgain={tryAgain} />;
  }
  return (
    <Video
      source={{ uri: source }}
      thumbnail={thumbnail}
      isInline
      paused={paused}
      initialPosition={recovery.initialPosition}
      playbackEnabled={RemoteConfig.isBackgroundAudioEnabled()}
      fullscreen={fullscreen}
      onFullscreen={onFullscreen}
      onPlayPause={(isPaused) => {
        setPaused(isPaused);
        if (isPaused || isCounted.current) return;
        isCounted.current = true;
        dispatch(trackAsset(id));
      }}
      onProgress={recovery.onProgress}
      onEnd={() => setPaused(true)}
      onError={recovery.onError}
    />
  );
};

const ServiceVideo = ({ type, uri, isFocused }: InlineVideoProps) => {
  const domain = useAppSelector(AppConfigReducerSelectors.getAliasDomain);
  const { itemType, videoId } = readServiceVideo(assetType[type], uri);
  if (!videoId) return <Unplayable />;
  // Only a page that is gone is sure to be silent.
  if (!isFocused) return null;
  return <InlineEmbeddedVideo provider={itemType} videoId={videoId} currentDomain={domain ?? undefined} resumes />;
};

/** The player on a video's page. It takes plain values, so a rating or the tick of a download doesn't reach it. */
export const InlineVideo = memo((props: InlineVideoProps) =>
  assetType[props.type] === 'video' ? <OwnVideo {...props} /> : <ServiceVideo {...props} />,
);

const getStyles = themedStyles(() => ({
  notice: {
    flex: 1,
    justifyContent: 'center',
    paddingTop: Spacing.lg,
    backgroundColor: ColorsHelper.get('color_layout_subtle'),
  },
}));
