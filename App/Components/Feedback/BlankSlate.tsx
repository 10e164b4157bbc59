import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { LayoutMetrics, Spacing } from 'App/Theme/Metrics';

import { Lottie } from '../Media/Lottie';
import type { LottieProps } from '../Media/Lottie';
import { getSVGComponent } from '../Media/SvgIllustrations';
import { TypographyText } from '../Text/TypographyText';

interface BlankSlateTexts {
  size?: 'small' | 'medium' | 'large';
  title?: string | undefined;
  subtitle?: string;
  testID?: string;
}

interface SvgSlateProps extends BlankSlateTexts {
  type: 'svg';
  /** Name of an illustration; an unknown one leaves its place empty. */
  svg: string;
  customAccentColor?: string;
}

interface LottieSlateProps extends BlankSlateTexts, Omit<LottieProps, 'style' | 'ref'> {
  type: 'lottie';
}

export type BlankSlateProps = SvgSlateProps | LottieSlateProps;

const SvgPicture = ({
  svg,
  customAccentColor,
  height,
}: Pick<SvgSlateProps, 'svg' | 'customAccentColor'> & { height: number }) => {
  const [width, setWidth] = useState(0);
  const drawing = getSVGComponent(svg);
  return (
    <View style={[styles.picture, { height }]} onLayout={(event) => setWidth(event.nativeEvent.layout.width)}>
      {drawing && width > 0
        ? drawing({ width, height }, customAccentColor || ColorsHelper.get('color_illustration_primary'))
        : null}
    </View>
  );
};

/** What a screen shows when it has nothing else to show: a picture and what it means. */
export const BlankSlate = (props: BlankSlateProps) => {
  const { size = 'medium', title, subtitle, testID } = props;
  const isLarge = size === 'large' || DeviceInfo.isTablet;
  const windowHeight = useWindowDimensions().height;
  // A low window needs its room for the texts and for the button that may follow.
  const height = size === 'small' ? 88 : Math.min(isLarge ? 296 : 204, windowHeight * (isLarge ? 0.4 : 0.27));
  return (
    <View style={styles.slate} testID={testID}>
      {props.type === 'svg' ? (
        <SvgPicture svg={props.svg} customAccentColor={props.customAccentColor} height={height} />
      ) : (
        <Lottie
          file={props.file}
          loop={props.loop}
          autoPlay={props.autoPlay}
          resizeMode={props.resizeMode}
          onAnimationFinish={props.onAnimationFinish}
          style={[styles.picture, { height }]}
        />
      )}
      {title ? (
        <TypographyText typography="title_03" role="heading" style={styles.text}>
          {title}
        </TypographyText>
      ) : null}
      {subtitle ? (
        <TypographyText color="secondary" style={styles.text}>
          {subtitle}
        </TypographyText>
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  slate: {
    alignItems: 'center',
    alignSelf: 'center',
    width: '100%',
    maxWidth: LayoutMetrics.BOX_LAYOUT_WIDTH,
    paddingHorizontal: Spacing.lg,
    gap: Spacing.xs,
  },
  picture: { width: '100%', marginBottom: Spacing.md },
  text: { textAlign: 'center', maxWidth: 480 },
});
