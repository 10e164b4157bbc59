import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { getGalleryStyles } from '../GalleryStyles';
import { useStage } from '../runtime/stage';

type StoryViewProps = PropsWithChildren<{
  /** For controls that are made for dark grounds. */
  isDark?: boolean;
}>;

export const CenteredView = ({ isDark, children }: StoryViewProps) => {
  const styles = getGalleryStyles();
  return (
    <View style={[styles.centered, useStage().isOnSheet && styles.onSheet, isDark && styles.dark]}>{children}</View>
  );
};

export const StretchedView = ({ isDark, children }: StoryViewProps) => {
  const styles = getGalleryStyles();
  return (
    <View style={[styles.stretched, useStage().isOnSheet && styles.stretchedOnSheet, isDark && styles.dark]}>
      {children}
    </View>
  );
};

/** Bands, bars and rows reach from edge to edge. */
export const EdgeToEdge = ({ children }: PropsWithChildren) => {
  const { width } = useStage();
  return (
    <CenteredView>
      <View style={[getGalleryStyles().edgeToEdge, { width }]}>{children}</View>
    </CenteredView>
  );
};
