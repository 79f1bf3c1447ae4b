/*
 * Turns the two buttons of a native alert into a promise that a caller can await. Declining
 * rejects it, so a caller has to catch that as well as real failures.
 */
import { Alert, type AlertButton } from 'react-native';

interface Confirmation {
  title: string;
  message?: string;
  acceptButton: Omit<AlertButton, 'onPress'>;
  rejectButton: Omit<AlertButton, 'onPress'>;
}

/** Completes when the customer accepts, and fails when they decline. */
export const displayConfirmation = ({ title, message, acceptButton, rejectButton }: Confirmation) =>
  new Promise<void>((resolve, reject) => {
    Alert.alert(title, message, [
      { ...acceptButton, onPress: () => resolve() },
      { ...rejectButton, onPress: () => reject(new Error('The customer declined')) },
    ]);
  });
