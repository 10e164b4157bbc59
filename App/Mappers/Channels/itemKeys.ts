/** A course, a learning plan and an asset may have one id. */
export const toItemKey = ({ _type, type, id }: { _type: string; type: string; id: string }): string =>
  `${_type}${type}_${id}`;

/** Each item once, at its first place. */
export const getUniqueCards = <Item extends Parameters<typeof toItemKey>[0]>(items: readonly Item[]): Item[] => {
  const seen = new Set<string>();
  return items.filter((item) => !seen.has(toItemKey(item)) && seen.add(toItemKey(item)));
};
