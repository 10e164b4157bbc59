import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { NothingHere } from 'App/Components/Feedback/LoadState';
import { getVideoBox, type VideoLayoutModel } from 'App/Pages/Layouts/videoModels';
import { Spacing } from 'App/Theme/Metrics';

import { InlineEmbeddedVideo } from './InlineEmbeddedVideo';

/** The video of a widget or an activity card, in its own proportions. */
export const VideoLayout = ({ viewModel }: { viewModel: VideoLayoutModel }) => {
  const { provider, sourceVideoId, previewUrl, baseUrl } = viewModel;
  const box = getVideoBox(viewModel, useWindowDimensions().width);
  if (!box || !sourceVideoId) {
    return (
      <View style={styles.empty}>
        <NothingHere />
      </View>
    );
  }
  return (
    <View style={[styles.box, box]}>
      <InlineEmbeddedVideo
        provider={provider}
        videoId={sourceVideoId}
        previewUrl={previewUrl}
        currentDomain={baseUrl}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  empty: { marginVertical: Spacing.xl },
  box: { alignSelf: 'center', maxWidth: '100%', overflow: 'hidden' },
});
