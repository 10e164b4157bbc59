/** Cards and rows have fixed heights, which grow with the reader's text size up to here. */
export const MAX_CARD_FONT_SCALE = 1.5;

export const getCardFontScale = (fontScale: number): number => Math.min(Math.max(fontScale, 1), MAX_CARD_FONT_SCALE);

/** Whether a tile is likely to have room for a notice in one line: its letters are 7 wide, the tile's edges 12 and 4. */
export const fitsOneLine = (notice: string, cardWidth: number): boolean => notice.length * 7 <= cardWidth - 16;

export const CARD_FOOTER_HEIGHT = 40;
export const CARD_RADIUS = 12;

/** Two tiles side by side on a small phone. */
export const isNarrowCard = (cardWidth: number): boolean => cardWidth < 160;

/** A small phone's row has a smaller picture and one more line for its texts. */
export const isNarrowRow = (rowWidth: number): boolean => rowWidth < 360;

export const getRowPicture = (rowWidth: number) =>
  isNarrowRow(rowWidth) ? { width: 96, height: 48 } : { width: 132, height: 66 };

/** Two lines of title and two lines below it. */
const ROW_TEXTS = 80;
const ROW_LINE = 20;
const ROW_PADDING = 12;

export const getRowHeight = (rowWidth: number, fontScale: number): number =>
  (ROW_TEXTS + (isNarrowRow(rowWidth) ? ROW_LINE : 0)) * getCardFontScale(fontScale) + 2 * ROW_PADDING;
