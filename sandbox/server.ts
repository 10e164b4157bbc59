import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';

import { expireAccessTokens, findPersonByToken } from './account/data';
import { json, Refusal, Reply } from './answers';
import { readClientFile } from './clientFiles';
import { createDataReader, type Platform, type PlatformKind, type ReadData } from './data';
import { Disturbances, type Disturbance, type Endpoint } from './disturbances';
import { routes } from './routes';
import { findRoute, type Call, type Match } from './routing';
import { checkAccess, siteData, type Space } from './site/data';

const LOOPBACK = '127.0.0.1';

export interface SandboxOptions {
  /** 0 takes any free port. The other platforms take the ports that follow, or free ones. */
  port?: number;
  /** The built browser client. */
  clientFolder?: string;
  /** Listens on this address in place of the machine's own. */
  host?: string;
}

export interface SandboxPlatform {
  /** "http://localhost:4000": what a learner types as platform URL, and where the browser client is. */
  address: string;
  /** A feature's sample data; changes show in the next answer. */
  data: ReadData;
  /** Makes an endpoint fail, slow or drop until the returned function is called. */
  disturb: (endpoint: Endpoint, disturbance: Disturbance) => () => void;
  /** "GET /manage/v1/user/session" of every request so far, without those for the client's files. */
  requests: string[];
  expireAccessTokens: () => void;
}

export interface Sandbox extends SandboxPlatform {
  /** `everything` is the sandbox itself; the others stand for platforms in another condition. */
  platforms: Record<PlatformKind, SandboxPlatform>;
  close: () => Promise<void>;
}

interface Site extends SandboxPlatform {
  platform: Platform;
  disturbances: Disturbances;
  clientFolder: string | undefined;
}

const readBody = async (request: IncomingMessage): Promise<Buffer> => {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk);
  return Buffer.concat(chunks);
};

const parseBody = (bytes: Buffer, contentType = ''): unknown => {
  if (!bytes.length || !contentType.includes('json')) return {};
  try {
    return JSON.parse(bytes.toString());
  } catch {
    throw new Refusal(400, 'The body is no JSON');
  }
};

/** A divided platform answers below "/partners" as well as at its root. */
const splitSpace = (data: ReadData, path: string): { space: Space | undefined; path: string } => {
  const space = data(siteData).spaces.find(
    (candidate) => path === `/${candidate.path}` || path.startsWith(`/${candidate.path}/`),
  );
  return { space, path: space ? path.slice(space.path.length + 1) || '/' : path };
};

const answerRoute = async (
  site: Site,
  { route, params }: Match,
  call: Omit<Call, 'params' | 'person' | 'accessToken'>,
): Promise<Reply> => {
  const { data } = site;
  const accessToken = /^Bearer (.+)$/.exec(call.headers.authorization ?? '')?.[1] ?? '';
  const person = findPersonByToken(data, accessToken);
  if (route.needsToken) checkAccess(data);
  if (route.needsToken && !person) throw new Refusal(401, 'Your request was made with invalid credentials');
  // Handlers that read `person` are typed to need a token, so they never meet the empty one.
  const answer = await route.handle({ ...call, params, accessToken, person: person as NonNullable<typeof person> });
  return answer instanceof Reply ? answer : json(answer ?? {});
};

const answerFile = async (
  { clientFolder }: Site,
  request: IncomingMessage,
  path: string,
): Promise<Reply | undefined> => {
  if (!clientFolder || !['GET', 'HEAD'].includes(request.method ?? '')) return undefined;
  const file = await readClientFile(clientFolder, path);
  // The client has one page; it reads the path itself.
  return (
    file ?? (request.headers.accept?.includes('text/html') ? readClientFile(clientFolder, '/index.html') : undefined)
  );
};

const answer = async (site: Site, request: IncomingMessage, response: ServerResponse): Promise<Reply> => {
  const url = new URL(request.url ?? '/', site.address);
  const { space, path } = splitSpace(site.data, url.pathname);
  const match = findRoute(routes, request.method, path);
  const file = match ? undefined : await answerFile(site, request, path);
  if (file) return file;
  const endpoint = `${request.method} ${path}`;
  site.requests.push(endpoint);
  if (!match) {
    console.warn(`Sandbox: nobody built ${endpoint}`);
    throw new Refusal(404, `Nobody built ${endpoint}`);
  }
  const disturbed = await site.disturbances.apply(match.route, () => response.destroy());
  if (disturbed) return disturbed;
  const bytes = await readBody(request);
  const body = parseBody(bytes, request.headers['content-type']);
  return answerRoute(site, match, {
    query: url.searchParams,
    headers: request.headers,
    body,
    bytes,
    platform: site.platform,
    space,
    data: site.data,
  });
};

/** The client may come from another port: that of another platform, or of the development server. */
const allowOrigins = (request: IncomingMessage, response: ServerResponse): void => {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  response.setHeader('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '*');
  response.setHeader('Access-Control-Max-Age', '600');
};

const respond = async (site: Site, request: IncomingMessage, response: ServerResponse): Promise<void> => {
  allowOrigins(request, response);
  if (request.method === 'OPTIONS') {
    response.writeHead(204).end();
    return;
  }
  const reply = await answer(site, request, response).catch((error: unknown) => {
    if (error instanceof Refusal) return json(error.body, error.status);
    if (error instanceof URIError) return json(new Refusal(400, 'The address is malformed').body, 400);
    // A page that was left takes its requests along.
    if (!response.destroyed) console.error(`Sandbox: ${request.method} ${request.url} broke:`, error);
    return json(new Refusal(500, 'The sandbox itself broke; see its console').body, 500);
  });
  if (response.destroyed) return;
  response.writeHead(reply.status, { 'Content-Type': reply.contentType, ...reply.headers }).end(reply.body);
};

const listen = (server: Server, port: number, host: string): Promise<void> =>
  new Promise((done, fail) => {
    server.once('error', fail);
    server.listen(port, host, () => {
      server.off('error', fail);
      done();
    });
  });

const startPlatform = async (kind: PlatformKind, { port = 0, host = LOOPBACK, clientFolder }: SandboxOptions) => {
  // The platform's data name its address, which is known only once the port is taken.
  const handlers: { respond?: (request: IncomingMessage, response: ServerResponse) => void } = {};
  const server = createServer((request, response) => handlers.respond?.(request, response));
  await listen(server, port, host);
  const { port: takenPort } = server.address() as AddressInfo;
  const platform: Platform = { kind, host: `localhost:${takenPort}`, address: `http://localhost:${takenPort}` };
  const data = createDataReader(platform);
  const disturbances = new Disturbances(routes);
  const site: Site = {
    address: platform.address,
    data,
    disturb: (endpoint, disturbance) => disturbances.add(endpoint, disturbance),
    requests: [],
    expireAccessTokens: () => expireAccessTokens(data),
    platform,
    disturbances,
    clientFolder: clientFolder && resolve(clientFolder),
  };
  handlers.respond = (request, response) => void respond(site, request, response);
  return { site, server };
};

const startNear = (kind: PlatformKind, port: number, options: SandboxOptions) =>
  startPlatform(kind, { ...options, port }).catch(() => startPlatform(kind, { ...options, port: 0 }));

/** Starts the learning platform, and beside it the same platform in other conditions. */
export const startSandbox = async (options: SandboxOptions = {}): Promise<Sandbox> => {
  const { port = 0 } = options;
  const everything = await startPlatform('everything', options);
  const [maintenance, blocked, spaces] = await Promise.all([
    startNear('maintenance', port && port + 1, options),
    startNear('blocked', port && port + 2, options),
    startNear('spaces', port && port + 3, options),
  ]);
  const started = [everything, maintenance, blocked, spaces];
  return {
    ...everything.site,
    platforms: {
      everything: everything.site,
      maintenance: maintenance.site,
      blocked: blocked.site,
      spaces: spaces.site,
    },
    async close() {
      for (const { server } of started) server.closeAllConnections();
      await Promise.all(started.map(({ server }) => new Promise((done) => server.close(done))));
    },
  };
};
