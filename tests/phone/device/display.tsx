import { render } from '@testing-library/react-native/pure';
import { Profiler, type ReactElement } from 'react';
import { Dimensions, StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';

import { complain } from './complaints';

const TEXT_VIEWS = /Text/;
const ROW_HEIGHT = 48;

const measured = new WeakSet<ReactTestInstance>();

/** Nothing is laid out here: a view is told the size that its style names, or that of a row across the window. */
const tellSize = (view: ReactTestInstance) => {
  if (!view.props.onLayout || measured.has(view)) return;
  measured.add(view);
  const { width, height } = StyleSheet.flatten(view.props.style) ?? {};
  const layout = {
    x: 0,
    y: 0,
    width: typeof width === 'number' ? width : Dimensions.get('window').width,
    height: typeof height === 'number' ? height : ROW_HEIGHT,
  };
  view.props.onLayout({ nativeEvent: { layout }, persist() {} });
};

const inspect = (node: ReactTestInstance, view = '') => {
  const isView = typeof node.type === 'string';
  const parent = isView ? String(node.type) : view;
  if (isView) tellSize(node);
  for (const child of node.children) {
    if (typeof child !== 'string') inspect(child, parent);
    else if (!TEXT_VIEWS.test(parent)) complain(`"${child}" stands in ${parent}: phones draw words only inside a text`);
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
