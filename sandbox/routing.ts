import type { IncomingHttpHeaders } from 'node:http';

import type { Person } from './account/data';
import type { Platform, ReadData } from './data';
import type { Space } from './site/data';

export type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

/** A request as a route's handler sees it. */
export interface Call<Body = unknown> {
  /** Values of the path's `:name` segments, decoded. */
  params: Record<string, string>;
  query: URLSearchParams;
  /** The whole address that was asked for. */
  url: URL;
  headers: IncomingHttpHeaders;
  /** The JSON body, or the fields of a form, of which a repeated one is a list; else empty. */
  body: Body;
  /** The body as it came, for uploads. */
  bytes: Uint8Array;
  platform: Platform;
  /** The part of a divided platform that the request's path names. */
  space: Space | undefined;
  data: ReadData;
  /** Whose access token came along, if any did. */
  person: Person | undefined;
  accessToken: string;
}

export interface SignedInCall<Body = unknown> extends Call<Body> {
  person: Person;
}

/** A record or list is sent as JSON; a `Reply` as it says; nothing as an empty body. */
export type Answer = object | void | Promise<object | void>;

export type Origin = 'platform' | 'foreign';

export interface Route {
  origin: Origin;
  method: Method;
  path: string;
  pattern: RegExp;
  needsToken: boolean;
  handle: (call: SignedInCall) => Answer;
}

/** "/learn/v1/courses/:id" matches one segment for `:id`, "/files/*" everything below. */
const toPattern = (path: string): RegExp => {
  const source = path
    .replace(/[.+?^${}()|[\]\\]/g, String.raw`\$&`)
    .replace(/:(\w+)/g, '(?<$1>[^/]+)')
    .replace('*', '(?<rest>.*)');
  return new RegExp(`^${source}$`);
};

type Add<Extra> = <Body = unknown>(path: string, handle: (call: Call<Body> & Extra) => Answer) => Route;

type Verbs<Extra> = Record<'get' | 'post' | 'put' | 'patch' | 'delete', Add<Extra>>;

const createVerbs = <Extra>(origin: Origin, needsToken: boolean): Verbs<Extra> => {
  const verb =
    (method: Method): Add<Extra> =>
    (path, handle) => ({
      origin,
      method,
      path,
      pattern: toPattern(path),
      needsToken,
      // The body's type is the route's own promise about its callers.
      handle: handle as unknown as Route['handle'],
    });
  return { get: verb('GET'), post: verb('POST'), put: verb('PUT'), patch: verb('PATCH'), delete: verb('DELETE') };
};

/** Routes that need a valid access token. */
export const signedIn = createVerbs<Pick<SignedInCall, 'person'>>('platform', true);

/** Routes open to everybody. */
export const anyone = createVerbs<unknown>('platform', false);

/** Routes at `platform.foreignAddress`: content servers, storage, tools and video services. */
export const foreign = createVerbs<unknown>('foreign', false);

/** An endpoint as its route names it: "GET /learn/v1/courses/:id". */
export type Endpoint = `${Method} /${string}`;

export const toEndpoint = ({ method, path }: Route): string => `${method} ${path}`;

/** One letter for each segment, so that a fixed word sorts before a name, and a name before "*". */
const toLooseness = ({ path }: Route): string =>
  path
    .split('/')
    .map((segment) => (segment.includes('*') ? 'd' : /^:\w+$/.test(segment) ? 'c' : segment.includes(':') ? 'b' : 'a'))
    .join('');

/** Joins the features' routes. Their order does not matter: "/user/session" is tried before "/user/:id". */
export const joinRoutes = (routes: readonly Route[]): readonly Route[] => {
  const shapes = new Set<string>();
  for (const route of routes) {
    const shape = toEndpoint(route).replace(/:\w+/g, ':');
    if (shapes.has(shape)) throw new Error(`Two routes answer ${toEndpoint(route)}`);
    shapes.add(shape);
  }
  return routes.toSorted((a, b) => toLooseness(a).localeCompare(toLooseness(b)));
};

export interface Match {
  route: Route;
  params: Record<string, string>;
}

export const findRoute = (
  routes: readonly Route[],
  origin: Origin,
  method: string | undefined,
  path: string,
): Match | undefined => {
  for (const route of routes) {
    const match = route.origin === origin && route.method === method ? route.pattern.exec(path) : null;
    if (match) {
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
      return { route, params: Object.fromEntries(params) };
    }
  }
  return undefined;
};
