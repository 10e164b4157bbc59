import { memo, useRef, useState } from 'react';
import { View } from 'react-native';

import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { themedStyles } from 'App/Components/shared/themedStyles';
import { t } from 'App/I18n/i18n';
import type { VideoProvider } from 'App/Pages/Layouts/videoModels';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { VideoPage } from './VideoPage';

interface InlineEmbeddedVideoProps {
  provider: VideoProvider;
  videoId: string;
  previewUrl?: string;
  /** The platform's address. */
  currentDomain?: string;
  /** For the video that a screen is about: on phones its page loads anew when the app returns, and goes on where it was. */
  resumes?: boolean;
}

/** An embedded video within a card or a screen. It fills its parent and counts for nothing. */
export const InlineEmbeddedVideo = memo(({ resumes = false, ...video }: InlineEmbeddedVideoProps) => {
  const [hasFailed, setHasFailed] = useState(false);
  const leftAt = useRef(0);
  const styles = getStyles();
  if (hasFailed) {
    return (
      <View style={styles.failure}>
        <LoadFailure isCompact onTryAgain={() => setHasFailed(false)} />
      </View>
    );
  }
  return (
    <VideoPage
      {...video}
      title={t('app5813.Video')}
      inlinePlay
      reloadsInForeground={resumes && DeviceInfo.system !== 'web'}
      // That screen turns by itself.
      wistiaFullscreenOnRotateToLandscape={!resumes}
      onFail={() => setHasFailed(true)}
      onMessage={({ type, seconds }, reply) => {
        if (type === 'BACKGROUND') leftAt.current = seconds;
        else if (type === 'PLAYER_IS_READY' && leftAt.current > 0)
          reply({ type: 'SET_SEEK', payload: { seconds: leftAt.current } });
      }}
    />
  );
});

const getStyles = themedStyles(() => ({
  failure: { flex: 1, justifyContent: 'center', backgroundColor: ColorsHelper.get('color_layout_surface') },
}));
