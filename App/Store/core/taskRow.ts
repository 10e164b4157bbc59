import type { StoreAction } from './action';

/** One row of the root task table: which actions start which task, and how. */
export interface TaskRow<Action extends StoreAction = StoreAction> {
  on: Action['type'] | readonly Action['type'][];
  run: (action: Action) => Generator;
  /** `latest` (the default) ends the row's running task when a new action comes; `every` lets them run side by side. */
  mode?: 'latest' | 'every';
  /**
   * What the request is about, such as `({ payload }) => payload.playlistId`: a new action ends only the task with the
   * same key, and tasks with other keys run beside it. A row whose slice keeps entries by a key needs that key here.
   */
  latestBy?: (action: Action) => unknown;
  /**
   * An action of such a type ends the running tasks; with `latestBy` only that of its own key, unless it names none.
   * An ended task dispatches nothing more, so the slice ends its loading mark on this action.
   */
  cancelOn?: string | readonly string[];
  /** Refresh the CDN cookies before the task starts. */
  needsCdn?: boolean;
}

/** Ties `on` to the action that `run` takes: a row that binds a task to a foreign action does not compile. */
export const taskRow = <Action extends StoreAction>(row: TaskRow<Action>): TaskRow => row as unknown as TaskRow;
