import LottieView from 'lottie-react-native';
import { useImperativeHandle, useRef } from 'react';

import type { PlayerProps } from './types';

export const Player = ({ document, onAnimationFinish, ref, ...rest }: PlayerProps) => {
  const view = useRef<LottieView>(null);
  useImperativeHandle(
    ref,
    () => ({
      play: () => view.current?.play(),
      reset: () => view.current?.reset(),
      pause: () => view.current?.pause(),
      resume: () => view.current?.resume(),
    }),
    [],
  );
  return (
    <LottieView
      {...rest}
      ref={view}
      source={document}
      onAnimationFinish={(isCancelled) => {
        if (!isCancelled) onAnimationFinish?.();
      }}
    />
  );
};
