import { createReducer, type CaseReducer, type Draft, type Reducer } from '@reduxjs/toolkit';

import type { cleanUpReducers } from '../AppConfig/actions';
import { isOpeningAction } from '../openingActions';
import type { ActionOf, StoreAction } from './action';

/** All actions that the creators of a module make: `ActionsOf<typeof PlaylistActions>`. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: never[]) => infer Action
    ? Extract<Action, StoreAction>
    : never;
}[keyof Module];

/** Binds one change to one or more action types; the change knows the payload of just these actions. */
type AddCase<State, Action extends StoreAction> = <Type extends Action['type']>(
  types: Type | readonly Type[],
  change: (state: Draft<State>, action: Extract<Action, { type: Type }>) => Draft<State> | State | void,
) => void;

type AnyAddCase = (types: string | readonly string[], change: CaseReducer<object, StoreAction>) => void;

/**
 * `createReducer` for a slice with many actions: no case has to name the type of its action, and a wrong field does not
 * compile. The cases are bound at the first action that can matter, which is after the first screen.
 */
export const featureReducer = <State extends object, Action extends StoreAction>(
  initialState: State,
  addCases: (on: AddCase<State, Action | ActionOf<typeof cleanUpReducers>>) => void,
): Reducer<State> => {
  const bindCases = () =>
    createReducer<object>(initialState, (builder) => {
      (addCases as (on: AnyAddCase) => void)((types, change) => {
        for (const type of [types].flat()) builder.addCase(type, change);
      });
    }) as unknown as Reducer<State>;
  let reducer: Reducer<State> | undefined;

  return (state = initialState, action) => {
    if (state === initialState && isOpeningAction(action)) return state;
    reducer ??= bindCases();
    return reducer(state, action);
  };
};
