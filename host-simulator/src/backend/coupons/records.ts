/*
 * Turns the simulator's coupon offers into the JSON records that the app reads. The two builders
 * for coupons a customer holds start from the same base record, into which the caller's rank and
 * activation state are mixed, and then add what their programme needs. The builder for scans takes
 * no standing, so its records carry neither dates nor links. Pictures are made from articles
 * looked up in the assortment, so an offer that names an article missing there throws when its
 * record is built, not when the offer is declared.
 */
import { assortment, brandLogoUrl, packshotUrl, sceneUrl } from '../../pictures';
import type { CouponOffer, PaybackOffer, QvOffer } from './offers';

const DAY = 86_400_000;

/**
 * Spread into the records as it is, so these field names are part of the answer and renaming one
 * changes what the app receives.
 */
interface Standing {
  rank: number;
  activated: boolean;
}

function findArticle(wob?: number) {
  const article = assortment.find(candidate => candidate.wob === wob);
  if (!article) throw new Error(`A coupon shows the article ${wob}, which the shop doesn't have.`);
  return article;
}

// Early and late enough to be the same day in all our countries, in summer as in winter.
const toDate = (days: number, time: string) =>
  `${new Date(Date.now() + days * DAY).toISOString().slice(0, 10)}T${time}+01:00[Europe/Berlin]`;

/**
 * The days are offsets from today, and today is the day in UTC. On 10 March the days [-2, 5] give
 * 8 March at 00:00:00 to 15 March at 21:59:59.
 */
const toRecord = ({ code, headline, days, showProductsButton = false }: CouponOffer, standing: Standing) => ({
  ...standing,
  couponCode: code,
  headline,
  validFrom: toDate(days[0], '00:00:00'),
  validUntil: toDate(days[1], '21:59:59'),
  showProductsButton,
});

const toActivationLink = ({ couponId }: CouponOffer) => ({
  href: `https://services.test.qv.example/coupons/v3/coupons/${couponId}/activation`,
});

/**
 * The keys are the channels of an offer. The sentence picked here is appended to the advice to
 * activate the coupon first.
 */
const whereToRedeem = {
  ONLINE_UND_FILIALE:
    'Zeig an der Kasse Deine Kundenkarte, oder bestell online: Der Rabatt wird automatisch abgezogen.',
  ONLINE: 'Bestell in der App oder im Onlineshop: Der Rabatt wird im Warenkorb abgezogen.',
  FILIALE: 'Zeig an der Kasse Deine Kundenkarte: Der Rabatt wird automatisch abgezogen.',
};

export const toQvRecord = (offer: QvOffer, standing: Standing) => ({
  ...toRecord(offer, standing),
  couponId: offer.couponId,
  programType: offer.lumeno ? 'LUMENO' : 'QV',
  couponImages: { '280x430': { href: packshotUrl(findArticle(offer.wob)) } },
  legalLabel: offer.legalLabel,
  promotionDiscountValueDisplay: offer.discount,
  redemptionChannel: offer.channel,
  description: `Du sparst ${offer.discount} ${offer.legalLabel}.`,
  redemptionCondition: `Aktiviere den Coupon vor dem Einkauf. ${whereToRedeem[offer.channel]}`,
  legalText: 'Einmal einlösbar, nur in haushaltsüblichen Mengen und solange der Vorrat reicht. Keine Barauszahlung.',
  _links: { request_redemption: toActivationLink(offer) },
});

/**
 * Carries the same values as the full record, but the discount goes by another name here:
 * discountValue in place of promotionDiscountValueDisplay.
 */
export const toScanRecord = (offer: QvOffer) => ({
  programType: offer.lumeno ? 'LUMENO' : 'QV',
  imageUrl: packshotUrl(findArticle(offer.wob)),
  headline: offer.headline,
  legalLabel: offer.legalLabel,
  discountValue: offer.discount,
  redemptionChannel: offer.channel,
});

/**
 * Both pictures depend on the hero: without one they are null, not left out. The logo comes from
 * the first hero article and gives way when there is a target for after the redemption. That link
 * is spread in, so without a target its key is missing altogether. Since the defaults use ??, a
 * remaining usage of 0 stays 0 and doesn't become null.
 */
export const toPaybackRecord = ({ hero, postRedemptionTarget, ...offer }: PaybackOffer, standing: Standing) => ({
  ...toRecord(offer, standing),
  couponId: String(offer.couponId),
  heroImageUrl: hero ? sceneUrl({ ground: hero.ground, format: 'teaser', articles: hero.wobs.map(findArticle) }) : null,
  fmcgLogoImageUrl: hero && !postRedemptionTarget ? brandLogoUrl(findArticle(hero.wobs[0])) : null,
  usageType: offer.usageType,
  remainingUsages: offer.remainingUsages ?? null,
  isGolden: offer.isGolden ?? false,
  couponDescription: offer.description,
  usefulInformation: 'Der Coupon gilt in allen qv-Märkten und im Onlineshop.',
  considerations: 'Ausgenommen sind Pfand, Bücher, Geschenkkarten und Säuglingsanfangsnahrung.',
  couponRedemptionCondition: 'Aktiviere den Coupon und zeig an der Kasse Deine Kundenkarte.',
  pointBooking: 'Die Punkte stehen spätestens drei Tage nach dem Einkauf auf Deinem Konto.',
  combinations: 'Mit qv-Coupons kombinierbar, nicht mit anderen Mehrfach-Coupons.',
  _links: {
    request_redemption: toActivationLink(offer),
    ...(postRedemptionTarget && { post_redemption_target: { href: postRedemptionTarget } }),
  },
});
