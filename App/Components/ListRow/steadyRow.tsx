import { memo } from 'react';
import type { ComponentType } from 'react';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { useLatest } from '../useLatest';

const isPlainRecord = (value: unknown): value is object => typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype && !('$$typeof' in value);

const isSameValue = (one: unknown, other: unknown, depth: number): boolean => {
  if (Object.is(one, other)) return true;
  if (typeof one === 'function') return typeof other === 'function';
  return depth > 0 && isPlainRecord(one) && isPlainRecord(other) && isSameInputs(one, other, depth - 1);
};

/** Whether a row drawn from either would look the same; handlers are equal, records such as a picture's source are compared by content. */
export const isSameInputs = (one: object, other: object, depth = 1): boolean => {
  const entries = Object.entries(one);
  const others = new Map<string, unknown>(Object.entries(other));
  return entries.length === others.size && entries.every(([key, value]) => others.has(key) && isSameValue(value, others.get(key), depth));
};

interface DrawnProps<Props> {
  inputs: Props;
  /** Of the colours the row was drawn in. */
  revision: number;
}

/**
 * Draws a row again only when something about it has changed. Lists may hand over a new function or a new record at each
 * drawing: a press always reaches the newest function.
 */
export const steadyRow = <Props extends object>(Row: ComponentType<Props>): ComponentType<Props> => {
  const Drawn = memo(
    ({ inputs }: DrawnProps<Props>) => <Row {...inputs} />,
    (before, after) => before.revision === after.revision && isSameInputs(before.inputs, after.inputs),
  );
  const SteadyRow = (props: Props) => {
    const latest = useLatest(props);
    const inputs = { ...props };
    for (const key in props) {
      if (typeof props[key] !== 'function') continue;
      const callLatest = (...values: unknown[]): unknown => {
        const handler = latest.current[key];
        return typeof handler === 'function' ? handler(...values) : undefined;
      };
      Object.assign(inputs, { [key]: callLatest });
    }
    return <Drawn inputs={inputs} revision={ColorsHelper.revision} />;
  };
  SteadyRow.displayName = `SteadyRow(${Row.displayName ?? Row.name})`;
  return SteadyRow;
};
