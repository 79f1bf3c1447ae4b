import { once, serviceAddresses, UrlProvider } from '@qv/core';
import { createCachingFetcher, registerComposingModule, registerLinkProvider } from '@qv/integration';
import { MessagingContainerRenderer } from './cards/messaging-container';
import { messageLinkProviders } from './links';
import { MessagingFetcherService } from './service/load-messages';

/** The messages of the start page, and the places in the app that they lead to. */
export const initializeStartPageMessageModule = once(() => {
  UrlProvider.registerUrl('messenger-service', serviceAddresses['messenger-service']);
  for (const provider of messageLinkProviders) registerLinkProvider(provider);
  registerComposingModule({
    id: 'MessagingContainer',
    renderComponent: module => MessagingContainerRenderer(module),
    // A start page has an entry for each message type: together they ask once.
    fetcher: createCachingFetcher((query, customer) => MessagingFetcherService(query, customer)),
  });
});
