import { render } from '@testing-library/react-native/pure';
import { Profiler, type ReactElement } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { complain } from './complaints';

const TEXT_VIEWS = /Text/;
const ROW_HEIGHT = 48;

/** Long enough that no list is at its end. */
const CONTENT_HEIGHT = 100_000;

const measured = new WeakSet<ReactTestInstance>();
const filledHeights = new WeakMap<ReactTestInstance, number>();

/**
 * Nothing is laid out here. A view is told the size that its style names, or that of a row across the window, below the
 * rows before it; what scrolls fills the window. So a list draws about as many rows as on a phone.
 */
const tellSize = (view: ReactTestInstance, parent: ReactTestInstance) => {
  if (!view.props.onLayout || measured.has(view)) return;
  measured.add(view);
  const window = Dimensions.get('window');
  const isScrolling = String(view.type) === 'RCTScrollView' && !view.props.horizontal;
  const style = StyleSheet.flatten(view.props.style) ?? {};
  const width = typeof style.width === 'number' ? style.width : window.width;
  const usualHeight = isScrolling ? window.height : ROW_HEIGHT;
  const height = typeof style.height === 'number' ? style.height : usualHeight;
  const y = filledHeights.get(parent) ?? 0;
  filledHeights.set(parent, y + height);
  view.props.onLayout({ nativeEvent: { layout: { x: 0, y, width, height } }, persist() {} });
  if (isScrolling) view.props.onContentSizeChange?.(width, CONTENT_HEIGHT);
};

const measureInWindow = (answer: (...place: number[]) => void) =>
  answer(0, 0, Dimensions.get('window').width, ROW_HEIGHT);

const refuseFixedSide = ({ props }: ReactTestInstance) => {
  const side = StyleSheet.flatten(props.style)?.textAlign;
  if (side === 'left' || side === 'right')
    complain(`A text field is aligned to the ${side}, which phones never turn round: use FIELD_START`);
};

const refuseSheet = ({ props }: ReactTestInstance) => {
  if (props.stackPresentation && props.stackPresentation !== 'push')
    complain(`A screen is presented as "${props.stackPresentation}": iOS would make a sheet of the next one`);
};

const inspect = (node: ReactTestInstance, parent = node) => {
  const isView = typeof node.type === 'string';
  if (isView) {
    tellSize(node, parent);
    refuseSheet(node);
  }
  if (String(node.type) === 'TextInput') refuseFixedSide(node);
  // The presets' views never answer, and a list of choices opens only once its field has.
  else if (node.instance?.measureInWindow) node.instance.measureInWindow = measureInWindow;
  const view = isView ? node : parent;
  for (const child of node.children) {
    if (typeof child !== 'string') inspect(child, view);
    else if (!TEXT_VIEWS.test(String(view.type)))
      complain(`"${child}" stands in ${String(view.type)}: phones draw words only inside a text`);
  }
};

/** Draws as a phone would: state changes when it likes, views learn their size, and bare words are refused. */
export const draw = (element: ReactElement) => {
  let due: ReturnType<typeof setImmediate> | undefined;
  const onRender = () => {
    due ??= setImmediate(() => {
      due = undefined;
      if (drawing.toJSON()) inspect(drawing.UNSAFE_root);
    });
  };
  const drawing = render(element, {
    wrapper: ({ children }) => (
      <Profiler id="phone" onRender={onRender}>
        {children}
      </Profiler>
    ),
  });
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  return drawing;
};
