import type { TaskListTabs } from 'App/Mappers/Pages/widgetSettings';
import { toTaskList, toTaskListDetails } from 'App/Mappers/TaskList/mappers';
import type { TaskList, TaskListDetails } from 'App/Mappers/TaskList/records';
import { toDetailsParams, toTabParams } from 'App/Mappers/TaskList/tabParams';

import { getHttpClient, type Session } from './HttpClient';

const getTasks = async (session: Session, params: object) => {
  const { data } = await getHttpClient(session).get('/zeph/widget/v1/task', {
    params: { id_user: session.userId, ...params },
  });
  return data;
};

/** How many tasks of each kind wait for the user. */
export const getTaskListFromWidget = async (session: Session, { tabs }: { tabs: TaskListTabs }): Promise<TaskList> =>
  toTaskList(await getTasks(session, toTabParams(tabs)));

interface DetailsQuery {
  /** The kind of task. */
  tab: string;
  page: number;
  pageSize: number;
}

export const getTaskListDetails = async (
  session: Session,
  { tab, page, pageSize }: DetailsQuery,
): Promise<TaskListDetails> => toTaskListDetails(tab, await getTasks(session, toDetailsParams(tab, page, pageSize)));
