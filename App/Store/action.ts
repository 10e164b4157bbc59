import type { ActionCallbacks } from 'App/Utils/Failure';

/** What a reducer or a task receives. `payload` is always a record, empty when there is no data. */
export interface StoreAction<Type extends string = string, Payload extends object = object> {
  type: Type;
  payload: Payload;
}

/** An action that starts a task; `Result` is what the task hands to `onSuccess`. */
export interface RequestAction<
  Type extends string = string,
  Payload extends object = object,
  Result = void,
> extends StoreAction<Type, Payload> {
  callbacks?: ActionCallbacks<Result>;
}

/** The result type that a request action promises to its caller. */
export type ResultOf<Action> = Action extends RequestAction<string, object, infer Result> ? Result : never;
