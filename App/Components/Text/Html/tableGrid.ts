import type { HtmlElement, HtmlNode } from 'App/Utils/Basics/Html/parseHtml';

export interface TableCell {
  /** Nothing where a row has no cell, or one from above reaches down. */
  element?: HtmlElement;
  /** Its first column, counted from 0. */
  column: number;
  /** The columns that it takes. */
  width: number;
  /** It belongs to the cell above. */
  goesOn?: boolean;
}

export const isCell = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (node.name === 'td' || node.name === 'th');

const WIDEST = 20;

export const readSpan = (element: HtmlElement, name: 'colspan' | 'rowspan') =>
  Math.max(1, Number.parseInt(element.attributes[name] ?? '', 10) || 1);

/** The cells of each row, in as many columns as the widest row has. */
export const toGrid = (rows: readonly HtmlElement[]): TableCell[][] => {
  /** Cells that reach down, by their first column. */
  const reaching = new Map<number, { rowsLeft: number; width: number }>();
  const grid = rows.map(({ children }) => {
    const own = children.filter(isCell);
    const cells: TableCell[] = [];
    const last = Math.max(-1, ...reaching.keys());
    for (let column = 0; own.length > 0 || column <= last; column += cells.at(-1)?.width ?? 1) {
      const above = reaching.get(column);
      const element = above ? undefined : own.shift();
      // Where a row has no cells left, one fills the gap up to the next that reaches down.
      const width =
        above?.width ??
        (element
          ? Math.min(WIDEST, readSpan(element, 'colspan'))
          : Math.min(...[...reaching.keys()].filter((other) => other > column)) - column);
      const rowsLeft = above?.rowsLeft ?? (element ? readSpan(element, 'rowspan') : 1);
      if (rowsLeft > 1) reaching.set(column, { rowsLeft: rowsLeft - 1, width });
      else reaching.delete(column);
      cells.push({ element, column, width, goesOn: !!above });
    }
    return cells;
  });
  const getWidth = (cells: readonly TableCell[]) => cells.reduce((sum, { width }) => sum + width, 0);
  const columns = Math.max(0, ...grid.map(getWidth));
  for (const cells of grid) {
    const missing = columns - getWidth(cells);
    if (missing > 0) cells.push({ column: columns - missing, width: missing });
  }
  return grid;
};
