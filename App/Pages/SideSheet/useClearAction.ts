import { useState } from 'react';

/** The clear button of a sheet whose filters live with their widget: any choice enables it. */
export const useClearAction = (filtersEnabled: boolean, clearFilters: () => void) => {
  const [isClearable, setIsClearable] = useState(filtersEnabled);
  const clear = {
    disabled: !isClearable,
    onPress: () => {
      setIsClearable(false);
      clearFilters();
    },
  };
  return { clear, allowClear: () => setIsClearable(true) };
};
