/*
 * Shows a failed search as an error hint whose cause is derived from the error's status.
 */
import { Error as AppError, createErrorHintView, statusCodeToErrorCause } from '@qv/core';
import type { SearchLoadError } from './search-result';

export const SearchErrorHint = ({ error, onPress }: { error: SearchLoadError; onPress?: () => void }) =>
  createErrorHintView(new AppError('81', statusCodeToErrorCause(error.status)), onPress);
