/*
 * Works out what a basket costs in the money of its country, starting from prices in euro cents.
 * Both the quick amounts and the full calculation build on addUp, so they agree on goods and
 * shipping. Sums are kept in hundredths of the currency and divided by 100 only in the answer. The
 * functions read the basket and never change it.
 */
import type { CartEntry, ServerCart } from '@qv/cart';
import type { Article } from '../../pictures';
import { isExample } from '../products/examples';
import { getMoney } from '../products/prices';
import { sampleCoupons } from './examples';

export interface Line {
  article: Article;
  quantity: number;
  position: number;
}

export interface Basket {
  country: string;
  /** The newest first. */
  lines: Line[];
  /**
   * Without a card, the basket earns neither normal nor extra points.
   */
  cardId?: string;
}

// In euro cents.
const SHIPPING = 495;
const FREE_SHIPPING_FROM = 4900;
const DEPOSIT = 25;
const ONE_POINT_FOR = 200;

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);

export const countArticles = ({ lines }: Basket) => sum(lines.map(line => line.quantity));

export function toEntry({ article, quantity, position }: Line, country: string): CartEntry {
  const { fromEuroCents, format } = getMoney(country);
  // The price is converted before it is multiplied, so a line's total is its shown single price
  // times the quantity. addUp does the same, which keeps the cart's value equal to the sum of its
  // lines.
  const price = fromEuroCents(article.price);
  return {
    productId: String(article.gtin),
    quantity,
    position,
    singleprice: price / 100,
    totalprice: (price * quantity) / 100,
    formattedSingleprice: format(price),
    formattedTotalprice: format(price * quantity),
  };
}

function addUp({ country, lines }: Basket) {
  const { fromEuroCents } = getMoney(country);
  const goods = sum(lines.map(({ article, quantity }) => fromEuroCents(article.price) * quantity));
  const threshold = fromEuroCents(FREE_SHIPPING_FROM);
  // An empty basket ships for nothing, and reaching the threshold exactly is enough. In euro
  // cents, goods of 4899 cost 495 to ship and goods of 4900 cost 0.
  return { goods, threshold, shipping: goods === 0 || goods >= threshold ? 0 : fromEuroCents(SHIPPING) };
}

/** What the service knows at once. */
export function getFirstAmounts(basket: Basket): ServerCart {
  const { code, second, format } = getMoney(basket.country);
  const { goods, threshold, shipping } = addUp(basket);
  return {
    currencyCode: code,
    cartValue: goods / 100,
    formattedCartValue: format(goods),
    shippingCost: shipping / 100,
    formattedShippingCost: format(shipping),
    freeShippingThreshold: threshold / 100,
    secondaryCurrency: second && {
      exchangeRate: String(second.rate),
      operator: '*',
      currencySymbol: 'лв.',
      displayedFromCurrencySymbol: '€',
      displayedToCurrencySymbol: 'лв.',
    },
  };
}

/** What takes the service a moment: coupons, deposit, points and the amount to pay. */
export function calculate(basket: Basket): ServerCart {
  const { country, lines, cardId } = basket;
  const { fromEuroCents, format } = getMoney(country);
  const { goods, shipping } = addUp(basket);
  // A coupon counts once, however many pieces are in the cart. One article can bring several:
  // 1102320 has a money coupon and a points coupon.
  const applying = sampleCoupons.filter(({ wob }) => lines.some(line => line.article.wob === wob));
  const moneyOff = applying.filter(coupon => coupon.promotionType === 'GELD');
  const points = applying.filter(coupon => coupon.promotionType === 'PUNKTE' && cardId);
  // A missing carriedByManufacturer counts as false, so each money coupon falls into exactly one
  // of the two sums.
  const discountOf = (byManufacturer: boolean) =>
    sum(
      moneyOff
        .filter(coupon => Boolean(coupon.carriedByManufacturer) === byManufacturer)
        .map(coupon => fromEuroCents(coupon.value)),
    );

  const [ownDiscount, manufacturerDiscount] = [discountOf(false), discountOf(true)];
  const bottles = sum(lines.filter(line => isExample('withDeposit', line.article.wob)).map(line => line.quantity));
  const deposit = bottles * fromEuroCents(DEPOSIT);
  // Only the shop's own discount lowers the invoice; the manufacturer's comes off afterwards, from
  // the amount to pay. Goods of 3000, an own discount of 200, a deposit of 75 and shipping of 495
  // make an invoice of 3370, and a manufacturer's coupon of 50 leaves 3320 to pay.
  const invoice = goods - ownDiscount + deposit + shipping;
  const total = invoice - manufacturerDiscount;
  // Points are counted on the goods before any discount and rounded down: 1990 at one point for
  // 200 gives 9. This score is told even without a card, when normalScore is 0.
  const virtualScore = Math.floor(goods / fromEuroCents(ONE_POINT_FOR));
  const [normalScore, specialScore] = [cardId ? virtualScore : 0, sum(points.map(coupon => coupon.value))];
  return {
    depositValue: deposit / 100,
    coupons: [
      ...moneyOff.map(({ name, promotionType, value, carriedByManufacturer = false }) => ({
        name,
        promotionType,
        carriedByManufacturer,
        value: fromEuroCents(value) / 100,
        formattedValue: format(fromEuroCents(value)),
      })),
      ...points.map(({ name, promotionType, value }) => ({ name, promotionType, value })),
    ],
    totals: {
      invoiceTotal: invoice / 100,
      formattedInvoiceTotal: format(invoice),
      total: total / 100,
      formattedTotal: format(total),
      depositTotal: deposit / 100,
      formattedDepositTotal: format(deposit),
      discounts: {
        qvDiscountValue: ownDiscount / 100,
        formattedQvDiscountValue: format(ownDiscount),
        manufacturerDiscountValue: manufacturerDiscount / 100,
        formattedManufacturerDiscountValue: format(manufacturerDiscount),
      },
      scores: { normalScore, specialScore, sumScore: normalScore + specialScore, virtualScore },
    },
  };
}
