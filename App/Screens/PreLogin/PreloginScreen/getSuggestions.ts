import type { SelectOption } from 'App/Components/Inputs/InputSelect';

const MIN_LENGTH = 3;

/** The known platforms that the typed text may mean; none once one of them is typed in full. */
export const getSuggestions = (domain: string, options: readonly SelectOption[]): readonly SelectOption[] => {
  if (domain.length < MIN_LENGTH) return [];
  const matches = options.filter(({ value }) => value.includes(domain));
  return matches.some(({ value }) => value === domain) ? [] : matches;
};
