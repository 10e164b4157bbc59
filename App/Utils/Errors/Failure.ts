/** What a caller learns of a failed task. `code` is the HTTP status, -2 without a connection, -1 otherwise. */
export interface TaskFailure {
  code: number;
  errorCaught: unknown;
  message?: string;
}

export interface ActionCallbacks<Result = void> {
  onSuccess?: (result: Result) => void;
  onError?: (failure: TaskFailure) => void;
}
