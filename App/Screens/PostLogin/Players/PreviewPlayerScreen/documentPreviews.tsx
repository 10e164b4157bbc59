import { useNavigation } from '@react-navigation/native';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ToolbarAction } from 'App/Components/Bars/Toolbar';
import { LoadFailure } from 'App/Components/Feedback/LoadState';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Orientation } from 'App/Platform/Orientation';
import type { PictureSize } from 'App/Platform/Pictures/types';
import { WebView } from 'App/Platform/WebView';
import { PdfPages } from 'App/Players/shared/PdfDocument';
import { PlayerLoading } from 'App/Players/shared/PlayerNotice';
import { ZoomableImage } from 'App/Players/shared/ZoomableImage';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { type Preview, useShareActions } from './useShareActions';

interface PreviewFrameProps {
  title: string;
  actions?: ToolbarAction[];
  /** A phone may be turned. */
  turns?: boolean;
  status: LoadStatus;
  onTryAgain?: () => void;
}

/** The bar with the way back, and below it the content, a spinner over it, or the word that it cannot be shown. */
export const PreviewFrame = ({
  title,
  actions,
  turns,
  status,
  onTryAgain,
  children,
}: PropsWithChildren<PreviewFrameProps>) => {
  const navigation = useNavigation();
  const close = () => {
    if (turns && !DeviceInfo.isTablet) Orientation.lockToPortrait();
    navigation.goBack();
  };
  return (
    <Skeleton
      type="Navigation"
      title={title}
      homeIcon="arrow-left"
      onHomePress={close}
      actions={actions}
      disableLockOrientation={turns}
    >
      {status === 'failed' ? (
        <LoadFailure onTryAgain={onTryAgain} />
      ) : (
        <View style={styles.fill}>
          {children}
          {status === 'loading' && <PlayerLoading />}
        </View>
      )}
    </Skeleton>
  );
};

const useStatus = (first: LoadStatus) => {
  const [status, setStatus] = useState(first);
  return {
    frame: { status, onTryAgain: () => setStatus(first) },
    // A web view's load ends after its failure too.
    onLoad: () => setStatus((known) => (known === 'failed' ? known : 'ready')),
    onFail: () => setStatus('failed'),
  };
};

export const TextPreview = (preview: Preview) => {
  const { frame, onLoad, onFail } = useStatus('loading');
  return (
    <PreviewFrame {...frame} title={preview.title} actions={useShareActions(preview)}>
      <WebView
        source={{ uri: preview.url }}
        accessibilityLabel={preview.title}
        style={styles.fill}
        onLoadEnd={onLoad}
        onError={onFail}
        onHttpError={onFail}
      />
    </PreviewFrame>
  );
};

export const PdfPreview = (preview: Preview) => {
  const { frame, onLoad, onFail } = useStatus('loading');
  return (
    <PreviewFrame {...frame} title={preview.title} actions={useShareActions(preview, frame.status === 'ready')}>
      <PdfPages
        source={{ uri: preview.url }}
        accessibilityLabel={preview.title}
        style={styles.fill}
        onLoad={onLoad}
        onError={onFail}
      />
    </PreviewFrame>
  );
};

export const ImagePreview = (preview: Preview) => {
  const { frame, onFail } = useStatus('ready');
  const [size, setSize] = useState<PictureSize>({ width: 0, height: 0 });
  return (
    <PreviewFrame {...frame} title={preview.title} actions={useShareActions(preview)} turns>
      <View
        style={[styles.fill, { backgroundColor: ColorsHelper.get('color_layout_overlay_dark') }]}
        onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
      >
        <ZoomableImage
          // A turn of the screen takes the zoom back.
          key={String(size.width > size.height)}
          uri={preview.url}
          accessibilityLabel={preview.title}
          size={size}
          onFail={onFail}
        />
      </View>
    </PreviewFrame>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
