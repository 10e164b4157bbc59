import { Animated, StyleSheet, View } from 'react-native';

import { useSwitch } from 'App/Components/hooks/useSwitch';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { Locales } from 'App/Platform/Locales';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

interface MarkProps {
  on: boolean;
  /** For dark grounds. */
  reverse?: boolean;
}

const getMarkLook = (reverse: boolean) => {
  const get = ColorsHelper.get;
  if (reverse) return { on: get('color_icon_negative'), off: get('color_icon_negative'), mark: get('color_icon_dark') };
  return { on: get('color_accent_primary'), off: get('color_border_control'), mark: get('color_choice_mark') };
};

/** The box of a checkbox, without a press of its own. */
export const CheckMark = ({ on, reverse = false }: MarkProps) => {
  const look = getMarkLook(reverse);
  const progress = useSwitch(on, 100);
  return (
    <View style={[styles.box, { borderColor: on ? look.on : look.off }]}>
      <Animated.View style={[styles.tick, { backgroundColor: look.on, opacity: progress }]}>
        <FontIcon name="check" size={16} color={look.mark} />
      </Animated.View>
    </View>
  );
};

/** The circle of a radio button, without a press of its own. */
export const RadioMark = ({ on, reverse = false }: MarkProps) => {
  const look = getMarkLook(reverse);
  const progress = useSwitch(on, 100);
  return (
    <View style={[styles.circle, { borderColor: on ? look.on : look.off }]}>
      <Animated.View
        style={[styles.dot, { backgroundColor: look.on, opacity: progress, transform: [{ scale: progress }] }]}
      />
    </View>
  );
};

/** The track and knob of a switch, without a press of their own. */
export const ToggleMark = ({ on }: { on: boolean }) => {
  const look = getMarkLook(false);
  const progress = useSwitch(on, 200);
  const way = Locales.isRightToLeft() ? -KNOB_WAY : KNOB_WAY;
  return (
    <View style={[styles.track, { backgroundColor: on ? look.on : look.off }]}>
      <Animated.View
        style={[
          styles.knob,
          {
            backgroundColor: on ? look.mark : ColorsHelper.get('color_icon_negative'),
            transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [-way, way] }) }],
          },
        ]}
      />
    </View>
  );
};

/** To either side of the middle. */
const KNOB_WAY = 10;

const styles = StyleSheet.create({
  box: { width: 22, height: 22, borderWidth: 2, borderRadius: 6 },
  tick: {
    position: 'absolute',
    top: -2,
    start: -2,
    width: 22,
    height: 22,
    borderRadius: 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: 22, height: 22, borderWidth: 2, borderRadius: 11, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 10, height: 10, borderRadius: 5 },
  track: { width: 48, height: 28, borderRadius: 14, alignItems: 'center', justifyContent: 'center' },
  knob: { width: 22, height: 22, borderRadius: 11 },
});
