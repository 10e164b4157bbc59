import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { getPlaceholderImage } from 'App/Theme/ThumbnailHelper';

/** Width by height of a card's picture, its video, and what stands in for them. */
export const MEDIA_SHAPE = 2;

export const MediaPlace = ({ children }: PropsWithChildren) => (
  <View style={[styles.place, { backgroundColor: ColorsHelper.get('color_layout_subtle') }]}>{children}</View>
);

/** Without an address, or with a broken one, it shows the placeholder of its `kind`. */
export const CardPicture = ({ uri, kind }: { uri: string | undefined; kind: string }) => (
  <MediaPlace>
    <RemoteImage
      source={{ uri, fallback: getPlaceholderImage(kind) }}
      contentFit="contain"
      style={StyleSheet.absoluteFill}
    />
  </MediaPlace>
);

const styles = StyleSheet.create({
  place: { aspectRatio: MEDIA_SHAPE, alignItems: 'center', justifyContent: 'center' },
});
