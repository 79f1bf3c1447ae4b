/*
 * Builds an address of the message service with the country in lower case: "messages" for RS ends
 * in "/public/rs/messages".
 */
import { getGlobalConfig, UrlProvider } from '@qv/core';

export const getMessengerAddress = (path: string) =>
  `${UrlProvider.readUrl('messenger-service')}/public/${getGlobalConfig().localeCountry.toLowerCase()}/${path}`;
