/*
 * Wires the search screen into the app: texts first, then the two screens, the address of the
 * guided search, the two modules for composed pages, the loader of suggestions, and tracking.
 * Nothing happens on import; the registrations take place when initSearch is called, and once
 * keeps a repeated call from registering them again. Most of them hand over functions that do
 * their work only when a screen or module is shown.
 */
import { once, registerComponent, serviceAddresses, subscribeGlobalConfig, UrlProvider } from '@qv/core';
import { registerComposingModule } from '@qv/integration';
import { loadGuidedSearchData } from '../guided-search/load-guided-search';
import { SearchBanner } from '../guided-search/search-banner';
import { initializeSearchHistoryStore } from '../history/history-store';
import { NavigateToSearchFakeInput } from '../search-field/navigate-to-search-fake-input';
import { initializeSearchTexts } from '../texts/screen/translations';
import { initAlgoliaTracking } from '../tracking/suggestion-tracking';
import { registerLoadGuidedSearchData } from './registries';
import { SearchResultLauncher } from './search-result-launcher';
import { SearchLauncher } from './search-screen';

/** The search screen with its suggestions and history, and the screen that shows the results. */
export const initSearch = once(() => {
  initializeSearchTexts();
  registerComponent('ProductSearchLauncher', props => <SearchLauncher {...props} />);
  registerComponent('ProductSearchResultLauncher', props => <SearchResultLauncher {...props} />);
  UrlProvider.registerUrl('guided-search', serviceAddresses['guided-search']);
  registerComposingModule({ id: 'NavigateToSearchFakeInput', renderComponent: () => NavigateToSearchFakeInput() });
  registerComposingModule({ id: 'QVSearchBanner', renderComponent: props => SearchBanner(props) });
  registerLoadGuidedSearchData(request => loadGuidedSearchData(request));
  initAlgoliaTracking();
  // The history depends on the country, so its store is set up with the localeCountry of the
  // config that the subscription delivers, not with a value read at start.
  subscribeGlobalConfig(({ localeCountry }) => initializeSearchHistoryStore(localeCountry));
});
