/*
 * Shows the dialogs and overlays of the demo blocks. Each helper is a single call to
 * `ErrorMessage` under one module name, so callers supply only what varies.
 */
import { ErrorMessage, type TemporaryOverlayStyle } from '@qv/core';

const MODULE_NAME = 'MyModule';

export const showAlert = () =>
  ErrorMessage.display(
    MODULE_NAME,
    'This is an alert',
    'This is a random text presented by an alert.',
    'Press me!',
    'TYPE_INFO',
  );

/**
 * Takes `unknown` because a host answer and a prop of different shape both end here; as JSON, a
 * missing store still shows as `store: null`.
 */
export const showStore = (store: unknown) =>
  ErrorMessage.display(MODULE_NAME, 'SelectedStore', `store: ${JSON.stringify(store)}`, 'Okay', 'TYPE_INFO');

export const showLoginRequired = (message: string) =>
  ErrorMessage.display(MODULE_NAME, 'Login required', message, 'Okay', 'TYPE_ERROR');

export const showOverlay = (style: TemporaryOverlayStyle) =>
  ErrorMessage.displayTemporary(MODULE_NAME, 'This is a temporary overlay message', style);

export const showOfflineMessage = () => ErrorMessage.displayOfflineMessage(MODULE_NAME);
