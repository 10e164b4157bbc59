import type { AnimationItem } from 'lottie-web';
import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { PlayerProps } from './types';

/** The native player's browser part loads its code from a foreign server; this one comes with the program. */
export const Player = ({
  document,
  loop,
  autoPlay,
  resizeMode = 'contain',
  onAnimationFinish,
  style,
  ref,
}: PlayerProps) => {
  const box = useRef<View>(null);
  const animation = useRef<AnimationItem>(null);
  // Asked for while the player is still on its way.
  const playLater = useRef(false);

  useImperativeHandle(
    ref,
    () => ({
      play: () => {
        if (animation.current) animation.current.goToAndPlay(0, true);
        else playLater.current = true;
      },
      reset: () => animation.current?.goToAndStop(0, true),
      pause: () => animation.current?.pause(),
      resume: () => animation.current?.play(),
    }),
    [],
  );

  const finish = useEffectEvent(() => onAnimationFinish?.());
  const start = useEffectEvent(() => ({ loop, autoplay: autoPlay || playLater.current }));

  useEffect(() => {
    let gone = false;
    const show = async () => {
      const { default: player } = await import('lottie-web/build/player/lottie_light');
      const container = box.current as unknown as Element | null;
      if (gone || !container) return;
      animation.current = player.loadAnimation({
        container,
        renderer: 'svg',
        ...start(),
        // The player writes into the document it is given.
        animationData: structuredClone(document),
        rendererSettings: { preserveAspectRatio: `xMidYMid ${resizeMode === 'cover' ? 'slice' : 'meet'}` },
      });
      animation.current.addEventListener('complete', () => finish());
    };
    show().catch(() => {
      if (!gone) finish();
    });
    return () => {
      gone = true;
      animation.current?.destroy();
      animation.current = null;
    };
  }, [document, resizeMode]);

  useEffect(() => {
    animation.current?.setLoop(loop);
  }, [loop]);

  return <View ref={box} aria-hidden style={style} />;
};
