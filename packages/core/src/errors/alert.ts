/*
 * Builds a system dialog with a submit button and, if the caller handles cancelling, a cancel
 * button before it.
 */
import { Alert, type AlertButton } from 'react-native';
import { getCommonText } from '../texts/common';

export interface AlertOptions {
  title: string;
  message: string;
  onSubmit: () => void;
  onCancel?: () => void;
  onDismiss?: () => void;
}

/** Asks the customer to confirm something, in the system's own dialog. */
export function alert({ title, message, onSubmit, onCancel, onDismiss }: AlertOptions) {
  const submit: AlertButton = { text: getCommonText('alert.submit'), onPress: onSubmit };
  const cancel: AlertButton[] = onCancel
    ? [{ text: getCommonText('alert.cancel'), style: 'cancel', onPress: onCancel }]
    : [];
  // Without `onCancel` the dialog can't be cancelled. On Android, closing it by a tap outside
  // calls `onDismiss`, not `onCancel`.
  Alert.alert(title, message, [...cancel, submit], { cancelable: Boolean(onCancel), onDismiss });
}
