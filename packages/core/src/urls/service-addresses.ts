import type { GlobalConfig } from '../config/global-config';
import type { UrlMapping } from './url-provider';

const service = (path: string): UrlMapping => ({
  prodUrl: `https://services.qv.example/${path}`,
  nonProdUrl: `https://services.test.qv.example/${path}`,
});
const assets = (prodPath: string, nonProdPath = prodPath): UrlMapping => ({
  prodUrl: `https://assets.qv.example/${prodPath}`,
  nonProdUrl: `https://assets.test.qv.example/${nonProdPath}`,
});

// Each of these is known under two keys.
const customerAccount = service('api/customer');
const loyaltyCard = service('loyalty-card');
const productRecommendations = service('product-recommendations');
const productSearch = service('product-search');

/** Where each service lives: the one place to change when the shop moves. */
export const serviceAddresses = {
  'product-rating': assets(
    'bq/reviews/prod/index.html?stage=production&wt_mc=meinqvapp&src=qv-app',
    'bq/reviews/dev/index.html?stage=staging&wt_mc=meinqvapp&src=qv-app',
  ),
  'static-assets': assets('', ''),
  cart: service('cart'),
  product: service('products'),
  'product-search': productSearch,
  'guided-search': productSearch,
  'store-availability': service('store-availability'),
  'store-order-service': service('store-order'),
  storedata: service('stores'),
  storeorder: service('store-orders'),
  'vesk-customer': customerAccount,
  'vesk-customer-infos': customerAccount,
  'zrt-couponcenter': service('coupons'),
  nevo: service('marketing-triggers'),
  'predictive-shopping-service': service('predictive-shopping'),
  'my-products-api': service('my-products'),
  'product-based-recos': productRecommendations,
  'recos-as-a-service': service('recommendations'),
  cartRecosUrl: service('cart-recommendations'),
  shopping: service('shopping-list'),
  orderHistory: service('orders'),
  orderHistoryAlternatives: productRecommendations,
  purchaseHistoryBackend: service('purchases'),
  eBonBackend: service('receipts'),
  stars_bff: service('ratings'),
  gorse: loyaltyCard,
  'payback-bindings': loyaltyCard,
  'content-module-by-path': service('content'),
  'content-module-by-identifier': service('content'),
  'content-module-by-id': service('content'),
  'content-image-base-url': { prodUrl: 'https://images.qv.example', nonProdUrl: 'https://images.qv.example' },
  'review-apps': service('review-apps'),
  'messenger-service': service('messages'),
  'interests-praduo': service('interests'),
  'retail-media-service': service('retail-media'),
  'frontend-tracking-infra-service': service('tracking'),
  'search-analytics': { prodUrl: 'https://analytics.qv.example', nonProdUrl: 'https://analytics.test.qv.example' },
} satisfies Record<string, UrlMapping>;

/** Shared with the retail-media service, which tells the app's requests by it. Never log it. */
export const RETAIL_MEDIA_ORIGIN_KEY = 7_310_582_946;

type Shop = Pick<GlobalConfig, 'localeLanguage' | 'localeCountry'>;

/** The file with a country's delivery times, for the key "deliverytimes". */
export function getDeliveryTimesAddress({ localeLanguage, localeCountry }: Shop): UrlMapping {
  const folder = `deliverytimes/rootpage-qv-${localeLanguage}-${localeCountry.toLowerCase()}`;
  return assets(`${folder}/prod/timeBounds.json`, `${folder}/nonprod/timeBounds.json`);
}

const accountDomains: Record<string, string> = { sk: 'qv-shop', bg: 'qv-market', ba: 'qv-market', it: 'qv-market' };

/** The loyalty page of the customer's account in a country such as "DE", for the keys "account-payback-de" and so on. */
export function getLoyaltyAccountAddress(localeCountry: string): UrlMapping {
  const country = localeCountry.toLowerCase();
  const domain = `${accountDomains[country] ?? 'qv'}.${country}.example`;
  const page = 'payback?src=qv-app&wt_mc=meinqvapp.link.payback.laufend&appLogin=true';
  return { prodUrl: `https://account.${domain}/${page}`, nonProdUrl: `https://account-test.${domain}/${page}` };
}

/** The service that lists the environments of composed pages. It exists only outside production. */
export const COMPOSER_ENVIRONMENTS_URL = 'https://services.test.qv.example/composer-environments';

/** Where a customer of Klarna finds the payments that are due. */
export const KLARNA_TO_DO_URL = 'https://app.klarna.example/to-do';
