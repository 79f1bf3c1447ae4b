/*
 * Pins the order of modules on the start page for each kind of country. Entries are flattened to
 * short strings, so a failure shows which row moved or changed its settings. PL stands for the
 * countries that share the usual order.
 */
import { START_PAGE_CONFIGS, type StartPageEntry } from './module-lists';

/**
 * Joins the type with the values of query, then data, in the order their keys are written. The
 * programme messages thus read headline before PROGRAM, and swapping those keys in module-lists.ts
 * would fail the test.
 */
const name = ({ type, query, data }: StartPageEntry) => [type, ...Object.values({ ...query, ...data })].join(' ');
/**
 * Tagged entries, such as the search field and the footnotes, are left out. An unlisted country
 * gives undefined, as MK expects.
 */
const bodyOf = (country: string) => START_PAGE_CONFIGS[country]?.filter(entry => !entry.tags).map(name);

const buyAgain = 'PredictiveShoppingTeaserWrapper true true 15';
const offers = ['CouponSlider', 'MessagingContainer startpage.programMessaging.headline PROGRAM'];
const end = [
  'StartPageContentContainer v3_5_0_campaign_02',
  'QVAppRecoSlider Neuheiten lowest_category lowest_category',
];

test.each([
  [
    'DE',
    [
      'QVAppWelcome',
      'QVAppOrderHistoryComponent',
      'QVCartStore',
      buyAgain,
      'MessagingContainer TRANSACTIONAL',
      'QVAppInterestsComponent',
      'MessagingContainer ADVERTISEMENT',
      'StartPageContentContainer campaign_0',
      'StartPageContentContainer v3_5_0_campaign_01',
      ...offers,
      'MyProductsTeaser de',
      ...end,
    ],
  ],
  [
    'AT',
    [
      'QVAppWelcome',
      'QVAppOrderHistoryComponent',
      'MessagingContainer TRANSACTIONAL',
      'MessagingContainer ADVERTISEMENT',
      'StartPageContentContainer campaign_0',
      'QVCartStore',
      buyAgain,
      'MyProductsTeaser at',
      'StartPageContentContainer v3_5_0_campaign_01',
      ...offers,
      ...end,
    ],
  ],
  [
    'PL',
    [
      'QVAppWelcome',
      'QVAppOrderHistoryComponent',
      'QVCartStore',
      buyAgain,
      'MessagingContainer TRANSACTIONAL',
      'MessagingContainer ADVERTISEMENT',
      'StartPageContentContainer campaign_0',
      'MyProductsTeaser pl',
      'StartPageContentContainer v3_5_0_campaign_01',
      ...offers,
      ...end,
    ],
  ],
  ['MK', undefined],
])('%s has its own order', (country, body) => expect(bodyOf(country)).toEqual(body));
