import { getGlobalConfig, serviceAddresses, UrlProvider, useGlobalConfig } from '@qv/core';
import { useMemo } from 'react';

export const CONTENT_MODULE_BY_PATH_KEY = 'content-module-by-path';
const CONTENT_MODULE_BY_IDENTIFIER_KEY = 'content-module-by-identifier';
const CONTENT_MODULE_BY_ID_KEY = 'content-module-by-id';
const CONTENT_IMAGE_BASE_URL_KEY = 'content-image-base-url';

/** The image service chooses quality and format itself. */
export const getImageBaseUrlProd = () =>
  `${serviceAddresses[CONTENT_IMAGE_BASE_URL_KEY].prodUrl}/image/upload/q_auto,f_auto/content`;

/** Where the modules and the pictures below one root of the content service are, as the live app and its test content have them. */
export const contentAddresses = (gateway: string, imageBase: string, root = 'rootpage-qv-app') => ({
  [CONTENT_MODULE_BY_PATH_KEY]: `${gateway}/api/module/by-path/${root}`,
  [CONTENT_MODULE_BY_IDENTIFIER_KEY]: `${gateway}/api/module/by-identifier/${root}`,
  [CONTENT_IMAGE_BASE_URL_KEY]: `${imageBase}/${root}`,
});

/** Editors publish for everybody at once: test versions of the app read the live content, too. */
export function registerContentUrls() {
  const gateway = `${serviceAddresses[CONTENT_MODULE_BY_PATH_KEY].prodUrl}`;
  const addresses = {
    ...contentAddresses(gateway, getImageBaseUrlProd()),
    [CONTENT_MODULE_BY_ID_KEY]: `${gateway}/api/module/by-id`,
  };
  for (const [key, address] of Object.entries(addresses))
    UrlProvider.registerUrl(key, { prodUrl: address, nonProdUrl: address });
}

/** Such as "-de-at": every country and language has its own tree of pages. */
export function getLocaleSuffix() {
  const { localeLanguage, localeCountry } = getGlobalConfig();
  return `-${localeLanguage}-${localeCountry.toLowerCase()}`;
}

const isDotSegment = (segment: string) => /^(\.|%2e){1,2}$/i.test(segment);

/** Links come from outside: what they name may hold slashes and a query, but must not lead to another part of the service. */
function toAddressPart(target: string | number): string {
  const [address = ''] = String(target).split('#');
  const [path = '', ...query] = address.split('?');
  const segments = path.split('/').filter(segment => !isDotSegment(segment));
  // What is encoded already stays as it is.
  return encodeURI([segments.join('/'), ...query].join('?')).replace(/%25([\da-f]{2})/gi, '%$1');
}

export const getContentUrlByIdentifier = (identifier: string) =>
  `${UrlProvider.readUrl(CONTENT_MODULE_BY_IDENTIFIER_KEY)}${getLocaleSuffix()}/${toAddressPart(identifier)}`;

function withLeadingSlash(path: string) {
  if (path.includes('//')) console.error('Invalid identifier containing "//"');
  return path.startsWith('/') ? path : `/${path}`;
}

function getContentUrl(contentID?: string, relativePath?: string, numericId?: number | string) {
  if (contentID) return getContentUrlByIdentifier(contentID);
  if (relativePath)
    return `${UrlProvider.readUrl(CONTENT_MODULE_BY_PATH_KEY)}${getLocaleSuffix()}${toAddressPart(withLeadingSlash(relativePath))}`;
  if (numericId) return `${UrlProvider.readUrl(CONTENT_MODULE_BY_ID_KEY)}/${toAddressPart(numericId)}`;
  console.error('Error parsing launcher arguments: Neither relativePath nor contentID provided');
}

/** The address of a page, new for every locale. The first of its three names that is there counts. */
export function useGetContentUrl(
  contentID?: string,
  relativePath?: string,
  numericId?: number | string,
): string | undefined {
  const locale = useGlobalConfig()?.locale;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address holds the locale
  return useMemo(() => getContentUrl(contentID, relativePath, numericId), [contentID, relativePath, numericId, locale]);
}

/** The address of a picture in a module's data. */
export function useGetContentResourceUrl(url?: string): string | undefined {
  const locale = useGlobalConfig()?.locale;
  const base = UrlProvider.readUrl(CONTENT_IMAGE_BASE_URL_KEY);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the address holds the locale
  return useMemo(
    () => url && `${base}${getLocaleSuffix()}${withLeadingSlash(url.replace('/cms/servlet', ''))}`,
    [base, url, locale],
  );
}
