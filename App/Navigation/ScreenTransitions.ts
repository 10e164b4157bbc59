/** The value of a route's `transition` input that presents the screen as a modal. */
export const MODAL_TRANSITION = 'modalTransition';

export type TransitionInput = { transition?: typeof MODAL_TRANSITION };
