/** What went wrong, as the second half of an error code. */
export const ErrorCause = Object.freeze({
  noNetwork: '00',
  timeoutOrFailedLogin: '01',
  invalidData: '02',
  clientError: '40',
  unauthorized: '41',
  forbidden: '43',
  /** The request did not reach the service. */
  clientDNSError: '49',
  serverError: '50',
  unknown: '88',
} as const);
export type ErrorCause = (typeof ErrorCause)[keyof typeof ErrorCause];

const exactCauses: Record<number, ErrorCause> = {
  401: ErrorCause.unauthorized,
  403: ErrorCause.forbidden,
  904: ErrorCause.clientDNSError,
};

export function statusCodeToErrorCause(status: unknown): ErrorCause {
  const code = Number.parseInt(String(status), 10);
  const exact = exactCauses[code];
  if (exact) return exact;
  if (code === 400 || (code >= 404 && code <= 499)) return ErrorCause.clientError;
  if (code >= 500 && code <= 599) return ErrorCause.serverError;
  return ErrorCause.unknown;
}
