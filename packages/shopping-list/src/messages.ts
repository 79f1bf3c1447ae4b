/*
 * Shows short-lived messages under one module name, styled as a success or a failure.
 */
import { ErrorMessage, TemporaryOverlayStyle } from '@qv/core';

const MODULE_NAME = 'shopping-list';

export const showSuccess = (text: string) =>
  ErrorMessage.displayTemporary(MODULE_NAME, text, TemporaryOverlayStyle.Success);

export const showFailure = (text: string) =>
  ErrorMessage.displayTemporary(MODULE_NAME, text, TemporaryOverlayStyle.Failure);
