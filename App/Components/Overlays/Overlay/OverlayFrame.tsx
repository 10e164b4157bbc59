import { useState } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Coverable } from 'App/Components/Accessibility/Coverable';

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
      <Coverable isCovered={layer.open}>{behind}</Coverable>
      {hasOpened && <OverlayLayer {...layer} />}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
