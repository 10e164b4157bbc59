import type { ViewProps } from 'react-native';

/** A view that moves gently to each new opacity and place. It starts at the first ones. */
export interface GlideProps extends ViewProps {
  opacity?: number;
  translateX?: number;
  translateY?: number;
  duration: number;
  /** It sets out so much later. */
  delay?: number;
}
