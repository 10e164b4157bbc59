/** Whether what has the focus got it by the keyboard: a click needs no mark. */
export const isReachedByKey = () => document.activeElement?.matches(':focus-visible') ?? false;
