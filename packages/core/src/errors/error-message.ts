import { hostModules } from '../host/modules';
import { getCommonText } from '../texts/common';
import type { AppError } from './error';

/** The look of a short message. */
export const TemporaryOverlayStyle = Object.freeze({
  Failure: 'Failure',
  Success: 'Success',
  Default: 'Default',
} as const);
export type TemporaryOverlayStyle = (typeof TemporaryOverlayStyle)[keyof typeof TemporaryOverlayStyle];

/** Messages that the host shows over the screen. It can't take absent texts, so each has something in its place. */
export const ErrorMessage = {
  /** A dialog; `type` is "TYPE_ERROR" or "TYPE_INFO". */
  display(
    moduleName = 'moduleName',
    title: string | null = 'title',
    message = 'message',
    actionTitle = 'actionTitle',
    type = 'type',
  ) {
    hostModules.ErrorMessage?.display(moduleName, title, message, actionTitle, type);
  },

  displayTemporary(
    moduleName = 'moduleName',
    message = 'message',
    style: TemporaryOverlayStyle = TemporaryOverlayStyle.Default,
  ) {
    hostModules.ErrorMessage?.displayTemporary(moduleName, message, style);
  },

  displayOfflineMessage(moduleName: string) {
    hostModules.ErrorMessage?.displayOfflineMessage(moduleName);
  },

  displayError(moduleName: string, error: AppError) {
    hostModules.EventTracker?.trackAlertView(error.group, error.cause);
    ErrorMessage.display(
      moduleName,
      getCommonText('error.alert.title'),
      error.localizedMessage(),
      getCommonText('error.alert.buttonTitle'),
      'TYPE_ERROR',
    );
  },
};
