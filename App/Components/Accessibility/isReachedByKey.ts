/** On phones the system itself marks what a keyboard has reached. */
export const isReachedByKey = () => false;
