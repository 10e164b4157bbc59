import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

/** Which widget asks, and on which page it stands. */
export interface WidgetReference {
  uidPage: string;
  uidWidget: string;
}

/** `refresh` is set when the page was pulled to refresh; the request counters of the page read it. */
export interface WidgetRequest extends WidgetReference {
  refresh?: boolean | undefined;
}

/** For creators that take one record: the callbacks stand beside the action's payload, not in it. */
export type WithCallbacks<Payload extends object, Result = void> = Payload & {
  callbacks?: ActionCallbacks<Result> | undefined;
};
