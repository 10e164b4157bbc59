/** What a caller learns of a failed task. `code` is the HTTP status, -2 without a connection, 0 for a refusal inside an answer, else -1. */
export interface TaskFailure {
  code: number;
  errorCaught: unknown;
  message?: string;
}

export interface ActionCallbacks<Result = void> {
  onSuccess?: (result: Result) => void;
  /**
   * Not for what the client tells by itself: maintenance and an ended session. A signed-in learner's lost connection comes here
   * when its notice is gone, unless she has gone offline.
   */
  onError?: (failure: TaskFailure) => void;
  /** In place of `onError`: the connection that this request had lost is back, and it was neither replaced nor given up meanwhile. */
  onReconnect?: () => void;
  /** For the screens before the sign-in; after it, the notice of maintenance opens by itself. */
  onMaintenance?: () => void;
  /** How far a form's upload is, from 0 to 1. */
  onProgress?: (fraction: number) => void;
}

export type LoadStatus = 'loading' | 'ready' | 'failed';

/** Of a screen that can't do without what it loads: an alert tells of a refusal, and leaves. */
export type PageStatus = LoadStatus | 'refused';
