/*
 * Decides which modules the start page shows in each country and in what order. Entries are
 * described once in sharedEntries, the orders name them by key, and START_PAGE_CONFIGS joins the
 * two when the module loads. The products teaser is made per country instead, because its query
 * holds the country code. A country without an order has no config.
 */
import type { ErrorContext } from '@qv/core';
import { CONTENT_IDENTIFIERS, type ComposingModuleConfig } from '@qv/integration';

export interface StartPageEntry extends ComposingModuleConfig {
  /** Where the entry stands; without tags it is a row of the page itself. */
  tags?: readonly ('headerComponents' | 'footerComponents')[];
  /**
   * Spread over the module name in ModuleWrapperComponent, so a module key given here would
   * replace it.
   */
  errorContext?: ErrorContext;
}

/**
 * The number completes a key of CONTENT_IDENTIFIERS: 02 looks up campaign02. The narrow type lets
 * the compiler check that the key exists.
 */
const campaign = (number: '00' | '01' | '02' | '03') => ({
  type: 'StartPageContentContainer',
  query: { identifier: CONTENT_IDENTIFIERS[`campaign${number}`] },
});
const messages = (data: { messageType: string; headline?: string }) => ({ type: 'MessagingContainer', data });

/**
 * Checked with satisfies rather than annotated, so the exact keys survive and EntryName can be
 * derived from them. With an annotation, a misspelt name in an order would compile.
 */
const sharedEntries = {
  search: { type: 'NavigateToSearchFakeInput', tags: ['headerComponents'] },
  welcome: { type: 'QVAppWelcome' },
  orders: { type: 'QVAppOrderHistoryComponent' },
  cart: { type: 'QVCartStore' },
  buyAgain: {
    type: 'PredictiveShoppingTeaserWrapper',
    query: { filterCartProducts: true, filterDeletedProducts: true, fetchProductsSize: 15 },
  },
  orderMessages: messages({ messageType: 'TRANSACTIONAL' }),
  interests: { type: 'QVAppInterestsComponent' },
  advertisements: messages({ messageType: 'ADVERTISEMENT' }),
  campaign0: campaign('00'),
  campaign1: campaign('01'),
  coupons: { type: 'CouponSlider' },
  programmeMessages: messages({ headline: 'startpage.programMessaging.headline', messageType: 'PROGRAM' }),
  campaign2: campaign('02'),
  newProducts: {
    type: 'QVAppRecoSlider',
    query: { businessType: 'Neuheiten', mix: 'lowest_category', personalizationCategoryLevel: 'lowest_category' },
  },
  campaign3: { ...campaign('03'), tags: ['footerComponents'] },
  footnotes: { type: 'Footnotes', tags: ['footerComponents'] },
  priceLegend: { type: 'QVAppPriceLegend', tags: ['footerComponents'] },
} satisfies Record<string, StartPageEntry>;

/**
 * myProducts is added by hand as it has no shared entry.
 */
type EntryName = keyof typeof sharedEntries | 'myProducts';

const usualOrder: EntryName[] = [
  'search',
  'welcome',
  'orders',
  'cart',
  'buyAgain',
  'orderMessages',
  'advertisements',
  'campaign0',
  'myProducts',
  'campaign1',
  'coupons',
  'programmeMessages',
  'campaign2',
  'newProducts',
  'campaign3',
  'footnotes',
  'priceLegend',
];

/**
 * DE alone shows interests, and puts myProducts after the programme messages. AT moves cart and
 * buyAgain below the first campaign. The eleven others share the usualOrder array itself, so a
 * change there reaches them together.
 */
const orders: Record<string, EntryName[]> = {
  DE: [
    'search',
    'welcome',
    'orders',
    'cart',
    'buyAgain',
    'orderMessages',
    'interests',
    'advertisements',
    'campaign0',
    'campaign1',
    'coupons',
    'programmeMessages',
    'myProducts',
    'campaign2',
    'newProducts',
    'campaign3',
    'footnotes',
    'priceLegend',
  ],
  AT: [
    'search',
    'welcome',
    'orders',
    'orderMessages',
    'advertisements',
    'campaign0',
    'cart',
    'buyAgain',
    'myProducts',
    'campaign1',
    'coupons',
    'programmeMessages',
    'campaign2',
    'newProducts',
    'campaign3',
    'footnotes',
    'priceLegend',
  ],
  ...Object.fromEntries(
    ['BG', 'BA', 'CZ', 'HR', 'HU', 'IT', 'PL', 'SK', 'SI', 'RS', 'RO'].map(country => [country, usualOrder]),
  ),
};

/** What the start page of each country is made of, from top to bottom. */
export const START_PAGE_CONFIGS: Partial<Record<string, readonly StartPageEntry[]>> = Object.fromEntries(
  Object.entries(orders).map(([country, order]) => {
    // For AT the query becomes localeCountry at.
    const myProducts = { type: 'MyProductsTeaser', query: { localeCountry: country.toLowerCase() } };
    // Shared entries are put in by reference, so the countries hold the same objects and changing
    // one at run time would show in the others.
    return [country, order.map(name => (name === 'myProducts' ? myProducts : sharedEntries[name]))];
  }),
);
