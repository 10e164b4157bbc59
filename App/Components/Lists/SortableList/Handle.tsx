import { type AccessibilityActionEvent, Platform, Pressable, StyleSheet, type ViewStyle } from 'react-native';

import { FontIcon } from 'App/Components/Media/FontIcon';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { TOUCH_TARGET } from 'App/Theme/Metrics';

import { getIndexForKey, toPlaceText } from './places';

interface HandleProps {
  /** Of its row. */
  name: string;
  index: number;
  count: number;
  onDragStart: () => void;
  onDragEnd: () => void;
  moveTo: (index: number) => void;
}

const ADJUSTMENTS = [{ name: 'increment' }, { name: 'decrement' }];

const toKeyboardProperties = ({ index, count, moveTo }: HandleProps) => ({
  'aria-orientation': 'vertical',
  'aria-valuemin': 1,
  'aria-valuemax': count,
  'aria-valuenow': index + 1,
  onKeyDown: (event: { key: string; currentTarget: HTMLElement; preventDefault: () => void }) => {
    const target = getIndexForKey(event.key, index, count);
    if (target === undefined) return;
    event.preventDefault();
    moveTo(target);
    const handle = event.currentTarget;
    requestAnimationFrame(() => handle.scrollIntoView({ block: 'nearest' }));
  },
});

const toScreenReaderProperties = ({ index, moveTo }: HandleProps) => ({
  accessibilityActions: ADJUSTMENTS,
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    moveTo(index + (nativeEvent.actionName === 'increment' ? 1 : -1)),
});

/** A finger or the mouse drags the row by it. To the keyboard and screen readers it is a slider: the row's place. */
export const Handle = (props: HandleProps) => (
  <Pressable
    role="slider"
    aria-label={props.name}
    aria-valuetext={toPlaceText(props.index, props.count)}
    {...(Platform.OS === 'web' ? toKeyboardProperties(props) : toScreenReaderProperties(props))}
    {...(Platform.OS === 'web' && { delayPressIn: 0 })}
    onPressIn={props.onDragStart}
    onPressOut={props.onDragEnd}
    style={styles.handle}
  >
    <FontIcon name="draggable" size={24} color={ColorsHelper.get('color_icon_neutral')} />
  </Pressable>
);

const styles = StyleSheet.create({
  handle: {
    width: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    // Or the browser takes the finger's move for scrolling.
    ...(Platform.OS === 'web' && ({ touchAction: 'none', cursor: 'grab' } as unknown as ViewStyle)),
  },
});
