import type { RawTaskList, RawTasks } from 'App/Mappers/TaskList/answer';

import { Refusal } from '../answers';
import { getPage } from '../queries';
import { signedIn } from '../routing';
import { counters, listers } from './kinds';

/** What is asked about each kind of task: "tabs[in_progress][level][0]=student" becomes "level[0]=student". */
const readTabs = (query: URLSearchParams): Map<string, URLSearchParams> => {
  const tabs = new Map<string, URLSearchParams>();
  for (const [key, value] of query) {
    const [, kind, name, rest = ''] = /^tabs\[(\w+)\]\[(\w+)\]((?:\[\w*\])*)$/.exec(key) ?? [];
    if (!kind || !name) continue;
    const own = tabs.get(kind) ?? new URLSearchParams();
    own.append(name + rest, value);
    tabs.set(kind, own);
  }
  return tabs;
};

export const taskRoutes = [
  signedIn.get('/zeph/widget/v1/task', (call): RawTaskList => {
    const { query, person } = call;
    if (query.get('id_user') !== String(person.id)) throw new Refusal(403, 'These are the tasks of somebody else');
    const toTasks = (kind: string, asked: URLSearchParams): [string, RawTasks][] => {
      const list = listers[kind];
      if (list) return [[kind, getPage(list(call, asked), asked)]];
      // The one kind that is asked for by another name than it is answered.
      const name = kind === 'pending_user' ? 'pending_users' : kind;
      const count = counters[name];
      return count ? [[name, { count: count(call) }]] : [];
    };
    return Object.fromEntries([...readTabs(query)].flatMap(([kind, asked]) => toTasks(kind, asked)));
  }),
];
