import { memo, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { FlexAlignType, TextStyle } from 'react-native';

import { Button } from 'App/Components/Buttons/Button';
import { RippleTouchable } from 'App/Components/Buttons/RippleTouchable';
import { RemoteImage } from 'App/Components/Media/RemoteImage';
import { TEXT_END, TEXT_START } from 'App/Components/Text/textSides';
import { TypographyText } from 'App/Components/Text/TypographyText';
import { t, toCapitals } from 'App/I18n/i18n';
import { hyphenate } from 'App/Pages/Cards/hyphenate';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Radius, Spacing } from 'App/Theme/Metrics';

import type { BoxLayoutModel } from './LayoutModels.types';

interface BoxLayoutProps {
  viewModel: BoxLayoutModel;
}

const places: Readonly<
  Record<BoxLayoutModel['horizontalAlign'], { place: FlexAlignType; text: TextStyle['textAlign'] }>
> = {
  LEFT: { place: 'flex-start', text: TEXT_START },
  CENTER: { place: 'center', text: 'center' },
  RIGHT: { place: 'flex-end', text: TEXT_END },
};

/** Height by width that a picture is taken to have until it has come. */
const USUAL_SHAPE = 9 / 16;

const BoxContent = ({ viewModel }: BoxLayoutProps) => {
  const { title, subTitle, textColor, button, horizontalAlign, verticalAlign, minHeight, background } = viewModel;
  const { place, text } = places[horizontalAlign];
  // A picture may be light or dark: texts without a colour of their own bring a ground with them.
  const needsGround = !background.color && !textColor && (title || subTitle);
  const color =
    textColor ??
    (background.color ? ColorsHelper.readableOn(background.color) : ColorsHelper.get('color_typography_primary'));
  // A long word would widen its text beyond the box.
  const textStyle = { color, textAlign: text, maxWidth: '100%' } as const;
  return (
    <View
      style={[
        styles.content,
        { minHeight, alignItems: place, justifyContent: verticalAlign === 'CENTER' ? 'center' : 'space-between' },
      ]}
    >
      <View
        style={[
          styles.texts,
          { alignItems: place },
          needsGround && [
            styles.ground,
            { backgroundColor: ColorsHelper.withAlpha(ColorsHelper.get('color_dialog_background_light'), 0.9) },
          ],
        ]}
      >
        {title ? (
          <TypographyText typography="title_02" testID={`box_layout_title_${title}`} style={textStyle}>
            {hyphenate(title)}
          </TypographyText>
        ) : null}
        {subTitle ? (
          <TypographyText typography="title_04" testID={`box_layout_subtitle_${subTitle}`} style={textStyle}>
            {hyphenate(subTitle)}
          </TypographyText>
        ) : null}
      </View>
      {button ? (
        <Button.Raised
          label={toCapitals(button.text)}
          textStyle="uppercase"
          theme="userChoice"
          labelColor={button.textColor}
          backgroundColor={button.color}
          testID={`box_layout_button_${button.text}`}
          onPress={button.onPress}
        />
      ) : null}
    </View>
  );
};

const ImageBox = ({ viewModel, imageUrl }: BoxLayoutProps & { imageUrl: string }) => {
  const { fitToContent, minHeight = 0, title, onPress } = viewModel;
  const width = Math.min(LayoutMetrics.BOX_LAYOUT_WIDTH, useWindowDimensions().width);
  /** Height by width, once it is known; 0 for a picture that can't be loaded. */
  const [shape, setShape] = useState<number>();
  const box = (
    <>
      <RemoteImage
        source={{ uri: imageUrl }}
        contentFit={minHeight > 0 ? 'cover' : 'fill'}
        onLoad={(size) => setShape(size.height / size.width)}
        onFail={() => setShape(0)}
        style={StyleSheet.absoluteFill}
      />
      <BoxContent viewModel={viewModel} />
    </>
  );
  const height = shape === 0 ? 0 : Math.max(width * (shape ?? USUAL_SHAPE), minHeight);
  const style = [
    styles.imageBox,
    { width },
    !fitToContent && { height },
    shape === undefined && { backgroundColor: ColorsHelper.get('color_layout_subtle') },
  ];
  return onPress ? (
    <RippleTouchable
      role="link"
      testID="box_layout_image"
      accessibilityLabel={title ? undefined : t('app5813.Link')}
      onPress={() => onPress()}
      style={style}
    >
      {box}
    </RippleTouchable>
  ) : (
    <View testID="box_layout_image" style={style}>
      {box}
    </View>
  );
};

/** Texts and a button on a colour or a picture. */
export const BoxLayout = memo(({ viewModel }: BoxLayoutProps) => {
  const { color, imageUrl } = viewModel.background;
  if (color) {
    return (
      <View style={[styles.colorBox, { backgroundColor: color }]}>
        <BoxContent viewModel={viewModel} />
      </View>
    );
  }
  return imageUrl ? <ImageBox viewModel={viewModel} imageUrl={imageUrl} /> : null;
});

const styles = StyleSheet.create({
  colorBox: { width: '100%', maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH, alignSelf: 'center' },
  imageBox: { alignSelf: 'center', overflow: 'hidden' },
  content: { flexGrow: 1, gap: Spacing.lg, padding: Spacing.lg },
  texts: { maxWidth: '100%', gap: Spacing.xs },
  ground: { paddingHorizontal: Spacing.md, paddingVertical: Spacing.xs, borderRadius: Radius.radius_default },
});
