import type { ViewProps } from 'react-native';

/** A view that moves gently to each new `opacity` and `translateX`. It starts at the first ones. */
export interface GlideProps extends ViewProps {
  opacity?: number;
  translateX?: number;
  duration: number;
}
