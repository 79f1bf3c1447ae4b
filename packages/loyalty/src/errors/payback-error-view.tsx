/*
 * Shows a failed load with a way to retry: a missing network gets the connection hint, any other
 * cause an app error built from group and cause.
 */
import {
  Error as AppError,
  createErrorHintView,
  createNoConnectionHintView,
  ErrorCause,
  type ErrorGroup,
} from '@qv/core';

interface ErrorViewProps {
  errorCode: ErrorGroup;
  errorCause: string;
  reload: () => void;
}

export const ErrorHintScreen = ({ errorCode, errorCause, reload }: ErrorViewProps) =>
  createErrorHintView(new AppError(errorCode, errorCause), reload);

export const PaybackErrorView = (props: ErrorViewProps) =>
  props.errorCause === ErrorCause.noNetwork ? createNoConnectionHintView(props.reload) : <ErrorHintScreen {...props} />;
