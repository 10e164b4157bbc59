import { randomUUID } from 'node:crypto';

import { Refusal } from '../answers';
import { type Call, foreign } from '../routing';
import type { ObjectKind } from './data';
import { findAttempt, getPackageAddress, issueTicket } from './packages';

export const xapi: ObjectKind = {
  launch(visit) {
    const { platform, person, object } = visit;
    const query = new URLSearchParams({
      endpoint: `${platform.foreignAddress}/xapi/`,
      auth: `Basic ${btoa(`${issueTicket(visit, object.id)}:`)}`,
      actor: JSON.stringify({ name: `${person.firstName} ${person.lastName}`, mbox: `mailto:${person.email}` }),
      activity_id: 'https://tidewell.example/activities/channelling',
    });
    return { url: `${getPackageAddress(platform, 'channelling')}?${query.toString()}` };
  },
};

const findOwnAttempt = ({ data, headers }: Call) =>
  findAttempt(
    data,
    Buffer.from(headers.authorization?.replace('Basic ', '') ?? '', 'base64')
      .toString()
      .split(':')[0],
  );

/** As much of a learning record store as the package uses. */
export const xapiRoutes = [
  foreign.post<{ verb?: { id?: string } }>('/xapi/statements', (call) => {
    findOwnAttempt(call).report(/\/(completed|passed)$/.test(call.body.verb?.id ?? '') ? 'completed' : 'in_progress');
    return [randomUUID()];
  }),
  foreign.get('/xapi/activities/state', (call): object => {
    const state = findOwnAttempt(call).record[call.query.get('stateId') ?? ''];
    if (!state) throw new Refusal(404, 'No such state');
    return JSON.parse(state);
  }),
  foreign.put('/xapi/activities/state', (call) => {
    findOwnAttempt(call).record[call.query.get('stateId') ?? ''] = JSON.stringify(call.body);
  }),
];
