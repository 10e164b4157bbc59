import type { NativeStackView } from '@react-navigation/native-stack';
import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

type StackViewProps = Pick<ComponentProps<typeof NativeStackView>, 'state' | 'descriptors'>;

const enterFrom = (transform: string) =>
  ({
    animationKeyframes: { '0%': { opacity: 0, transform }, '100%': { opacity: 1, transform: 'none' } },
    animationDuration: '0.22s',
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

/** The browser's stack: only the top screen shows; the ones below keep their state. */
export const StackView = ({ state, descriptors }: StackViewProps) => (
  <>
    {state.routes.map(({ key }, index) => {
      const descriptor = descriptors[key];
      const animation = descriptor?.options.animation;
      const isPushed = index > 0 && animation !== 'none';
      return (
        <View
          key={key}
          style={[
            StyleSheet.absoluteFill,
            isPushed && (animation === 'slide_from_bottom' ? styles.fromBelow : styles.fromTheSide),
            index !== state.index && styles.hidden,
          ]}
        >
          {descriptor?.render()}
        </View>
      );
    })}
  </>
);

const styles = StyleSheet.create({
  fromTheSide: enterFrom('translateX(32px)'),
  fromBelow: enterFrom('translateY(48px)'),
  hidden: { display: 'none' },
});
