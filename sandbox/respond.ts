import type { IncomingMessage, ServerResponse } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';

import { findPersonByToken } from './account/data';
import { json, Refusal, Reply } from './answers';
import type { Platform, ReadData } from './data';
import type { Disturbance, Disturbances } from './disturbances';
import { readClientFile } from './files';
import { routes } from './routes';
import { findRoute, toEndpoint, type Call, type Origin, type Route } from './routing';
import { checkAccess, siteData, type Space } from './site/data';
import { loseAnswer, parseBody, readBytes, send, toRange } from './transfer';

/** A request as a test may look at it. */
export type Received<Body = unknown> = Pick<Call<Body>, 'params' | 'query' | 'url' | 'headers' | 'body' | 'bytes'>;

/** One platform with its foreign origin. */
export interface Site {
  platform: Platform;
  data: ReadData;
  disturbances: Disturbances;
  requests: string[];
  received: { endpoint: string; request: Received }[];
  clientFolder: string | undefined;
}

/** A divided platform answers below "/partners" as well as at its root. */
const splitSpace = (data: ReadData, path: string): { space: Space | undefined; path: string } => {
  const space = data(siteData).spaces.find(
    (candidate) => path === `/${candidate.path}` || path.startsWith(`/${candidate.path}/`),
  );
  return { space, path: space ? path.slice(space.path.length + 1) || '/' : path };
};

const answerRoute = async (route: Route, call: Omit<Call, 'person' | 'accessToken'>): Promise<Reply> => {
  const accessToken = /^Bearer (.+)$/.exec(call.headers.authorization ?? '')?.[1] ?? '';
  const person = findPersonByToken(call.data, accessToken);
  if (route.needsToken) checkAccess(call.data);
  if (route.needsToken && !person) throw new Refusal(401, 'Your request was made with invalid credentials');
  // Handlers that read `person` are typed to need a token, so they never meet the empty one.
  const answer = await route.handle({ ...call, accessToken, person: person as NonNullable<typeof person> });
  return answer instanceof Reply ? answer : json(answer ?? {});
};

const answerFile = async (folder: string, request: IncomingMessage, path: string): Promise<Reply | undefined> => {
  const file = await readClientFile(folder, path);
  // The client has one page; it reads the path itself.
  return file ?? (request.headers.accept?.includes('text/html') ? readClientFile(folder, '/index.html') : undefined);
};

const toForcedReply = ({ status = 200, body }: Disturbance): Reply | undefined => {
  if (typeof body === 'string') return new Reply(body, 'text/html', status);
  if (status === 200 && !body) return undefined;
  return json(body ?? new Refusal(status, 'This endpoint was told to fail').body, status);
};

const toFailureReply = (error: unknown, request: IncomingMessage): Reply => {
  if (error instanceof Refusal) return json(error.body, error.status);
  if (error instanceof URIError) return json(new Refusal(400, 'The address is malformed').body, 400);
  // A page that was left takes its requests along.
  if (!request.socket.destroyed) console.error(`Sandbox: ${request.method} ${request.url} broke:`, error);
  return json(new Refusal(500, 'The sandbox itself broke; see its console').body, 500);
};

const serve = async (site: Site, origin: Origin, request: IncomingMessage, response: ServerResponse): Promise<void> => {
  const { platform, data, clientFolder } = site;
  const { headers } = request;
  const url = new URL(request.url ?? '/', `http://${headers.host ?? platform.host}`);
  const { space, path } = splitSpace(data, url.pathname);
  const method = request.method === 'HEAD' ? 'GET' : request.method;
  const match = findRoute(routes, origin, method, path);
  const mayBeFile = !match && origin === 'platform' && method === 'GET' && clientFolder;
  const file = mayBeFile ? await answerFile(clientFolder, request, path) : undefined;
  if (file) return send(response, file, {});

  site.requests.push(`${request.method} ${path}`);
  if (!match) {
    console.warn(`Sandbox: nobody built ${request.method} ${path}`);
    throw new Refusal(404, `Nobody built ${request.method} ${path}`);
  }

  const endpoint = toEndpoint(match.route);
  const head = { params: match.params, query: url.searchParams, url, headers };
  const disturbance = site.disturbances.take(endpoint, head);
  const bytes = await readBytes(request, disturbance);
  // What is put is a file, whatever it says of itself: an uploaded JSON file need not be well-formed.
  const isFile = origin === 'foreign' && method === 'PUT';
  const received = { ...head, bytes, body: isFile ? {} : await parseBody(bytes, headers['content-type']) };
  site.received.push({ endpoint, request: received });

  if (disturbance.delayMs) await wait(disturbance.delayMs);
  await disturbance.until;
  if (disturbance.drop) return void response.destroy();
  const answer = () =>
    answerRoute(match.route, { ...received, platform, space, data }).catch((error: unknown) =>
      toFailureReply(error, request),
    );
  const { dropAnswer, status } = disturbance;
  if (dropAnswer) {
    await answer();
    return status ? send(response, new Reply('No answer', 'text/plain', status), {}) : loseAnswer(response);
  }
  const reply = toForcedReply(disturbance) ?? (await answer());
  return send(response, method === 'GET' ? toRange(reply, headers.range) : reply, disturbance);
};

/** The client may come from another port: that of another platform, or of the development server. */
const allowOrigins = (request: IncomingMessage, response: ServerResponse): void => {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
  response.setHeader('Access-Control-Expose-Headers', '*');
  response.setHeader('Access-Control-Max-Age', '600');
};

export const respond = async (site: Site, origin: Origin, request: IncomingMessage, response: ServerResponse) => {
  allowOrigins(request, response);
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  await serve(site, origin, request, response).catch((error: unknown) => {
    const reply = toFailureReply(error, request);
    return response.headersSent ? void response.destroy() : send(response, reply, {});
  });
};
