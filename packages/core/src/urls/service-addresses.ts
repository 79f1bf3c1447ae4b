import type { UrlMapping } from './url-provider';

const service = (path: string): UrlMapping => ({
  prodUrl: `https://services.qv.example/${path}`,
  nonProdUrl: `https://services.test.qv.example/${path}`,
});
const assets = (prodPath: string, nonProdPath = prodPath): UrlMapping => ({
  prodUrl: `https://assets.qv.example/${prodPath}`,
  nonProdUrl: `https://assets.test.qv.example/${nonProdPath}`,
});

/** Where each service lives: the one place to change when the shop moves. */
export const serviceAddresses = {
  'product-rating': assets(
    'bq/reviews/prod/index.html?stage=production&wt_mc=meinqvapp&src=qv-app',
    'bq/reviews/dev/index.html?stage=staging&wt_mc=meinqvapp&src=qv-app',
  ),
  'static-assets': assets('', ''),
  cart: service('cart'),
  deliverytimes: service('deliverytimes'),
  product: service('products'),
  'product-search': service('product-search'),
  'guided-search': service('guided-search'),
  'store-availability': service('store-availability'),
  'store-order-service': service('store-order'),
  storedata: service('stores'),
  storeorder: service('store-orders'),
  'vesk-customer': service('customer'),
  'vesk-customer-infos': service('customer-infos'),
  'zrt-couponcenter': service('coupons'),
  nevo: service('marketing-triggers'),
  'predictive-shopping-service': service('predictive-shopping'),
  'my-products-api': service('my-products'),
  'product-based-recos': service('product-recommendations'),
  'recos-as-a-service': service('recommendations'),
  cartRecosUrl: service('cart-recommendations'),
  shopping: service('shopping-list'),
  orderHistory: service('orders'),
  orderHistoryAlternatives: service('order-alternatives'),
  purchaseHistoryBackend: service('purchases'),
  eBonBackend: service('receipts'),
  stars_bff: service('ratings'),
  gorse: service('loyalty-card'),
  'payback-bindings': service('loyalty-bindings'),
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
