import type { StoreAction } from './action';

/** One row of the root task table: which actions start which task, and how. */
export interface TaskRow<Action extends StoreAction = never> {
  on: Action['type'] | readonly Action['type'][];
  run: (action: Action) => Generator;
  /** `latest` (the default) ends the row's running task when a new action comes; `every` lets them run side by side. */
  mode?: 'latest' | 'every';
  /** An action of such a type ends the running task. */
  cancelOn?: string | string[];
  /** Refresh the CDN cookies before the task starts. */
  needsCdn?: boolean;
}

/** Ties `on` to the action that `run` takes: a row that binds a task to a foreign action does not compile. */
export const taskRow = <Action extends StoreAction>(row: TaskRow<Action>): TaskRow => row as unknown as TaskRow;
