/*
 * Builds the text for sharing saved products: a title, the product lines and a footer with a link,
 * parted by blank lines. The hook binds the link of the current locale and country, so that its
 * callers pass only the products.
 */
import { useCountryConfig } from '@qv/core';
import type { ShareableProduct } from '@qv/integration';
import { useTenantContext } from '../screen/contexts';
import { pageText } from '../texts/translations';

/** The text "shoppinglist.shared.tooBig" names this number in every language. */
export const MAX_NUMBER_OF_ENTRIES = 40;

/** The shop's page about the app. */
export function getFAQLink(locale: string, shopUrl?: string) {
  if (!shopUrl) return '';
  return `${shopUrl}/${locale === 'de-DE' ? 'meinqv-app' : 'app'}?wt_mc=ml-share`;
}

/**
 * The search for the brand minds upper and lower case: "ABC" with the title "Abc Soap" gives "•
 * ABC Abc Soap".
 */
const toLine = ({ title, brandName }: ShareableProduct) =>
  brandName && !title.includes(brandName) ? `• ${brandName} ${title}` : `• ${title}`;

/**
 * With 41 products there are 40 lines and the note; with exactly 40 the note is left out.
 */
export const generateShareMessage = (products: readonly ShareableProduct[], link: string) =>
  [
    `${pageText('shoppinglist.shared.title')}:`,
    products.slice(0, MAX_NUMBER_OF_ENTRIES).map(toLine).join('\n'),
    ...(products.length > MAX_NUMBER_OF_ENTRIES ? [pageText('shoppinglist.shared.tooBig')] : []),
    `${pageText('shoppinglist.shared.footer')} ${link}`,
  ].join('\n\n');

const useShopUrl = () => useCountryConfig().shopUrl;

export function useGenerateShareMessage() {
  const link = getFAQLink(useTenantContext().locale, useShopUrl());
  return (products: readonly ShareableProduct[]) => generateShareMessage(products, link);
}
