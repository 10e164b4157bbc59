import { Reply } from '../answers';
import { foreign } from '../routing';
import type { ObjectKind } from './data';
import { findAttempt, getPackageAddress, issueTicket } from './packages';

export const aicc: ObjectKind = {
  launch(visit) {
    const { platform, object } = visit;
    const query = new URLSearchParams({
      aicc_sid: issueTicket(visit, object.id),
      aicc_url: `${platform.foreignAddress}/aicc`,
    });
    return { launch_url: `${getPackageAddress(platform, 'burrs')}?${query.toString()}` };
  },
};

interface Command {
  command?: string;
  session_id?: string;
  aicc_data?: string;
}

const answer = (...lines: string[]) =>
  new Reply(['error=0', 'error_text=Successful', ...lines].join('\r\n'), 'text/plain');

export const aiccRoutes = [
  foreign.post<Command>('/aicc', ({ data, body: { command, session_id, aicc_data = '' } }) => {
    const { record, report } = findAttempt(data, session_id);
    if (command === 'GetParam')
      return answer('aicc_data=[core]', ...Object.entries(record).map(([name, value]) => `${name}=${value}`));
    for (const [, name = '', value = ''] of aicc_data.matchAll(/^(\w+)=(.*)$/gm)) record[name] = value;
    // Only a status's first letter counts.
    report(/^[pc]/i.test(record.lesson_status ?? '') ? 'completed' : 'in_progress');
    return answer();
  }),
];
