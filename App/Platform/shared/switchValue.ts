/** Settings and remote values are texts; these mean that a switch is on. */
export const isSwitchedOn = (text: string | undefined) => text === 'true' || text === '1';
