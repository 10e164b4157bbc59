import { join } from 'node:path';

import { redirect, Refusal, Reply } from '../answers';
import { readFileBelow } from '../files';
import { anyone, foreign } from '../routing';

const SITE = join(__dirname, '..', '..', 'App', 'Platform', 'PackageServer', 'site');

/** The browser client's second origin. One build serves sandboxes on any ports, so its setting names the way there. */
export const packageServerRoutes = [
  anyone.get('/package-server/', ({ platform, url }) =>
    redirect(`${platform.foreignAddress}/package-server/${url.search}`),
  ),
  foreign.get('/package-server/*', async ({ params }) => {
    const file = await readFileBelow(SITE, params.rest || 'index.html');
    if (!file) throw new Refusal(404, 'No such file');
    // Nobody but the client may frame it, which live reload serves from another port.
    const headers = { ...file.headers, 'Content-Security-Policy': 'frame-ancestors http://localhost:*' };
    return new Reply(file.body, file.contentType, file.status, headers);
  }),
];
