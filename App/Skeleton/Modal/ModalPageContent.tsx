import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { BadgeStatus } from 'App/Components/Feedback/Badge';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { getSVGComponent } from 'App/Components/Media/SvgIllustrations';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius, Spacing } from 'App/Theme/Metrics';

import type { ModalPage } from './Modal.types';

const PICTURE = { width: 260, height: 200 };

const Picture = ({ svg, imageUri }: Pick<ModalPage, 'svg' | 'imageUri'>) => {
  // On a small phone the words need the room.
  const height = Math.min(PICTURE.height, useWindowDimensions().height / 4);
  if (svg) {
    const color = ColorsHelper.get('color_illustration_primary');
    return getSVGComponent(svg)?.({ ...PICTURE, height }, color) ?? null;
  }
  return imageUri ? (
    <RemoteImage source={{ uri: imageUri }} testID="content-image" style={[styles.image, { height }]} />
  ) : null;
};

export const ModalPageContent = ({
  page: { badgeText, svg, imageUri, titleText, descriptionText },
}: {
  page: ModalPage;
}) => (
  // Large type on a small phone must leave the buttons in sight.
  <ScrollView bounces={false} style={styles.scroll} contentContainerStyle={styles.content}>
    <View style={styles.picture}>
      {badgeText ? <BadgeStatus text={badgeText} theme="dark" /> : null}
      <Picture svg={svg} imageUri={imageUri} />
    </View>
    <View style={styles.texts}>
      <TypographyText typography="title_03" role="heading" numberOfLines={5} testID="title-label" style={styles.text}>
        {titleText}
      </TypographyText>
      <TypographyText testID="description-label" style={styles.text}>
        {descriptionText}
      </TypographyText>
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  content: { gap: Spacing.lg },
  picture: { alignItems: 'center', gap: Spacing.sm },
  image: { ...PICTURE, borderRadius: Radius.radius_default },
  texts: { gap: Spacing.sm },
  text: { textAlign: 'center' },
});
