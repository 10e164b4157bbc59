import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoDimensions } from 'App/Api/VideoServicesApi';
import { Spinner } from 'App/Components/Feedback/Spinner';
import { generateVideoLayoutFromEmbedVideoWidgetModel } from 'App/Pages/Layouts/videoModels';
import { VideoLayout } from 'App/Players/EmbeddedVideo/VideoLayout';
import { useLoad } from 'App/Requests/useLoad';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { getDimensions } from 'App/Store/ContentWidgets/actions';
import { useAppSelector } from 'App/Store/hooks';
import { LayoutMetrics } from 'App/Theme/Metrics';

import type { WidgetProps } from '../shared/Widget.types';
import { WidgetFrame } from '../shared/WidgetFrame';

/** A video of one of the video services, in the proportions that the service tells. */
export const EmbedVideoWidget = ({ widgetTitle, source }: WidgetProps<'video-embed'>) => {
  const aliasDomain = useAppSelector(AppConfigReducerSelectors.getAliasDomain) ?? '';
  const [load] = useLoad(getDimensions);
  const [size, setSize] = useState<VideoDimensions>();
  const video = { source, ...size };
  const viewModel = generateVideoLayoutFromEmbedVideoWidgetModel(video, aliasDomain);
  const { provider: videoType, sourceVideoId: idVideo } = viewModel;
  useEffect(() => {
    if (idVideo) load({ videoType, idVideo }, { onSuccess: setSize });
  }, [load, videoType, idVideo]);

  return (
    <WidgetFrame title={widgetTitle}>
      {idVideo && !size ? (
        <View style={styles.waiting}>
          <Spinner relative />
        </View>
      ) : (
        <VideoLayout viewModel={viewModel} />
      )}
    </WidgetFrame>
  );
};

const styles = StyleSheet.create({
  // The usual proportions, so that the page seldom jumps when the real ones come.
  waiting: {
    width: '100%',
    maxWidth: LayoutMetrics.MAX_FLUID_LAYOUT_WIDTH,
    aspectRatio: 16 / 9,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
