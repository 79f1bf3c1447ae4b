import { createRepeatCheck, isWebAddress, RaZavoDuridid } from '@qv/core';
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

const isRepeat = createRepeatCheck(300);

function open(address: string, withLogin: boolean) {
  if (!isRepeat(`${withLogin} ${address}`)) RaZavoDuridid.openMobileAppWebView(address, withLogin);
}

function doNavigateToOpenMobileAppWebView(_link: string, [, address = '']: RegExpMatchArray) {
  open(address, false);
}

function doNavigateToOpenMobileAppWebViewAuthenticated(_link: string, [, address = '']: RegExpMatchArray) {
  if (isWebAddress(address)) open(address, true);
}
