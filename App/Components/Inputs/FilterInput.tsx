import { useState } from 'react';

import { useDelayedCall } from '../hooks/useDelayedCall';
import { SearchInput } from './SearchInput';

const TYPING_PAUSE = 300;
const LEAST_LETTERS = 3;

interface FilterInputProps {
  placeholder: string;
  /** Gets an empty text, one of three letters or more, or whatever the learner sends off. */
  onChangeFilter: (filter: string) => void;
}

/** Filters a list once the learner pauses. It keeps what is typed to itself, so that a key redraws no row. */
export const FilterInput = ({ placeholder, onChangeFilter }: FilterInputProps) => {
  const [text, setText] = useState('');
  const filter = useDelayedCall(onChangeFilter, TYPING_PAUSE);
  const onChangeText = (typed: string) => {
    setText(typed);
    if (typed === '' || typed.length >= LEAST_LETTERS) filter.call(typed);
  };
  return (
    <SearchInput text={text} placeholder={placeholder} onChangeText={onChangeText} onSubmitEditing={filter.call} />
  );
};
