import { RaZavoDuridid } from '@qv/core';
import { registerLinkProvider } from './link-providers';

/** Links to web pages that the host shows inside the app, with or without the customer's login. */
export function registerMobileAppWebViewLinks() {
  registerLinkProvider({ pattern: 'qvLink://mobileAppWebView/(.*)', followLink: doNavigateToOpenMobileAppWebView });
  // From the start of the link: a web address that merely mentions such a link must not open a page with the login.
  registerLinkProvider({
    pattern: '^qvLink://mobileAppWebViewAuthenticated/(.*)',
    followLink: doNavigateToOpenMobileAppWebViewAuthenticated,
  });
}

function doNavigateToOpenMobileAppWebView(_link: string, [, address = '']: RegExpMatchArray) {
  RaZavoDuridid.openMobileAppWebView(address, false);
}

function doNavigateToOpenMobileAppWebViewAuthenticated(_link: string, [, address = '']: RegExpMatchArray) {
  RaZavoDuridid.openMobileAppWebView(address, true);
}
