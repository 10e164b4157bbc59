import { setTimeout as wait } from 'node:timers/promises';

import { json, Refusal, type Reply } from './answers';
import type { Route } from './routing';

export interface Disturbance {
  /** Answer with this status, and with `body` when given. */
  status?: number;
  body?: object;
  /** Answer so much later. */
  delayMs?: number;
  /** Close the connection without an answer. */
  drop?: boolean;
  /** How many requests are disturbed; all when absent. */
  times?: number;
}

/** An endpoint as its route names it: "GET /learn/v1/courses/:id". */
export type Endpoint = `${Route['method']} /${string}`;

export class Disturbances {
  private readonly active = new Map<string, Disturbance[]>();

  constructor(private readonly routes: readonly Route[]) {}

  /** Disturbs an endpoint until the returned function is called. */
  add(endpoint: Endpoint, disturbance: Disturbance): () => void {
    if (!this.routes.some(({ method, path }) => `${method} ${path}` === endpoint))
      throw new Error(`No route is called "${endpoint}"`);
    const left = { ...disturbance };
    const remove = () =>
      this.active.set(
        endpoint,
        this.get(endpoint).filter((other) => other !== left),
      );
    this.active.set(endpoint, [...this.get(endpoint), left]);
    return remove;
  }

  /** Waits and drops the connection as asked; gives the answer to send in place of the route's own. */
  async apply({ method, path }: Route, dropConnection: () => void): Promise<Reply | undefined> {
    const disturbance = this.get(`${method} ${path}`).findLast(({ times = 1 }) => times > 0);
    if (!disturbance) return undefined;
    if (disturbance.times !== undefined) disturbance.times -= 1;
    if (disturbance.delayMs) await wait(disturbance.delayMs);
    const { drop, status = 200, body } = disturbance;
    if (drop) dropConnection();
    if (status === 200 && !body && !drop) return undefined;
    return json(body ?? new Refusal(status, 'This endpoint was told to fail').body, status);
  }

  private get(endpoint: string): Disturbance[] {
    return this.active.get(endpoint) ?? [];
  }
}
