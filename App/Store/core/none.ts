/** What a selector gives where there is no list: the same empty one each time, so that no screen is drawn again for it. */
export const none: readonly never[] = Object.freeze([]);
