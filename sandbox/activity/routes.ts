import type { RawActivityStream } from 'App/Mappers/ActivityStream/answer';

import { Refusal, toPlatformTime } from '../answers';
import { signedIn } from '../routing';
import { type Activity, activityData, getActivities } from './flows';

const PAGE_SIZE = 10;

type Place = Pick<Activity, 'id' | 'time'>;

const newestFirst = (one: Place, other: Place) => other.time - one.time || other.id - one.id;

export const activityRoutes = [
  // Each of the three flows has a cursor of its own; a page holds the newest ten items behind them.
  signedIn.get('/zeph/widget/v1/activity_stream', (call): RawActivityStream => {
    const { data, person, query } = call;
    const { places } = data(activityData);
    const read = (flow: Activity['flow'], name: string) => Number(query.get(`${flow}[${name}]`));
    if (read('enrollment', 'id_user') !== person.id) throw new Refusal(400, 'The stream of another user is closed');

    const page = getActivities(call)
      .filter((activity) => {
        const cursor = places.get(`${activity.flow} ${read(activity.flow, 'lastId')}`);
        return !cursor || newestFirst(cursor, activity) < 0;
      })
      .sort(newestFirst)
      .slice(0, PAGE_SIZE);

    const toCursor = (flow: Activity['flow']) => {
      const own = page.filter((activity) => activity.flow === flow);
      const last = own.at(-1);
      if (last) places.set(`${flow} ${last.id}`, { id: last.id, time: last.time });
      return {
        count: own.length,
        current_page: read(flow, 'current_page') + 1,
        lastId: last?.id ?? read(flow, 'lastId'),
      };
    };
    return {
      data: { items: page.map(({ time, toRaw }) => Object.assign(toRaw(), { when: toPlatformTime(time) })) },
      extra_data: {
        asset: toCursor('asset'),
        question: toCursor('question'),
        enrollment: { ...toCursor('enrollment'), id_user: person.id },
      },
    };
  }),
];
