/*
 * Defines the sample coupons and decides which articles each one counts for. There are two kinds,
 * qv discounts and coupons of the points programme, with a common base of id, code, validity and a
 * predicate over articles. The table is checked against the union of both kinds but keeps its own
 * keys, so other code can name a single offer, such as offers.welcome. The lookup of codes runs an
 * article through every predicate and knows nothing of customers or wallets. Validity is relative
 * to today, so the samples do not age.
 */
import type { Article, Backdrop } from '../../pictures';

interface Offer {
  /**
   * Has to be unique across both kinds, because activation takes the first held offer with a
   * matching id. The qv offers run from 7101 to 7115, the others from 880201 to 880207.
   */
  couponId: number;
  /** As the services write it; one has leading zeros. */
  code: string;
  headline: string;
  /** The articles for which it counts. */
  fits: (article: Article) => boolean;
  /** Days from today: since when, and until when, it is valid. */
  days: [from: number, until: number];
  /**
   * Left out means no button; the table sets it to true or not at all.
   */
  showProductsButton?: boolean;
}

/**
 * The discount field marks this kind: the listing puts an offer among the qv coupons when it has
 * one. It must therefore stay required here and absent from the other kind.
 */
export interface QvOffer extends Offer {
  /**
   * Display text with its unit, such as "20 %" or "3 €", not a number to calculate with.
   */
  discount: string;
  legalLabel: string;
  /**
   * Says where the coupon can be redeemed: online and in the store, online alone, or in the store
   * alone. The lookup of codes ignores it, so a store coupon's code is listed for its articles as
   * well.
   */
  channel: 'ONLINE_UND_FILIALE' | 'ONLINE' | 'FILIALE';
  lumeno?: boolean;
  /** The article on its picture. */
  wob: number;
}

/**
 * The usageType field marks this kind in the listing, which shows such offers only while the
 * loyalty binding holds.
 */
export interface PaybackOffer extends Offer {
  description: string;
  /** Once, without limit, or `remainingUsages` times. */
  usageType: 1 | 2 | 3;
  /**
   * Belongs to usageType 3 and has to be set by hand along with it, as the type does not tie the
   * two together. The laundryPoints offer has 2 left.
   */
  remainingUsages?: number;
  isGolden?: boolean;
  /**
   * An absolute address, set for the prize draw alone.
   */
  postRedemptionTarget?: string;
  /** The first article's brand gives the logo. */
  hero?: { ground: Backdrop; wobs: number[] };
}

/**
 * There is no common tag field; code tells the kinds apart by asking whether discount or usageType
 * is present. An offer with both would appear in both lists.
 */
export type CouponOffer = QvOffer | PaybackOffer;

/** Articles of a brand, of a category, or of both. */
const of =
  ({ brand, category }: { brand?: string; category?: string }) =>
  (article: Article) =>
    (!brand || article.brand === brand) && (!category || article.categories.includes(category));
/** A coupon for the whole purchase marks no article. */
const noArticle = () => false;

// biome-ignore format: one coupon, two lines
export const offers = {
  hairCare: { couponId: 7101, code: '48213', headline: 'Haarpflege von lindhag', legalLabel: 'auf alle Shampoos und Spülungen', discount: '20 %',
    channel: 'FILIALE', days: [-2, 3], wob: 649007, fits: of({ brand: 'lindhag', category: 'Shampoo & Spülung' }), showProductsButton: true },
  nappies: { couponId: 7102, code: '51877', headline: 'Windeln von murmelo', legalLabel: 'ab 2 Packungen, alle Größen', discount: '3 €',
    channel: 'ONLINE_UND_FILIALE', days: [-12, 40], wob: 969327, fits: of({ brand: 'murmelo', category: 'Windeln' }), lumeno: true },
  tea: { couponId: 7103, code: '0042', headline: 'Tee von morgenau', legalLabel: 'auf alle Sorten, lose und im Beutel', discount: '10 %',
    channel: 'ONLINE', days: [-18, 3], wob: 1289074, fits: of({ brand: 'morgenau', category: 'Tee' }), showProductsButton: true },
  solidShampoo: { couponId: 7104, code: '48390', headline: 'Feste Haarpflege von nordhalm', legalLabel: 'auf Shampoos und Spülungen ohne Flasche', discount: '15 %',
    channel: 'ONLINE_UND_FILIALE', days: [-7, 21], wob: 285641, fits: of({ brand: 'nordhalm', category: 'Shampoo & Spülung' }) },
  faceCare: { couponId: 7105, code: '49055', headline: 'Gesichtspflege von klarmond', legalLabel: 'auf Cremes, Fluids und Seren', discount: '2 €',
    channel: 'ONLINE_UND_FILIALE', days: [-9, 12], wob: 215633, fits: of({ brand: 'klarmond', category: 'Gesichtspflege' }) },
  vitamins: { couponId: 7106, code: '50412', headline: 'Vitamine von kraftlinde', legalLabel: 'auf Vitamine und Mineralstoffe', discount: '15 %',
    channel: 'FILIALE', days: [-25, 6], wob: 1291306, fits: of({ brand: 'kraftlinde' }) },
  sunCare: { couponId: 7107, code: '52630', headline: 'Sonnenschutz von sonndüne', legalLabel: 'auch auf die Pflege danach', discount: '25 %',
    channel: 'ONLINE', days: [-14, 28], wob: 993547, fits: of({ brand: 'sonndüne', category: 'Sonnenschutz' }) },
  teeth: { couponId: 7108, code: '47166', headline: 'Zahnpflege von perlgrund', legalLabel: 'auf Zahnpasta, Spülung und Zahnseide', discount: '10 %',
    channel: 'ONLINE_UND_FILIALE', days: [-20, 10], wob: 544481, fits: of({ brand: 'perlgrund' }) },
  petFood: { couponId: 7109, code: '53901', headline: 'Futter von rudelmoor', legalLabel: 'auf Trockenfutter, Nassfutter und Snacks', discount: '15 %',
    channel: 'ONLINE_UND_FILIALE', days: [-1, 6], wob: 1100262, fits: of({ brand: 'rudelmoor' }), showProductsButton: true },
  shaving: { couponId: 7110, code: '54218', headline: 'Rasur und Pflege von glattholm', legalLabel: 'auf alles für Bart und Haar', discount: '20 %',
    channel: 'FILIALE', days: [-10, 18], wob: 1216163, fits: of({ brand: 'glattholm' }) },
  muesli: { couponId: 7111, code: '54777', headline: 'Müsli von kernbrunn', legalLabel: 'ab 2 Packungen', discount: '1 €',
    channel: 'ONLINE', days: [-15, 9], wob: 350418, fits: of({ brand: 'kernbrunn', category: 'Müsli & Flocken' }) },
  welcome: { couponId: 7112, code: '55020', headline: 'Schön, dass Du da bist', legalLabel: 'auf ein Duschgel Deiner Wahl', discount: '50 %',
    channel: 'ONLINE_UND_FILIALE', days: [0, 14], wob: 1311682, fits: of({ category: 'Duschgel' }) },

  // Only a scanned code gives these.
  handCream: { couponId: 7113, code: '55134', headline: 'Handcreme von auwiese', legalLabel: 'auf die Handcreme Calendula', discount: '30 %',
    channel: 'FILIALE', days: [0, 21], wob: 454268, fits: article => article.wob === 454268 },
  babyBath: { couponId: 7114, code: '55248', headline: 'Badespaß von murmelo', legalLabel: 'auf Pflegebad und Schaumbad', discount: '1 €',
    channel: 'ONLINE_UND_FILIALE', days: [0, 30], wob: 942710, fits: article => [942710, 229819].includes(article.wob), lumeno: true },
  deodorant: { couponId: 7115, code: '55362', headline: 'Frische von tauwind', legalLabel: 'auf das Deospray Regenfrische', discount: '25 %',
    channel: 'ONLINE', days: [0, 30], wob: 291042, fits: article => article.wob === 291042 },

  hairPoints: { couponId: 880201, code: '90311', headline: '10fach °P', description: 'auf Haarpflege von lindhag und seidenau',
    usageType: 1, days: [-3, 25], hero: { ground: 'lilac', wobs: [984906, 649007, 922067] }, showProductsButton: true,
    // Written out because the helper above compares with one brand only. Both conditions must
    // hold: an article from either brand outside the category Haare does not count.
    fits: article => ['lindhag', 'seidenau'].includes(article.brand) && article.categories.includes('Haare') },
  coffeePoints: { couponId: 880202, code: '90458', headline: '5fach °P', description: 'auf Kaffee und Kakao von bohnfeld',
    usageType: 2, days: [-30, 60], hero: { ground: 'honey', wobs: [1322022, 284938, 737762] }, fits: of({ brand: 'bohnfeld', category: 'Kaffee & Kakao' }) },
  laundryPoints: { couponId: 880203, code: '90562', headline: '200 Extra°Punkte', description: 'für Waschmittel von linnenau',
    usageType: 3, remainingUsages: 2, days: [-8, 15], hero: { ground: 'sky', wobs: [479787, 1303544, 293022] }, fits: of({ brand: 'linnenau', category: 'Waschmittel' }) },
  goldenPoints: { couponId: 880204, code: '90674', headline: '20fach °P', description: 'auf Deinen gesamten Einkauf ab 20 €',
    usageType: 1, isGolden: true, days: [-6, 2], fits: noArticle },
  prizeDraw: { couponId: 880205, code: '90789', headline: '10.000 °P gewinnen', description: 'Aktiviere den Coupon und mach bei PAYBACK mit',
    usageType: 1, days: [-11, 33], hero: { ground: 'apricot', wobs: [839357, 454268, 1191235] }, fits: noArticle,
    postRedemptionTarget: 'https://www.payback.example/gewinnspiel' },
  babyPoints: { couponId: 880206, code: '90823', headline: '7fach °P', description: 'auf Babynahrung von brummbeer',
    usageType: 2, days: [-16, 19], hero: { ground: 'sage', wobs: [858830, 1298653, 633979] }, fits: of({ brand: 'brummbeer' }) },
  petPoints: { couponId: 880207, code: '90937', headline: '8fach °P', description: 'auf alles von rudelmoor',
    usageType: 1, days: [-5, 28], hero: { ground: 'honey', wobs: [1100262, 506600, 1070063] }, fits: of({ brand: 'rudelmoor' }) },
} satisfies Record<string, CouponOffer>;

/**
 * Typed as the union so that every entry can be read alike, whatever optional fields it sets. The
 * order of the table is kept and becomes the order of the codes: an article that fits hairCare and
 * hairPoints gets 48213 before 90311. Pictures play no part: article 454268 gets 55134 from
 * handCream but nothing from prizeDraw, which shows it yet fits no article.
 */
const allOffers: readonly CouponOffer[] = Object.values(offers);

/** The codes of all coupons that count for an article, whoever holds them. */
export const getCouponCodes = (article: Article) =>
  allOffers.filter(({ fits }) => fits(article)).map(({ code }) => code);
