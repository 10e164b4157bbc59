import { useEffect, useEffectEvent, useMemo } from 'react';
import type { Ref } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { getAnimation } from 'App/Animations/LottieImages';
import type { LottieName } from 'App/Animations/LottieImages';
import { BRAND_LAYER, GROUND_LAYER, INK_LAYER, toLastPicture } from 'App/Animations/scene';
import { useReducedMotion } from 'App/Components/hooks/useReducedMotion';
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

/** Plays a built-in animation in the platform's colours. Readers whom motion disturbs see how it ends. */
export const Lottie = ({ file, loop = false, autoPlay = true, style, onAnimationFinish, ...rest }: LottieProps) => {
  const color = ColorsHelper.get('color_illustration_primary');
  const ink = getInk();
  const isStill = useReducedMotion();
  const document = useMemo(() => {
    const found = getAnimation(file);
    const painted = found && recolour(found, { [BRAND_LAYER]: color, [GROUND_LAYER]: color, [INK_LAYER]: ink });
    return painted && isStill ? toLastPicture(painted) : painted;
  }, [file, color, ink, isStill]);
  // Whoever waits for the end must not wait for an animation that never runs.
  const finish = useEffectEvent(() => onAnimationFinish?.());
  const endsAfter = !document ? 0 : isStill ? (1000 * document.op) / document.fr : undefined;
  useEffect(() => {
    if (endsAfter === undefined) return undefined;
    const timer = setTimeout(() => finish(), endsAfter);
    return () => clearTimeout(timer);
  }, [endsAfter]);

  if (!document) return <View style={style} />;
  return (
    <Player
      {...rest}
      document={document}
      loop={loop && !isStill}
      autoPlay={autoPlay && !isStill}
      onAnimationFinish={onAnimationFinish}
      style={[{ width: '100%', aspectRatio: document.w / document.h }, style]}
    />
  );
};
