import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

/** What a reducer or a task receives. `payload` is always a record, empty when there is no data. */
export type StoreAction<Type extends string = string, Payload extends object = object> = {
  type: Type;
  payload: Payload;
};

/** An action that starts a task; `Result` is what the task hands to `onSuccess`. */
export interface RequestAction<
  Type extends string = string,
  Payload extends object = object,
  Result = void,
> extends StoreAction<Type, Payload> {
  callbacks?: ActionCallbacks<Result> | undefined;
  /** Called once when the action's tasks are over, however: done, failed, replaced, cancelled. `useSend` sets it. */
  onEnd?: () => void;
}

/** Any action that starts a task, whatever it takes and answers. */
export type AnyRequest = RequestAction<string, object, never>;

/** On an action that begins or ends a request of a widget: the widget's page shows that something is loading. */
export interface PageMark {
  uidPage: string;
  /** Tells the request from the page's others. A newer one with the same key takes its place. */
  key: string;
  state: 'loading' | 'refreshing' | 'over';
}

/** The result type that a request action promises to its caller. */
export type ResultOf<Action> = Action extends { callbacks?: { onSuccess?: (result: infer Result) => void } | undefined }
  ? Result
  : void;

/** The action that a creator makes, for creators without a named action type: `ActionOf<typeof setAliasDomain>`. */
export type ActionOf<Creator extends (...args: never[]) => StoreAction> = ReturnType<Creator>;

const noPayload: Record<never, never> = Object.freeze({});

/** `storeAction(SET_ONLINE_MODE)` or `storeAction(SET_ALIAS_DOMAIN, { aliasDomain })` */
export function storeAction<Type extends string>(type: Type): StoreAction<Type>;
export function storeAction<Type extends string, Payload extends object>(
  type: Type,
  payload: Payload,
): StoreAction<Type, Payload>;
export function storeAction(type: string, payload: object = noPayload): StoreAction {
  return { type, payload };
}

/** `requestAction(GET_USER_REQUEST, { userId }, callbacks)`; the type of `callbacks` says what the task answers. */
export const requestAction = <Type extends string, Payload extends object, Callbacks extends ActionCallbacks<never>>(
  type: Type,
  payload: Payload,
  callbacks: Callbacks | undefined,
): StoreAction<Type, Payload> & { callbacks?: Callbacks | undefined } => ({ type, payload, callbacks });
