import { LinearGradient } from 'expo-linear-gradient';
import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, Image, Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { nativeDriver } from 'App/Components/hooks/usePresence';
import { isMotionReduced } from 'App/Components/hooks/useReducedMotion';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import type { BackgroundImage } from './Skeleton.types';

const ENTRANCE_DELAY = 150;
const ENTRANCE_DURATION = 1200;

const toSource = ({ uri }: BackgroundImage) => (typeof uri === 'string' ? { uri } : uri);

const SettlingImage = ({ image }: { image: BackgroundImage }) => {
  const [scale] = useState(() => new Animated.Value(isMotionReduced() ? 1 : 1.4));
  useEffect(() => {
    const entrance = Animated.timing(scale, {
      toValue: 1,
      delay: ENTRANCE_DELAY,
      duration: ENTRANCE_DURATION,
      easing: Easing.out(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [scale]);
  return (
    <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ scale }] }]}>
      <Image source={toSource(image)} resizeMode="cover" style={styles.fill} />
    </Animated.View>
  );
};

const StillImage = ({ image, isTransparent }: { image: BackgroundImage; isTransparent: boolean }) => {
  const { top } = useSafeAreaInsets();
  const statusBarHeight = Platform.OS === 'android' && isTransparent ? top : 0;
  const height = image.height === undefined ? undefined : image.height + statusBarHeight;
  return (
    <View style={[styles.still, { width: image.width ?? '100%', height: height ?? '100%' }]}>
      <Image source={toSource(image)} resizeMode="cover" style={styles.fill} />
    </View>
  );
};

/** The system draws its icons light over a picture. */
const StatusBarShade = () => {
  const { top } = useSafeAreaInsets();
  const shade = ColorsHelper.get('color_layout_overlay_dark');
  const colors = [ColorsHelper.withAlpha(shade, 0.6), ColorsHelper.withAlpha(shade, 0)] as const;
  return <LinearGradient colors={colors} style={[styles.shade, { height: top * 1.5 }]} />;
};

interface SkeletonBackgroundProps extends PropsWithChildren {
  image: BackgroundImage;
  isTransparent: boolean;
}

/** A picture behind the whole screen, with what keeps the text on it readable. */
export const SkeletonBackground = ({ image, isTransparent, children }: SkeletonBackgroundProps) => {
  const surface = ColorsHelper.get('color_layout_surface');
  return (
    <View style={styles.frame}>
      {image.isAnimatable ? (
        <SettlingImage image={image} />
      ) : (
        <StillImage image={image} isTransparent={isTransparent} />
      )}
      {image.layoutGradient && (
        <LinearGradient colors={[ColorsHelper.withAlpha(surface, 0.75), surface]} style={StyleSheet.absoluteFill} />
      )}
      {!image.overlay && <StatusBarShade />}
      {image.overlay && (
        <View
          style={[
            StyleSheet.absoluteFill,
            { backgroundColor: ColorsHelper.get('color_layout_overlay_dark'), opacity: 0.6 },
          ]}
        />
      )}
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  still: { position: 'absolute', top: 0, left: 0, overflow: 'hidden' },
  shade: { position: 'absolute', top: 0, left: 0, right: 0 },
  fill: { width: '100%', height: '100%' },
});
