export interface ChartEntry {
  label: string;
  value: number;
  color: string;
}

export interface ArcShape {
  color: string;
  /** In degrees, clockwise from the top. */
  start: number;
  /** Of the whole ring, from 0 to 1. */
  share: number;
}

const GAP = 0.005;

/** One arc for each entry that has a value, with a gap after it unless it stands alone. Together they close the ring. */
export const toArcs = (data: readonly ChartEntry[]): ArcShape[] => {
  const drawn = data.filter(({ value }) => value > 0);
  const gap = drawn.length > 1 ? GAP : 0;
  const total = drawn.reduce((sum, { value }) => sum + value, 0) * (1 + drawn.length * gap);
  let start = 0;
  return drawn.map(({ value, color }) => {
    const arc = { color, start: start * 360, share: value / total };
    start += arc.share + gap;
    return arc;
  });
};
