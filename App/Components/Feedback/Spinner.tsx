import { Animated, StyleSheet, View } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { usePresence } from '../hooks/usePresence';
import { Spin } from '../Motion/Spin';

export interface SpinnerProps {
  visible?: boolean;
  /** In the flow of its parent; otherwise it covers the parent. */
  relative?: boolean;
  size?: number;
  thickness?: number;
  color?: string;
  backgroundColor?: string;
  testID?: string;
}

type RingProps = Pick<SpinnerProps, 'size' | 'thickness' | 'color'>;

export const Ring = ({ size = 46, thickness = 4, color = ColorsHelper.get('color_loading_accent') }: RingProps) => (
  <View
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      borderWidth: thickness,
      borderColor: ColorsHelper.withAlpha(color, 0.2),
      borderTopColor: color,
    }}
  />
);

export const SpinnerRing = (props: RingProps) => (
  <Spin>
    <Ring {...props} />
  </Spin>
);

export const Spinner = ({
  visible = true,
  relative = false,
  size,
  thickness,
  color,
  backgroundColor,
  testID,
}: SpinnerProps) => {
  const { progress, present } = usePresence(visible, relative ? 0 : 250, 150);
  if (!present || (relative && !visible)) return null;
  const ring = <SpinnerRing size={size} thickness={thickness} color={color} />;
  const properties = { ...loadingProperties(), testID: testID };
  if (relative) {
    return (
      <View {...properties} style={styles.relative}>
        {ring}
      </View>
    );
  }
  return (
    <Animated.View
      {...properties}
      style={[
        styles.cover,
        { backgroundColor: backgroundColor ?? ColorsHelper.get('color_layout_surface'), opacity: progress },
      ]}
    >
      {ring}
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  relative: { alignItems: 'center', justifyContent: 'center' },
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', zIndex: 1 },
});
