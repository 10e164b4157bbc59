import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { type PageMark, requestAction, storeAction } from './action';

/** Which widget asks, and on which page it stands. */
export interface WidgetReference {
  uidPage: string;
  uidWidget: string;
}

/** For creators that take one record: the callbacks stand beside the action's payload, not in it. */
export type WithCallbacks<Payload extends object, Result = void> = Payload & {
  callbacks?: ActionCallbacks<Result> | undefined;
};

/** What a widget asks of its task. */
export interface WidgetQuestion<Query, Data> extends WidgetReference {
  /** The widget's settings and the learner's choices; neither page nor cursor, which follow from `held`. */
  query: Query;
  /** `load`: for the first time, again, or with other choices. `refresh`: from the start. `more`: the next page. */
  reason: 'load' | 'refresh' | 'more';
  /** What the widget has for this very query; nothing on a refresh. */
  held?: Data | undefined;
}

/** The four actions of a widget's data, for `widgetSlice`, `widgetTask` and `useWidgetData`. */
export const widgetActions = <Query extends object, Data>(name: string) => {
  const types = {
    request: `${name}_REQUEST`,
    success: `${name}_SUCCESS`,
    failure: `${name}_FAILURE`,
    cancel: `${name}_CANCEL`,
  };
  const mark = ({ uidPage, uidWidget }: WidgetReference, state: PageMark['state']): { pageMark: PageMark } => ({
    pageMark: { uidPage, key: `${name} ${uidWidget}`, state },
  });
  const end = <Rest extends object>(type: string, { uidPage, uidWidget }: WidgetReference, rest: Rest) => ({
    ...storeAction(type, { uidPage, uidWidget, ...rest }),
    ...mark({ uidPage, uidWidget }, 'over'),
  });
  return {
    types,
    request: (question: WidgetQuestion<Query, Data>, callbacks?: ActionCallbacks<Data>) => ({
      ...requestAction(types.request, question, callbacks),
      ...mark(question, question.reason === 'refresh' ? 'refreshing' : 'loading'),
    }),
    success: (widget: WidgetReference, data: Data) => end(types.success, widget, { data }),
    failure: (widget: WidgetReference) => end(types.failure, widget, {}),
    /** The widget is gone: its task ends, and its entry goes. */
    cancel: (widget: WidgetReference) => end(types.cancel, widget, {}),
  };
};

export type WidgetActions<Query extends object, Data> = ReturnType<typeof widgetActions<Query, Data>>;
