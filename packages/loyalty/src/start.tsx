/*
 * Prepares the module for the host: texts, service address, then the three screens under the names
 * by which they are opened. Wrapped in `once`, so repeated calls do not register anything twice.
 */
import { once, registerComponent, serviceAddresses, UrlProvider } from '@qv/core';
import { CardNumberHelpView } from './help/card-number-help-view';
import { PaybackPointsHelpView } from './help/payback-points-help-view';
import { PaybackScreen } from './screen/payback-screen';
import { GORSE_URL_KEY } from './service/url-key';
import { initializeLoyaltyTexts } from './texts/translations';

/** "PaybackScreen" and its help pages. */
export const initPaybackModule = once(() => {
  initializeLoyaltyTexts();
  // Has to happen before the first request, which looks the address up under the same key.
  UrlProvider.registerUrl(GORSE_URL_KEY, serviceAddresses[GORSE_URL_KEY]);
  // Only this screen takes the host's properties, such as login and customer; the help pages get
  // none.
  registerComponent('PaybackScreen', props => <PaybackScreen {...props} />);
  registerComponent('PaybackPointsHelpView', () => <PaybackPointsHelpView />);
  registerComponent('PaybackCardHelpView', () => <CardNumberHelpView />);
});
