/*
 * Answers the coupon requests from each customer's wallet, which knows the offers held and the
 * ones activated. Listing reads the wallet together with the state of the loyalty binding;
 * activating changes the wallet, so the next listing shows it. Scans and the marketing trigger add
 * offers to the same wallet. Every route refuses with 401 when there is no customer.
 */
import { customers } from '../host/customers';
import { assortment } from '../pictures';
import { getCouponCodes, offers } from './coupons/offers';
import { toPaybackRecord, toQvRecord } from './coupons/records';
import { answerScan } from './coupons/scans';
import { createWallets, type Wallet } from './coupons/wallets';
import { type BindingState, createBindings } from './loyalty-card';
import { inLocalMoney } from './products/prices';
import { complete, refuse } from './routes';
import type { SampleService } from './services';

/** The programme's coupons come only through a binding that holds. */
function listCoupons({ held, activated }: Wallet, binding: BindingState) {
  // An expired or forgotten binding yields an error code and no programme coupons. An unbound card
  // also yields none, but without an error. The qv coupons are listed in all these cases.
  const isExpired = binding === 'expired' || binding === 'forgotten';
  const isBound = !isExpired && binding !== 'unbound';
  // Ranks are given before the split, so both lists share one count: with a qv, a programme and a
  // qv offer held, the qv coupons get ranks 1 and 3.
  const ranked = held.map((offer, index) => ({ offer, rank: index + 1, activated: activated.has(offer) }));
  return {
    qvCoupons: ranked.flatMap(({ offer, ...standing }) => ('discount' in offer ? toQvRecord(offer, standing) : [])),
    paybackCoupons: ranked.flatMap(({ offer, ...standing }) =>
      isBound && 'usageType' in offer ? toPaybackRecord(offer, standing) : [],
    ),
    paybackError: { errorCode: isExpired ? 'PAYBACK_TOKEN_EXPIRED' : null },
  };
}

function activate({ held, activated }: Wallet, couponId?: string) {
  // The id comes from the path as a string, hence the conversion. Only held offers are searched,
  // so an existing coupon that the customer lacks is a 404 too.
  const offer = held.find(candidate => String(candidate.couponId) === couponId);
  if (!offer) return refuse(404);
  // A second activation is a conflict and leaves the wallet unchanged.
  if (activated.has(offer)) return refuse(409);
  activated.add(offer);
  return complete(204);
}

/** An article without codes is left out. */
const listCodes = (wobs: readonly string[]) =>
  Object.fromEntries(
    assortment
      .filter(article => wobs.includes(String(article.wob)) && getCouponCodes(article).length > 0)
      .map(article => [article.wob, getCouponCodes(article)]),
  );

/** The coupon center's back end, and the marketing triggers that hand out coupons. */
export const couponService: SampleService = ({ use }) => {
  const wallets = use(createWallets);
  const bindings = use(createBindings);
  return {
    'GET /coupons/v3/coupons': ({ customerId, locale }) =>
      customerId
        ? inLocalMoney(listCoupons(wallets.of(customerId), bindings.of({ customerId, locale }).state), locale)
        : refuse(401),
    'POST /coupons/v3/coupons/:couponId/activation': ({ customerId, params }) =>
      customerId ? activate(wallets.of(customerId), params.couponId) : refuse(401),
    'GET /coupons/v1/couponcodes': ({ customerId, query }) =>
      customerId ? listCodes(query.get('articles')?.split(',') ?? []) : refuse(401),
    'POST /coupons/v1/qr_scan/:scanId': ({ customerId, locale, params: { scanId = '' } }) =>
      customerId ? answerScan(scanId, locale, offer => wallets.grant(customerId, offer)) : refuse(401),
    // Béla's first visit of the coupon center earns him a coupon.
    'POST /marketing-triggers/v3/countries/:country/sources/APP/types/COUPON-CENTER/events': ({ customerId }) => {
      if (!customerId) return refuse(401);
      // The customer is compared first, so the grant is not even tried for anyone else.
      const isGranted = customerId === customers.bela.id && wallets.grant(customerId, offers.welcome);
      return { communications: isGranted ? [{ status: 'SUCCESS', type: 'coupon' }] : [] };
    },
  };
};
