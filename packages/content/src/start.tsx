/*
 * Makes the content package known to the app: screens, texts, addresses, modules and link
 * providers. The tests call initContent after startCore and before they show a screen.
 */
import { once, registerRoot } from '@qv/core';
import { registerLinkProvider } from '@qv/integration';
import { ContentConfig } from './configuration/content-config';
import { contentLinkProviders } from './links/link-providers';
import { registerContentModules } from './modules';
import { StandaloneContentContainer } from './page/standalone-content-container';
import { registerContentUrls } from './service/addresses';
import { initializeContentTexts } from './texts/translations';

/** Editorial pages and modules, and their links. */
export const initContent = once(() => {
  registerRoot('ContentConfig', () => <ContentConfig />);
  // What the screen is opened with, such as contentID, goes on to the container as props.
  registerRoot('ContentContainer', screen => <StandaloneContentContainer {...screen} />);
  initializeContentTexts();
  registerContentUrls();
  registerContentModules();
  // Providers are registered in the order of their list.
  for (const provider of contentLinkProviders) registerLinkProvider(provider);
});
