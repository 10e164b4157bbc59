/** An object with named members: neither `null` nor a list. */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const isEmpty = (record: object): boolean => Object.keys(record).length === 0;

/** `Object.keys`, with the names that the type knows. */
export const getKeys = <Key extends string>(record: Partial<Record<Key, unknown>>): Key[] =>
  Object.keys(record) as Key[];

export const getKeyByValue = <Key extends string, Value>(
  record: Partial<Record<Key, Value>>,
  value: Value,
): Key | undefined => getKeys(record).find((key) => record[key] === value);
