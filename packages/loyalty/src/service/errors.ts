import { ErrorCause, statusCodeToErrorCause } from '@qv/core';

export const NO_NETWORK_ERROR_CODE = '-1';
export const INTERNAL_SERVER_ERROR_HTTP_CODE = '500';
const NOT_FOUND_CODE = '404';
const INVALID_TOKEN_CODE = '424';

export const GORSE_BINDING_APP_ERROR_GROUP = '40';
export const GORSE_POINTS_APP_ERROR_GROUP = '41';

export const isGorseError = (value: unknown): value is { code: string } =>
  typeof (value as { code?: unknown } | null | undefined)?.code === 'string';

export const isNotFoundError = (value: unknown) => isGorseError(value) && value.code === NOT_FOUND_CODE;

/** The binding exists, but the programme's operator wants it confirmed again. */
export const isInvalidTokenError = (value: unknown) => isGorseError(value) && value.code === INVALID_TOKEN_CODE;

const getCode = (failure: unknown) => (isGorseError(failure) ? failure.code : INTERNAL_SERVER_ERROR_HTTP_CODE);

/** What every call of the loyalty service fails with. */
export class PaybackError extends Error {
  readonly code: string;

  constructor(failure?: unknown) {
    super();
    this.code = getCode(failure);
  }
}

export class NoNetworkError extends PaybackError {
  constructor() {
    super({ code: NO_NETWORK_ERROR_CODE });
  }
}

export const getAppErrorCause = (code: string): ErrorCause =>
  code === NO_NETWORK_ERROR_CODE ? ErrorCause.noNetwork : statusCodeToErrorCause(code);

/** The cause to show for whatever a call has failed with. */
export const getFailureCause = (failure: unknown) => getAppErrorCause(getCode(failure));
