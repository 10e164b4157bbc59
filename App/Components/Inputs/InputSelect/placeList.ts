export const ROW_HEIGHT = 44;
const VISIBLE_ROWS = 4;
const MAX_WIDTH = 480;
const GAP = 4;
const EDGE = 8;

export interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface ListPlace {
  start: number;
  top: number;
  width: number;
  height: number;
}

/** Below the field; above it where there is no room; within the window in any case. */
export const placeList = (
  field: Box,
  window: { width: number; height: number },
  rows: number,
  options: { sheetWidth?: number; rtl?: boolean } = {},
): ListPlace => {
  const { sheetWidth, rtl = false } = options;
  const height = Math.min(rows, VISIBLE_ROWS) * ROW_HEIGHT;
  const width = Math.min(sheetWidth === undefined ? field.width : sheetWidth - 32, MAX_WIDTH, window.width - 2 * EDGE);

  const below = field.y + field.height + GAP;
  const above = field.y - GAP - height;
  const fits = below + height <= window.height - EDGE;
  const top = fits || above < EDGE ? Math.max(EDGE, Math.min(below, window.height - EDGE - height)) : above;

  // The field was measured from the left. A side sheet lies at the end of the screen, and so does its list.
  const fieldStart = rtl ? window.width - field.x - field.width : field.x;
  const start = sheetWidth === undefined ? fieldStart : window.width - 16 - width;
  return { start: Math.max(EDGE, Math.min(start, window.width - EDGE - width)), top, width, height };
};
