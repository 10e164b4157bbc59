import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { resolve } from 'node:path';

import { expireAccessTokens } from './account/data';
import { createDataReader, type Platform, type PlatformKind, type ReadData } from './data';
import { Disturbances, type Disturbance } from './disturbances';
import { respond, type Received, type Site } from './respond';
import { routes } from './routes';
import { toEndpoint, type Endpoint } from './routing';

const LOOPBACK = '127.0.0.1';
/** Each platform's foreign origin lies so many ports above it. */
const FOREIGN_PORT_DISTANCE = 10;

export interface SandboxOptions {
  /** 0 takes any free port. The other platforms and the foreign origins take the ports that follow, or free ones. */
  port?: number;
  /** The built browser client. */
  clientFolder?: string;
  /** Listens on this address in place of the machine's own. */
  host?: string;
}

/** Its `address` is what a learner types as platform URL, and where the browser client is. */
export interface SandboxPlatform extends Platform {
  /** A feature's sample data; changes show in the next answer. */
  data: ReadData;
  /** Remembers all data as they are; the returned function brings them back, once. */
  keepData: () => () => void;
  /** Makes an endpoint fail, slow or drop until the returned function is called. */
  disturb: (endpoint: Endpoint, disturbance: Disturbance) => () => void;
  /** "GET /manage/v1/user/session" of every request so far, without those for the client's files. */
  requests: string[];
  /** The requests that reached an endpoint so far, with their queries, headers and bodies. */
  received: <Body = unknown>(endpoint: Endpoint) => Received<Body>[];
  expireAccessTokens: () => void;
}

export interface Sandbox extends SandboxPlatform {
  /** `everything` is the sandbox itself; the others stand for platforms in another condition. */
  platforms: Record<PlatformKind, SandboxPlatform>;
  close: () => Promise<void>;
}

const listen = (port: number, host: string): Promise<Server> =>
  new Promise((done, fail) => {
    // An idle connection that is closed just as a busy client uses it again would look like a lost one.
    const server = createServer({ keepAliveTimeout: 600_000 }).once('error', fail);
    server.listen(port, host, () => done(server.off('error', fail)));
  });

const listenNear = (port: number, host: string) => listen(port, host).catch(() => listen(0, host));

const getPort = (server: Server) => (server.address() as AddressInfo).port;

/** A misspelt endpoint would disturb nothing and receive nothing, and its test would pass. */
const checkEndpoint = (endpoint: Endpoint): Endpoint => {
  if (!routes.some((route) => toEndpoint(route) === endpoint)) throw new Error(`No route is called "${endpoint}"`);
  return endpoint;
};

const openPlatform = (kind: PlatformKind, own: Server, foreign: Server, clientFolder?: string): SandboxPlatform => {
  const platform: Platform = {
    kind,
    host: `localhost:${getPort(own)}`,
    address: `http://localhost:${getPort(own)}`,
    foreignAddress: `http://localhost:${getPort(foreign)}`,
    strangerAddress: `http://${LOOPBACK}:${getPort(foreign)}`,
  };
  const { read, keep } = createDataReader(platform);
  const site: Site = {
    platform,
    data: read,
    disturbances: new Disturbances(),
    requests: [],
    received: [],
    clientFolder: clientFolder && resolve(clientFolder),
  };
  own.on('request', (request, response) => void respond(site, 'platform', request, response));
  foreign.on('request', (request, response) => void respond(site, 'foreign', request, response));
  return {
    ...platform,
    data: read,
    keepData: keep,
    disturb: (endpoint, disturbance) => site.disturbances.add(checkEndpoint(endpoint), disturbance),
    requests: site.requests,
    received: <Body>(endpoint: Endpoint) => {
      checkEndpoint(endpoint);
      return site.received
        .filter((entry) => entry.endpoint === endpoint)
        .map(({ request }) => request as Received<Body>);
    },
    expireAccessTokens: () => expireAccessTokens(site.data),
  };
};

/** Starts the learning platform, and beside it the same platform in other conditions. */
export const startSandbox = async (options: SandboxOptions = {}): Promise<Sandbox> => {
  const { port = 0, host = LOOPBACK, clientFolder } = options;
  const servers: Server[] = [];
  const start = async (kind: PlatformKind, distance: number) => {
    const own = await (distance ? listenNear(port && port + distance, host) : listen(port, host));
    const foreign = await listenNear(port && port + distance + FOREIGN_PORT_DISTANCE, host);
    servers.push(own, foreign);
    return openPlatform(kind, own, foreign, clientFolder);
  };
  const everything = await start('everything', 0);
  const [maintenance, blocked, spaces, classic] = await Promise.all([
    start('maintenance', 1),
    start('blocked', 2),
    start('spaces', 3),
    start('classic', 4),
  ]);
  return {
    ...everything,
    platforms: { everything, maintenance, blocked, spaces, classic },
    async close() {
      const closed = servers.map((server) => new Promise((done) => server.close(done)));
      for (const server of servers) server.closeAllConnections();
      await Promise.all(closed);
    },
  };
};
