type SameFunctions = (one: () => unknown, other: () => unknown) => boolean;

const isFunction = (value: unknown): value is () => unknown => typeof value === 'function';
const hasMembers = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Same structure and same values, for plain records and lists. Functions are equal when they are one and the same, unless the caller knows better. */
export const isDeepEqual = (one: unknown, other: unknown, areSameFunctions: SameFunctions = Object.is): boolean => {
  if (Object.is(one, other)) return true;
  if (isFunction(one) && isFunction(other)) return areSameFunctions(one, other);
  if (!hasMembers(one) || !hasMembers(other) || Array.isArray(one) !== Array.isArray(other)) return false;
  const keys = Object.keys(one);
  return (
    keys.length === Object.keys(other).length &&
    keys.every((key) => Object.hasOwn(other, key) && isDeepEqual(one[key], other[key], areSameFunctions))
  );
};
