/** Phones move the screen reader to a new screen, and back, by themselves. */
export const focusScreen = () => {};
