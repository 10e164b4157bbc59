import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { AnimationDocument } from 'App/Animations/scene';

export interface LottieHandle {
  play: () => void;
  reset: () => void;
  pause: () => void;
  resume: () => void;
}

export interface PlayerProps {
  document: AnimationDocument;
  loop: boolean;
  autoPlay: boolean;
  resizeMode?: 'cover' | 'contain';
  onAnimationFinish?: () => void;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<LottieHandle>;
}
