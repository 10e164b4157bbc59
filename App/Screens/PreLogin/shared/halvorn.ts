/** Looks of the OEM edition, which are the same on every platform. */
export const HALVORN_TITLE_COLOR = '#3A69D4';
export const HALVORN_COLUMN_WIDTH = 492;
