/** Only browsers have a keyboard at hand for it. */
export const usePlayKey = (_isActive: boolean, _onPress: () => void): void => undefined;
