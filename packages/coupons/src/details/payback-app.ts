import { useCountryConfig } from '@qv/core';
import { Linking } from 'react-native';
import { logger } from '../logging/logger';

/** Empty until the host has answered, and where the country has no such app. */
export const usePaybackOpenAppUrl = () => useCountryConfig().paybackAppLink ?? '';

/** The phone decides what the link opens; a refusal is only logged. */
export async function openPaybackApp(url: string, subsystem: string) {
  try {
    await Linking.openURL(url);
  } catch (error) {
    logger.error('Failed to open Payback app', subsystem, { error, url });
  }
}
