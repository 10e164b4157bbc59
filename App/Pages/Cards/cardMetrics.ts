/** Cards and rows have fixed heights, which grow with the reader's text size up to here. */
export const MAX_CARD_FONT_SCALE = 1.5;

export const getCardFontScale = (fontScale: number): number => Math.min(Math.max(fontScale, 1), MAX_CARD_FONT_SCALE);

/** Whether a tile is likely to have room for a notice in one line: its letters are 7 wide, the tile's edges 12 and 4. */
export const fitsOneLine = (notice: string, cardWidth: number): boolean => notice.length * 7 <= cardWidth - 16;

export const CARD_FOOTER_HEIGHT = 40;
export const CARD_RADIUS = 12;

/** Small phones need the room for the texts. */
export const getRowPicture = (rowWidth: number) =>
  rowWidth < 360 ? { width: 104, height: 52 } : { width: 132, height: 66 };

/** Two lines of title and two lines below it. */
const ROW_TEXTS = 80;
const ROW_PADDING = 12;

export const getRowHeight = (fontScale: number): number => ROW_TEXTS * getCardFontScale(fontScale) + 2 * ROW_PADDING;
