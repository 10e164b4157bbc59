import { useEffect, useEffectEvent, useMemo } from 'react';
import type { Ref } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { getAnimation } from 'App/Animations/LottieImages';
import type { LottieName } from 'App/Animations/LottieImages';
import { BRAND_LAYER, GROUND_LAYER, INK_LAYER } from 'App/Animations/scene';
import { getInk } from 'App/Components/Media/SvgIllustrations/tones';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { Player } from './Player';
import { recolour } from './recolour';
import type { LottieHandle } from './types';

export { LottieImages } from 'App/Animations/LottieImages';
export type { LottieName } from 'App/Animations/LottieImages';
export type { LottieHandle } from './types';

export interface LottieProps {
  file: LottieName;
  loop?: boolean;
  autoPlay?: boolean;
  style?: StyleProp<ViewStyle>;
  resizeMode?: 'cover' | 'contain';
  onAnimationFinish?: () => void;
  ref?: Ref<LottieHandle>;
}

/** Plays a built-in animation in the platform's colours. */
export const Lottie = ({ file, loop = false, autoPlay = true, style, onAnimationFinish, ...rest }: LottieProps) => {
  const color = ColorsHelper.get('color_illustration_primary');
  const ink = getInk();
  const document = useMemo(() => {
    const found = getAnimation(file);
    return found && recolour(found, { [BRAND_LAYER]: color, [GROUND_LAYER]: color, [INK_LAYER]: ink });
  }, [file, color, ink]);
  // Whoever waits for the end must not wait for an animation that never runs.
  const finish = useEffectEvent(() => onAnimationFinish?.());
  const missing = !document;
  useEffect(() => {
    if (missing) finish();
  }, [missing]);

  if (!document) return <View style={style} />;
  return (
    <Player
      {...rest}
      document={document}
      loop={loop}
      autoPlay={autoPlay}
      onAnimationFinish={onAnimationFinish}
      style={[{ width: '100%', aspectRatio: document.w / document.h }, style]}
    />
  );
};
