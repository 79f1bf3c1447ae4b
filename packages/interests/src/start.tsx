import {
  ConnectionChecker,
  once,
  registerComponent,
  Screen,
  serviceAddresses,
  subscribeDeviceOwner,
  UrlProvider,
} from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { Dashboard } from './card/dashboard';
import { clearStorage } from './card/device-flags';
import { getInterests } from './card/eligibility';
import { InterestsPage } from './screen/interests-page';
import { INTERESTS_URL_KEY } from './service/url-key';
import { initInterests18n } from './texts/translations';

const INTERESTS_IDENTIFIER = 'QVAppInterestsComponent';

/** Texts, addresses and the clean-up at logout. */
export const startInterests = once(() => {
  // A start without a mark may follow an update: who has answered then must not be asked again.
  subscribeDeviceOwner(change => {
    if (change === 'logout' || change === 'newcomer') clearStorage();
  });
  UrlProvider.registerUrl(INTERESTS_URL_KEY, serviceAddresses[INTERESTS_URL_KEY]);
  initInterests18n();
});

const registerInterestsScreenComponent = () =>
  registerComponent('InterestsScreen', () => (
    <ConnectionChecker>
      <Screen>
        <InterestsPage />
      </Screen>
    </ConnectionChecker>
  ));

/** The card of the start page and "InterestsScreen". */
export const initializeInterestsModule = once(() => {
  registerComposingModule({
    id: INTERESTS_IDENTIFIER,
    renderComponent: module => Dashboard(module),
    fetcher: (query, customer) => getInterests(query, customer),
  });
  registerInterestsScreenComponent();
});
