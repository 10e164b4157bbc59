import { LayoutMetrics } from 'App/Theme/Metrics';

/** Cards have a fixed height, which grows with the reader's text size up to here. */
export const MAX_CARD_FONT_SCALE = 1.5;

export const CARD_FOOTER_HEIGHT = 40;
export const CARD_RADIUS = 12;

/** What stands below the picture, at a text scale of 1. */
export const CARD_BODY_HEIGHT = LayoutMetrics.CARD_BODY_HEIGHT;
