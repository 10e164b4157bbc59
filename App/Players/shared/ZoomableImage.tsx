import { ReactNativeZoomableView } from '@openspacelabs/react-native-zoomable-view';
import { useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { Spinner } from 'App/Components/Feedback/Spinner';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { useViewableUri } from 'App/Platform/Files/useViewableUri';
import type { PictureSize } from 'App/Platform/Pictures/types';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

const MAX_ZOOM = 4;

interface ZoomableImageProps {
  /** A spinner holds its place while there is none. */
  uri: string | undefined;
  accessibilityLabel: string;
  /** The room that it fills. */
  size: PictureSize;
  onZoomChange?: (isZoomed: boolean) => void;
  onTap?: () => void;
  onFail: () => void;
}

const fitInto = (picture: PictureSize, room: PictureSize): PictureSize => {
  const scale = Math.min(room.width / picture.width, room.height / picture.height);
  return Number.isFinite(scale) ? { width: picture.width * scale, height: picture.height * scale } : room;
};

/** A whole picture on a dark ground, which two fingers or a double tap enlarge. */
export const ZoomableImage = ({ uri, accessibilityLabel, size, onZoomChange, onTap, onFail }: ZoomableImageProps) => {
  const address = useViewableUri(uri, onFail);
  const [pictureSize, setPictureSize] = useState<PictureSize>();
  // A touch that a pager has taken over ends here like a tap.
  const wasSwipe = useRef(false);
  const content = pictureSize ? fitInto(pictureSize, size) : size;
  return (
    <View style={[styles.room, ownGestures]}>
      <ReactNativeZoomableView
        minZoom={1}
        maxZoom={MAX_ZOOM}
        zoomStep={1}
        contentWidth={content.width}
        contentHeight={content.height}
        disablePanOnInitialZoom
        visualTouchFeedbackEnabled={false}
        animatePin={false}
        onSingleTap={() => !wasSwipe.current && onTap?.()}
        onPanResponderGrant={() => (wasSwipe.current = false)}
        onPanResponderTerminate={() => (wasSwipe.current = true)}
        onTransform={({ zoomLevel }) => onZoomChange?.(zoomLevel > 1.01)}
        onPanResponderTerminationRequest={() => true}
      >
        <View style={[styles.picture, size]}>
          <RemoteImage
            source={{ uri: address }}
            retries={1}
            contentFit="contain"
            accessibilityLabel={accessibilityLabel}
            style={StyleSheet.absoluteFill}
            onLoad={({ width, height }) => setPictureSize({ width, height })}
            onFail={onFail}
          />
          {!pictureSize && <Spinner relative color={ColorsHelper.get('color_icon_negative')} />}
        </View>
      </ReactNativeZoomableView>
    </View>
  );
};

/** A browser would scroll, zoom or select the page instead. */
const ownGestures: object | undefined = Platform.select({ web: { touchAction: 'none', userSelect: 'none' } });

const styles = StyleSheet.create({
  room: { flex: 1 },
  picture: { justifyContent: 'center', pointerEvents: 'none' },
});
