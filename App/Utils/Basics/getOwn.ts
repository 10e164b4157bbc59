/** The entry of a record for a word from data, which may also be the name of something that every object has. */
export const getOwn = <Value>(record: Readonly<Record<string, Value>>, word: string | number): Value | undefined =>
  Object.hasOwn(record, word) ? record[word] : undefined;
