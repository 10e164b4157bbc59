import { LayoutMetrics } from 'App/Theme/Metrics';

export interface Size {
  width: number;
  height: number;
}

export interface StreamParams extends Size {
  headerHeight: number;
  footerHeight: number;
}

/** Every measure that cards, grids and rows of cards take from the window. */
export interface LayoutParams {
  /** Wide windows draw their widgets in a centred box. */
  isBoxed: boolean;
  widgetWidth: number;
  card: Size & { separator: Size };
  streams: {
    /** Room before the first card of a row, and after its last. */
    header: Size;
    footer: Size;
    defaultStreamParams: StreamParams;
    followStreamParams: StreamParams;
    separator: Size;
    /** How many cards stand side by side. */
    cardsForStream: number;
  };
  grid: { width: number; cardsForColumn: number };
}

const {
  BOX_LAYOUT_WIDTH,
  CARD_BODY_HEIGHT,
  CARD_BOTTOM_PADDING,
  CARD_MIN_WIDTH,
  MARGIN_HORIZONTAL,
  MAX_FLUID_LAYOUT_WIDTH,
  SEPARATOR_HORIZONTAL,
  SEPARATOR_SHORT_HORIZONTAL,
  SEPARATOR_VERTICAL,
} = LayoutMetrics;

const MARGINS = 2 * MARGIN_HORIZONTAL;
const STREAM_HEADER = 64;
const FOLLOW_STREAM_BAR = 52;

/** `textScale`: how much the reader has enlarged the system's texts; cards grow with them. */
export const getLayoutParams = (parentWidth: number, textScale = 1): LayoutParams => {
  const isBoxed = parentWidth >= MAX_FLUID_LAYOUT_WIDTH;
  const widgetWidth = isBoxed ? BOX_LAYOUT_WIDTH : parentWidth;
  const streamWidth = isBoxed ? BOX_LAYOUT_WIDTH - MARGINS : parentWidth;
  const columns = Math.max(1, Math.floor((streamWidth - MARGINS) / CARD_MIN_WIDTH));
  const gap = isBoxed ? SEPARATOR_SHORT_HORIZONTAL : SEPARATOR_HORIZONTAL;
  const cardWidth = (widgetWidth - MARGINS - (columns - 1) * gap) / columns;
  const cardHeight = cardWidth / 2 + CARD_BODY_HEIGHT * textScale + CARD_BOTTOM_PADDING;
  const edge = { width: isBoxed ? 0 : MARGIN_HORIZONTAL, height: 0 };
  const getStream = (headerHeight: number, footerHeight: number): StreamParams => ({
    width: streamWidth,
    height: headerHeight + cardHeight + footerHeight,
    headerHeight,
    footerHeight,
  });
  return {
    isBoxed,
    widgetWidth,
    card: { width: cardWidth, height: cardHeight, separator: { width: gap, height: 0 } },
    streams: {
      header: edge,
      footer: edge,
      defaultStreamParams: getStream(STREAM_HEADER, 0),
      followStreamParams: getStream(FOLLOW_STREAM_BAR, FOLLOW_STREAM_BAR),
      separator: { width: 0, height: SEPARATOR_VERTICAL },
      cardsForStream: columns,
    },
    grid: { width: widgetWidth - MARGINS, cardsForColumn: columns },
  };
};
