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
  headers: IncomingHttpHeaders;
  /** The JSON body, or nothing. */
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

export interface Route {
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

const route = (method: Method, path: string, needsToken: boolean, handle: Route['handle']): Route => ({
  method,
  path,
  pattern: toPattern(path),
  needsToken,
  handle,
});

type Add<Extra> = <Body = unknown>(path: string, handle: (call: Call<Body> & Extra) => Answer) => Route;

const createVerbs = <Extra>(needsToken: boolean): Record<'get' | 'post' | 'put' | 'patch' | 'delete', Add<Extra>> => {
  const verb =
    (method: Method): Add<Extra> =>
    (path, handle) =>
      // The body's type is the route's own promise about its callers.
      route(method, path, needsToken, handle as unknown as Route['handle']);
  return { get: verb('GET'), post: verb('POST'), put: verb('PUT'), patch: verb('PATCH'), delete: verb('DELETE') };
};

/** Routes that need a valid access token. */
export const signedIn = createVerbs<Pick<SignedInCall, 'person'>>(true);

/** Routes open to everybody. */
export const anyone = createVerbs<unknown>(false);

export interface Match {
  route: Route;
  params: Record<string, string>;
}

export const findRoute = (routes: readonly Route[], method: string | undefined, path: string): Match | undefined => {
  for (const candidate of routes) {
    const match = candidate.method === method ? candidate.pattern.exec(path) : null;
    if (match) {
      const params = Object.entries(match.groups ?? {}).map(([name, value]) => [name, decodeURIComponent(value)]);
      return { route: candidate, params: Object.fromEntries(params) };
    }
  }
  return undefined;
};
