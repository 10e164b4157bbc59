const areAlike = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/**
 * `known` when `fresh` says the same, so that nothing that shows it is drawn again. For what can be saved as JSON, where a
 * field without a value and no field are one.
 */
export const keepKnown = <Value>(known: Value | undefined, fresh: Value): Value =>
  known !== undefined && areAlike(known, fresh) ? known : fresh;
