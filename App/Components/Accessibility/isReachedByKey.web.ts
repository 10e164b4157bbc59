/** Whether a control has got the focus by the keyboard: a click needs no mark, nor does the title of a new screen. */
export const isReachedByKey = () => document.activeElement?.matches(':focus-visible:not(h1)') ?? false;
