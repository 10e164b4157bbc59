import { createReducer, type Draft } from '@reduxjs/toolkit';

import type { StoreAction } from './action';

/** All actions that the creators of a module make: `ActionsOf<typeof PlaylistActions>`. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...args: never[]) => infer Action ? Extract<Action, StoreAction> : never;
}[keyof Module];

/** Binds one change to one or more action types; the change knows the payload of just these actions. */
type AddCase<State, Action extends StoreAction> = <Type extends Action['type']>(
  types: Type | readonly Type[],
  change: (state: Draft<State>, action: Extract<Action, { type: Type }>) => Draft<State> | State | void,
) => void;

/** `createReducer` for a slice with many actions: no case has to name the type of its action, and a wrong field does not compile. */
export const featureReducer = <State, Action extends StoreAction>(
  initialState: State | (() => State),
  addCases: (on: AddCase<State, Action>) => void,
) =>
  createReducer(initialState as () => State, (builder) => {
    addCases((types, change) => {
      for (const type of [types].flat()) builder.addCase<string, StoreAction>(type, change as (state: Draft<State>, action: StoreAction) => void);
    });
  });
