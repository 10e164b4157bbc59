import type { PropsWithChildren } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';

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

const GALLERY_BARS_HEIGHT = 104;

/** Room for what scrolls by itself. A phone allows that within the gallery's scroll view only across a sideways one. */
export const ScreenBox = ({ children }: PropsWithChildren) => {
  const { width, isOnSheet } = useStage();
  const { height } = useWindowDimensions();
  return (
    <ScrollView horizontal scrollEnabled={false}>
      <View style={{ width, height: isOnSheet ? height / 2 : height - GALLERY_BARS_HEIGHT }}>{children}</View>
    </ScrollView>
  );
};
