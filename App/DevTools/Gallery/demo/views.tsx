import { View } from 'react-native';
import type { PropsWithChildren } from 'react';

import { getGalleryStyles } from '../GalleryStyles';
import { useStage } from '../runtime/stage';

export const CenteredView = ({ children }: PropsWithChildren) => {
  const styles = getGalleryStyles();
  return <View style={[styles.centered, useStage().isOnSheet && styles.onSheet]}>{children}</View>;
};

export const StretchedView = ({ children }: PropsWithChildren) => {
  const styles = getGalleryStyles();
  return <View style={[styles.stretched, useStage().isOnSheet && styles.onSheet]}>{children}</View>;
};
