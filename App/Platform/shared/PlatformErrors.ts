/** This device or browser has no such facility, or the edition was built without its keys. */
export class FacilityUnavailableError extends Error {
  constructor(readonly facility: string) {
    super(`${facility} is not available on this device`);
    this.name = 'FacilityUnavailableError';
  }
}

/** The device refused to read or write, for example because it is full. What was stored before is still there. */
export class StorageError extends Error {
  constructor(
    operation: 'read' | 'write' | 'remove',
    entry: string,
    override readonly cause: unknown,
  ) {
    super(`Could not ${operation} "${entry}" on this device`);
    this.name = 'StorageError';
  }
}

/** The learner closed a system dialog, picker or sign-in window without an answer. */
export class CancelledByUserError extends Error {
  constructor(facility: string, message = `${facility} was cancelled`) {
    super(message);
    this.name = 'CancelledByUserError';
  }
}

/** A transfer got no answer, broke off or stalled. Its code is the one that the HTTP client gives such a failure. */
export class ConnectionError extends Error {
  readonly code = 'ERR_NETWORK';

  constructor(override readonly cause?: unknown) {
    super('The transfer broke off');
    this.name = 'ConnectionError';
  }
}
