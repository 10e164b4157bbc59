/** On phones nothing is held back: pictures load beside the script there, and a row that goes ends its request. */
export const useStillness = () => true;
