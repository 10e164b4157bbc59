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
  left: number;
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

  // A side sheet lies at the trailing edge, and so does its list.
  const end = sheetWidth === undefined ? field.x + field.width : window.width - 16;
  const atTrailingEdge = rtl ? 16 : end - width;
  const beside = rtl ? end - width : field.x;
  const left = sheetWidth === undefined ? beside : atTrailingEdge;
  return { left: Math.max(EDGE, Math.min(left, window.width - EDGE - width)), top, width, height };
};
