import { useState } from 'react';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { OverlayLayer, type OverlayLayerProps } from './OverlayLayer';

interface OverlayFrameProps extends OverlayLayerProps {
  /** What the overlay lies on; out of reach while it is open. */
  behind: ReactNode;
}

/** Draws its overlay above the app and keeps fingers, keys and screen readers inside it while it is open. */
export const OverlayFrame = ({ behind, ...layer }: OverlayFrameProps) => {
  // Frames lie around the first screen, which shouldn't wait for overlays that nobody has opened.
  const [hasOpened, setHasOpened] = useState(false);
  if (layer.open && !hasOpened) setHasOpened(true);
  return (
    <View style={styles.fill}>
      <View style={styles.fill} aria-hidden={layer.open} {...(Platform.OS === 'web' && { inert: layer.open })}>
        {behind}
      </View>
      {hasOpened && <OverlayLayer {...layer} />}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
