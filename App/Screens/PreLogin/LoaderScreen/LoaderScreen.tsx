import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';
import { Lottie, LottieImages } from 'App/Components/Media/Lottie';
import { Skeleton } from 'App/Skeleton/Skeleton';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { useStep } from '../shared/useStep';

/** An animation that is interrupted may never report its end. */
const LONGEST_MS = 5000;

/** Shows for a moment that the last mandatory step is done. */
export const LoaderScreen = () => {
  const { next } = useStep();
  useEffect(() => {
    const timer = setTimeout(next, LONGEST_MS);
    return () => clearTimeout(timer);
  }, [next]);
  return (
    <Skeleton
      type="Hidden"
      isTransparent
      disableAndroidBackAction
      backgroundColor={ColorsHelper.get('color_layout_surface')}
    >
      <View {...loadingProperties()} style={styles.page}>
        <Lottie file={LottieImages.Done} onAnimationFinish={next} style={styles.animation} />
      </View>
    </Skeleton>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 150, height: 150 },
});
