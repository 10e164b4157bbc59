import type { Call } from './routing';
import type { Pace } from './transfer';

/** What is known of a request before its body is read. */
type RequestHead = Pick<Call, 'params' | 'query' | 'headers'>;

export interface Disturbance extends Pace {
  /** Answer with this status, and with `body` when given. A text is a page, such as a proxy's. */
  status?: number;
  body?: object | string;
  /** Answer so much later. */
  delayMs?: number;
  /** Answer only when this has settled: a test decides the order of answers without a clock. */
  until?: Promise<unknown>;
  /** Close the connection without an answer; the request has no effect. */
  drop?: boolean;
  /** Do what the request asks, then close the connection without an answer. With a `status`, a gateway gives that in its place. */
  dropAnswer?: boolean;
  /** Disturb only these requests, such as those for one file. */
  when?: (request: RequestHead) => boolean;
  /** How many requests are disturbed; all when absent. */
  times?: number;
}

export class Disturbances {
  private readonly active = new Map<string, Disturbance[]>();

  /** Disturbs an endpoint until the returned function is called. */
  add(endpoint: string, disturbance: Disturbance): () => void {
    const left = { ...disturbance };
    const remove = () =>
      this.active.set(
        endpoint,
        this.get(endpoint).filter((other) => other !== left),
      );
    this.active.set(endpoint, [...this.get(endpoint), left]);
    return remove;
  }

  /** The newest disturbance that is meant for this request, which uses up one of its times. */
  take(endpoint: string, request: RequestHead): Disturbance {
    const disturbance = this.get(endpoint).findLast(({ times = 1, when }) => times > 0 && (when?.(request) ?? true));
    if (disturbance?.times !== undefined) disturbance.times -= 1;
    return disturbance ?? {};
  }

  private get(endpoint: string): Disturbance[] {
    return this.active.get(endpoint) ?? [];
  }
}
