/*
 * Lists the links that messages may carry, each as a pattern with the function that follows it.
 */
import { isWebAddress, Navigator, RaZavoDuridid } from '@qv/core';
import type { LinkProvider } from '@qv/integration';
import { Linking } from 'react-native';

const LUMENO_LINK_PATTERN = 'qvLink://lumeno';
const PAYBACK_LINK_PATTERN = 'qvLink://payback';
// From the start only: a web address that merely holds such a link must not open with the login.
const AUTHENTICATED_CONTENT_LINK_PATTERN = '^qvLink://loggedin/(.*)';
const APP_SETTINGS_LINK_PATTERN = 'qvLink://appSettings';

function navigateToAuthenticatedContentLink(_link: string, [, address = '']: RegExpMatchArray) {
  if (isWebAddress(address)) RaZavoDuridid.openAuthenticatedContentLink(address, '', () => {});
}

const navigateToLumeno = () => Navigator.navigateToLumeno();
const navigateToPayback = () => Navigator.navigateToPayback();

function navigateToAppSettings() {
  // Without the catch, a phone that cannot open its settings would leave an unhandled rejection.
  Linking.openSettings().catch(() => {});
}

export const messageLinkProviders: LinkProvider[] = [
  { pattern: LUMENO_LINK_PATTERN, followLink: navigateToLumeno },
  { pattern: PAYBACK_LINK_PATTERN, followLink: navigateToPayback },
  { pattern: AUTHENTICATED_CONTENT_LINK_PATTERN, followLink: navigateToAuthenticatedContentLink },
  { pattern: APP_SETTINGS_LINK_PATTERN, followLink: navigateToAppSettings },
];
