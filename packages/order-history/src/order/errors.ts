export class OrderError extends Error {
  /** What the call failed with: its code tells whether asking again can help. */
  readonly cause: unknown;

  constructor(cause?: unknown) {
    super();
    this.cause = cause;
  }
}

/** The phone is offline, and holds no copy that could stand in. */
export class OrderNoNetworkError extends OrderError {
  readonly name: string = 'OrderNoNetworkError';
}

/** A request failed, or its answer could not be read. */
export class OrderNotAvailableError extends OrderError {
  readonly name: string = 'OrderNotAvailableError';
}

/** The service refuses to cancel the order. */
export class OrderCancellationError extends OrderError {
  readonly name: string = 'OrderCancellationError';
}
