import { useState } from 'react';
import type { ComponentType, ReactElement } from 'react';

import { useLatest } from 'App/Components/hooks/useLatest';
import { look } from 'App/Utils/Basics/look';

type Inputs = Readonly<Record<string, unknown>>;

const isPlainRecord = (value: unknown): value is Inputs =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  !('$$typeof' in value);

const isSameValue = (one: unknown, other: unknown, depth: number): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one === 'function') return typeof other === 'function';
  return depth > 0 && isPlainRecord(one) && isPlainRecord(other) && isSameInputs(one, other, depth - 1);
};

/** Whether a component drawn from either would look the same; handlers are equal, records such as a picture's source are compared by content. */
export const isSameInputs = (one: Inputs, other: Inputs, depth = 1): boolean => {
  let surplus = 0;
  for (const key in one) {
    if (!(key in other) || !isSameValue(one[key], other[key], depth)) return false;
    surplus += 1;
  }
  for (const _ in other) surplus -= 1;
  return surplus === 0;
};

interface Drawing<Props> {
  props: Props;
  /** Of the colours the component was drawn in. */
  revision: number;
  view: ReactElement;
}

/**
 * Draws a row or a card again only when something about it has changed. Lists may hand over a new function or a new record at each
 * drawing: a press always reaches the newest function.
 */
export const steady = <Props extends object>(
  Component: ComponentType<Props>,
  isSame = (one: Props, other: Props) => isSameInputs(one as Inputs, other as Inputs),
): ComponentType<Props> => {
  const Steady = (props: Props) => {
    const latest = useLatest(props);
    const [last] = useState<{ drawing?: Drawing<Props> }>(() => ({}));
    const { revision } = look;
    const { drawing } = last;
    // React leaves alone what it gets a second time.
    if (drawing && drawing.revision === revision && isSame(drawing.props, props)) return drawing.view;

    const inputs = { ...props };
    for (const key in props) {
      if (typeof props[key] !== 'function') continue;
      const callLatest = (...values: unknown[]): unknown => {
        const handler = latest.current[key];
        return typeof handler === 'function' ? handler(...values) : undefined;
      };
      Object.assign(inputs, { [key]: callLatest });
    }
    const view = <Component {...inputs} />;
    last.drawing = { props, revision, view };
    return view;
  };
  Steady.displayName = `Steady(${Component.displayName ?? Component.name})`;
  return Steady;
};
