import { combineReducers, type Reducer, type UnknownAction } from '@reduxjs/toolkit';

import { isOpeningAction } from '../openingActions';

type SliceTable = Record<string, () => (state: never, action: UnknownAction) => unknown>;

export type StateOf<Table extends SliceTable> = { [Name in keyof Table]: ReturnType<ReturnType<Table[Name]>> };

/**
 * `combineReducers` for a store that opens with `firstSlices` alone. The others join at the first action that can
 * concern them; whoever reads one before that gets its initial state.
 */
export const combineSlices = <Table extends SliceTable>(
  table: Table,
  firstSlices: readonly (keyof Table & string)[],
) => {
  const getReducer = (name: string) => (table[name] as () => Reducer)();
  const combine = (names: readonly string[]) =>
    combineReducers(Object.fromEntries(names.map((name) => [name, getReducer(name)])));
  const laterSlices = Object.keys(table).filter((name) => !firstSlices.includes(name));

  // The prototype of the opening state, so that copying that state wakes no slice.
  const initialStates = {};
  for (const name of laterSlices) {
    Object.defineProperty(initialStates, name, { get: () => getReducer(name)(undefined, { type: '@@redux/INIT' }) });
  }
  const isOpening = (state: object) => !laterSlices.some((name) => Object.hasOwn(state, name));

  const reduceFirst = combine(firstSlices);
  let reduceAll: Reducer | undefined;

  return (state: Partial<StateOf<Table>> = {}, action: UnknownAction): StateOf<Table> => {
    // Redux takes plain records only.
    const slices = Object.getPrototypeOf(state) === initialStates ? { ...state } : state;
    if (isOpeningAction(action) && isOpening(slices))
      return Object.assign(Object.create(initialStates), reduceFirst(slices, action));
    reduceAll ??= combine(Object.keys(table));
    return reduceAll(slices, action);
  };
};
