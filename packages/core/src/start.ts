import { startGlobalConfig } from './config/global-config';
import { once } from './once';
import { startDeviceOwner } from './session/device-owner';
import { startSession } from './session/session';
import { startCommonTexts } from './texts/common';
import { startTranslations } from './texts/translations';
import { serviceAddresses } from './urls/service-addresses';
import { UrlProvider } from './urls/url-provider';

/** Must run before any feature starts: the texts' language has to change before the features hear of a new locale. */
export const startCore = once(() => {
  startTranslations();
  startGlobalConfig();
  startSession();
  startDeviceOwner();
  UrlProvider.registerUrl('product-rating', serviceAddresses['product-rating']);
  startCommonTexts();
});
