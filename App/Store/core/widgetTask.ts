import { put, type SagaGenerator } from 'typed-redux-saga';

import type { ActionOf } from './action';
import { platformTask } from './platformTask';
import type { SensitiveInfo } from './sessionHelpers';
import { taskRow, type TaskRow } from './taskRow';
import type { WidgetActions, WidgetQuestion } from './widgetActions';

/** The row of a widget's task; `load` only fetches. Each widget has one request under way: its newest, until it is gone. */
export const widgetTask = <Query extends object, Data>(
  actions: WidgetActions<Query, Data>,
  load: (
    question: WidgetQuestion<NoInfer<Query>, NoInfer<Data>>,
    session: SensitiveInfo,
  ) => SagaGenerator<NoInfer<Data>>,
  options: Pick<TaskRow, 'needsCdn'> = {},
): TaskRow =>
  taskRow({
    on: actions.types.request,
    run: platformTask<ActionOf<WidgetActions<Query, unknown>['request']>>({
      *run({ payload }, session) {
        const data = yield* load(payload as WidgetQuestion<Query, Data>, session);
        yield* put(actions.success(payload, data));
        return data;
      },
      failure: ({ payload }) => actions.failure(payload),
    }),
    latestBy: ({ payload }) => payload.uidWidget,
    cancelOn: actions.types.cancel,
    ...options,
  });
