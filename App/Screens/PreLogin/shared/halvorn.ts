/** Of the OEM edition, the same on every platform. */
export const HALVORN_TITLE_COLOR = '#3A69D4';
