/*
 * Wraps a component so that it gets the functions of chosen overlays as props. Each key given to
 * `inject` leads to one context hook, and the wrapper merges what the hooks return over the props
 * it was passed. The types follow the same keys, so callers no longer have to pass those inputs.
 */
import { createElement } from 'react';
import type { ComponentType, Ref } from 'react';

import type {
  ActionSheetFunctions,
  DrawerFunctions,
  ModalDialogFunctions,
  SideSheetFunctions,
  SnackbarFunctions,
  SnackbarState,
} from 'App/Utils/Overlays/Overlays.types';

import { useActionSheetContext } from './ActionSheet/context';
import { useDrawerContext } from './DrawerContext';
import { useModalDialogContext } from './ModalDialog/context';
import { useSideSheetContext } from './SideSheetContext';
import { useSnackbarContext, useSnackbarState } from './Snackbar/context';

export const InjectParamKey = {
  MODAL_DIALOG: 'modalDialog',
  ACTION_SHEET: 'actionSheet',
  SNACK_BAR: 'snackBar',
  SIDE_SHEET: 'sideSheet',
  DRAWER: 'drawer',
} as const;
export type InjectParamKey = (typeof InjectParamKey)[keyof typeof InjectParamKey];

interface InjectedInputs {
  modalDialog: ModalDialogFunctions;
  actionSheet: ActionSheetFunctions;
  snackBar: SnackbarFunctions & SnackbarState;
  sideSheet: SideSheetFunctions;
  drawer: DrawerFunctions;
}

/**
 * Turns a union into an intersection. Each member becomes the parameter of a function, and the one
 * parameter type that suits all those functions is A & B for A | B.
 */
type Intersection<U> = (U extends unknown ? (member: U) => void : never) extends (member: infer I) => void ? I : never;

/** Inputs that a component gets from `inject([...keys])`. */
export type Injected<K extends InjectParamKey> = Intersection<InjectedInputs[K]>;

const useSnackbarInputs = () => ({ ...useSnackbarContext(), ...useSnackbarState() });

const inputHooks: { [K in InjectParamKey]: () => InjectedInputs[K] } = {
  modalDialog: useModalDialogContext,
  actionSheet: useActionSheetContext,
  snackBar: useSnackbarInputs,
  sideSheet: useSideSheetContext,
  drawer: useDrawerContext,
};

/** Gives a component the functions of the named overlays beside its own inputs. A `ref` reaches the component itself. */
export const inject =
  <K extends InjectParamKey>(keys: readonly K[]) =>
  <P extends object>(
    Component: ComponentType<P>,
  ): ComponentType<Omit<P, keyof Injected<K>> & { ref?: Ref<unknown> }> => {
    const Injecting = (props: object) => {
      // The keys never change, so the hooks run in the same order each time.
      const inputs: object[] = keys.map((key) => inputHooks[key]());
      // Later sources win in `Object.assign`: an injected input replaces a prop of the same name,
      // and among overlays that share a name the key listed last wins.
      return createElement(Component as ComponentType<object>, Object.assign({}, props, ...inputs));
    };
    Injecting.displayName = `Injected(${Component.displayName ?? Component.name})`;
    return Injecting;
  };
