/** The status of a failed call, or the host's own code for one that never reached the service. What was thrown anew tells its cause's. */
export function getFailureCode(failure: unknown): string | undefined {
  const { code, cause } = (failure ?? {}) as { code?: string | number; cause?: unknown };
  return code?.toString() ?? (cause ? getFailureCode(cause) : undefined);
}

/** The service answered with a status outside 200 to 299. */
export class HttpError extends Error {
  readonly name: string = 'HttpError';
  readonly statusCode: number;
  /** The status as text, as a refusal of the host carries it: `getFailureCode` reads both. */
  readonly code: string;
  /** The answer's body, if it is JSON. */
  readonly data: unknown;

  constructor(statusCode: number, data?: unknown) {
    super(`The service answered ${statusCode}`);
    this.statusCode = statusCode;
    this.code = String(statusCode);
    this.data = data;
  }
}

/** The call did not get through, or the host refused it, which it may also do for an error status. */
export class NetworkError extends Error {
  readonly name: string = 'NetworkError';
  /** The refusal's code, such as "404". */
  readonly code: string | undefined;
  /** The body of the service's reply, if the refusal carried one. */
  readonly data: unknown;
  /** What the host failed with, untouched. */
  readonly cause: unknown;

  constructor(cause?: unknown) {
    super();
    this.code = getFailureCode(cause);
    this.data = (cause as { data?: unknown } | null | undefined)?.data;
    this.cause = cause;
  }
}

/** The phone has no network: nothing was sent. */
export class NoNetworkAvailableError extends NetworkError {
  readonly name: string = 'NoNetworkAvailableError';
}

/** The host's code for a call that left the phone and reached nobody. */
const NOT_REACHED = '904';

/** Whether a call failed for want of a network, or with one that lets nothing through. */
export const isConnectionFailure = (failure: unknown) =>
  failure instanceof NoNetworkAvailableError || getFailureCode(failure) === NOT_REACHED;

/** Whether a service refuses what it is asked: asked once more, it would refuse the same again. */
export const isRefusalForGood = (code = '') => /^4(?!01|08|29)\d\d$/.test(code);

/** Whether a call was sent and no service has answered: what it was to change may have changed all the same. */
export const isAnswerLost = (failure: unknown) =>
  !(failure instanceof NoNetworkAvailableError) && !/^[1-5]\d\d$/.test(getFailureCode(failure) ?? '');
