/** Some rows of a list that follow each other. */
export interface RowRange {
  first: number;
  /** The first row that is not in it any more. */
  end: number;
}

export const contains = (outer: RowRange, inner: RowRange) => outer.first <= inner.first && outer.end >= inner.end;

/** One row closer to `wanted`, what is visible first: a step that fits between two frames. Rows that are far away go with it. */
export const approach = (drawn: RowRange, wanted: RowRange, visible: RowRange): RowRange => {
  const first = Math.max(drawn.first, wanted.first);
  const end = Math.min(drawn.end, wanted.end);
  if (first >= end) return { first: visible.first, end: Math.min(visible.first + 1, wanted.end) };
  if (end < visible.end) return { first, end: end + 1 };
  if (first > visible.first) return { first: first - 1, end };
  if (end < wanted.end) return { first, end: end + 1 };
  return first > wanted.first ? { first: first - 1, end } : drawn;
};

/** The rows that reach into the stretch between `from` and `to`, both counted from the top of the list. */
export const findRows = (heights: readonly number[], from: number, to: number): RowRange => {
  const range = { first: 0, end: 0 };
  let top = 0;
  for (const height of heights) {
    if (top >= to) break;
    top += height;
    range.end += 1;
    if (top <= from) range.first += 1;
  }
  return range;
};
