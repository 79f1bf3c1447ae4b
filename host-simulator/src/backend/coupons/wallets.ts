import { customers } from '../../host/customers';
import { type CouponOffer, offers } from './offers';

export interface Wallet {
  /** By rank. */
  held: CouponOffer[];
  activated: Set<CouponOffer>;
}

const { hairCare, nappies, hairPoints, tea, goldenPoints, solidShampoo, coffeePoints, faceCare } = offers;
const { laundryPoints, vitamins, prizeDraw, sunCare, teeth, babyPoints, petFood, shaving, muesli } = offers;

const wallet = (open: CouponOffer[], activated: CouponOffer[]): Wallet => ({
  held: [...open, ...activated],
  activated: new Set(activated),
});

/** Each customer's coupons, the same in every country. Anna has some of every kind; Béla gets one of PAYBACK with his card. */
export function createWallets() {
  const annas = [hairCare, nappies, hairPoints, tea, goldenPoints, solidShampoo, coffeePoints, faceCare];
  const wallets = new Map([
    [customers.anna.id, wallet([...annas, laundryPoints, vitamins, prizeDraw, sunCare], [teeth, babyPoints])],
    [customers.bela.id, wallet([petFood, offers.petPoints, shaving], [muesli])],
  ]);

  function of(customerId: string) {
    const found = wallets.get(customerId) ?? wallet([], []);
    wallets.set(customerId, found);
    return found;
  }

  /** Puts a coupon on top; answers false when the customer holds it already. */
  function grant(customerId: string, offer: CouponOffer) {
    const { held } = of(customerId);
    if (held.includes(offer)) return false;
    held.unshift(offer);
    return true;
  }

  return { of, grant };
}
