/*
 * Checks the path from a coupon as the service sends it to what a customer sees and hears. Two
 * builders send wire records through the real mapping, and each test overrides only the members
 * that it is about. The results then go through the kind checks, the dates, the sort order and the
 * accessibility properties, with a simulated host that supplies the locale and records navigation.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { type AccessibilityActionEvent, Linking, Platform } from 'react-native';
import { mapBackendToPaybackCoupon, mapBackendToQvCoupon, ofZonedDateTime } from '../service/mapping';
import { initializeCouponTexts } from '../texts/translations';
import { ensureA11y, getCouponAccessibility } from './accessibility';
import { type Coupon, isPaybackCoupon, isQvCoupon } from './coupon';
import { parseDateByISO } from './dates';
import { sortByRankDownRankActivated } from './sort-orders';

beforeAll(() => {
  startCore();
  initializeCouponTexts();
});
// A new host for each test, so that a locale set by one doesn't reach the next.
beforeEach(() => startHost());
// Puts back `Platform.OS` and `Linking.openURL`, which some tests replace.
afterEach(() => jest.restoreAllMocks());

/**
 * What both kinds have in common on the wire. The code is a text with leading zeros, and the date
 * carries microseconds and a zone name, so the mapping has to cope with them.
 */
const both = {
  couponCode: '0042',
  validUntil: '2024-12-31T23:59:59.999999+01:00[Europe/Berlin]',
  rank: 1,
  showProductsButton: false,
  activated: false,
  _links: { request_redemption: { href: 'https://qv.example/7' } },
};
/**
 * `wire` is spread last, so a test's members replace the defaults.
 */
const own = (wire?: object) =>
  mapBackendToQvCoupon({
    ...both,
    couponId: 7,
    couponImages: { '280x430': { href: 'https://qv.example/7.png' } },
    headline: 'Tee',
    legalLabel: 'alle Sorten',
    promotionDiscountValueDisplay: '10 %',
    redemptionChannel: 'ONLINE_UND_FILIALE',
    ...wire,
  });
/**
 * Id and usage type are texts here: "08" has to become 8, and "3" has to match
 * `UsageType.MULTIPLE_LIMITED`.
 */
const payback = (wire?: object) =>
  mapBackendToPaybackCoupon({
    ...both,
    couponId: '08',
    isGolden: false,
    usageType: '3',
    remainingUsages: 2,
    headline: '5fach °P',
    couponDescription: 'auf Tee',
    ...wire,
  });
/**
 * Overriding `_links` replaces the whole record, so the activation link is spread in again; the
 * mapping throws without it.
 */
const prizeDraw = payback({
  activated: true,
  usageType: 1,
  _links: { ...both._links, post_redemption_target: { href: 'https://payback.example' } },
});

test('ids and codes become numbers, and the flags tell the kind', () => {
  const coupons = [own(), payback(), payback({ isGolden: undefined })];
  expect(coupons.map(c => [c.couponId, c.couponCode, isQvCoupon(c), isPaybackCoupon(c)])).toEqual([
    [7, 42, true, false],
    [8, 42, false, true],
    [8, 42, false, false],
  ]);
  expect(() => payback({ _links: {} })).toThrow('activation address');
});

// The moments lie close to midnight, so a wrong time zone would give a wrong day: 23:30 UTC on 1
// January is already 00:30 on the 2nd in Berlin, and 22:30 UTC on 1 July is 00:30 on the 2nd in
// Rome's summer time. A text that is no date gives "".
test.each([
  ['de-DE', '2024-01-01T23:30:00Z[UTC]', '02.01.2024'],
  ['bg-BG', '2024-01-01T23:30:00+01:00', '02.01.2024·г.'],
  ['hu-HU', '2024-01-02T00:00+01:00[Europe/Budapest]', '2024.01.02.'],
  ['it-IT', '2024-07-01T22:30:00Z', '02/07/2024'],
  ['sl-SI', '2024-01-02T12:00:00Z', '02.·01.·2024'],
  ['de-DE', 'bald', ''],
])('%s writes %s as "%s"', (locale, date, written) => {
  startHost({ locale });
  // The dot in the table stands for a no-break space, which couldn't be told from a plain one
  // there.
  expect(parseDateByISO(ofZonedDateTime(date))).toBe(written.replaceAll('·', '\u00a0'));
});

test('activated coupons sink below the others', () => {
  // Rank alone would give 1, 2, 3; the activated ones with 1 and 3 have to come after the 2.
  const coupons = [own({ rank: 3, activated: true }), own({ rank: 1, activated: true }), own({ rank: 2 })];
  expect(coupons.sort(sortByRankDownRankActivated).map(({ meta }) => meta.rank)).toEqual([2, 1, 3]);
});

describe('a screen reader', () => {
  const tracking = { eventName: 'opened', origin: 'tile' };
  // Holds only the part of the event that the handler reads, hence the cast.
  const action = (actionName: string) => ({ nativeEvent: { actionName } }) as AccessibilityActionEvent;

  test('reads points, not degrees', () => {
    // Only a "°P" that stands alone becomes a word. In "°Punkte" and "°Pünktchen" a letter
    // follows, so just the sign goes.
    expect(ensureA11y('10 °P. Mehr °punkten, Extra°Punkte, °Pünktchen')).toBe(
      '10 Punkte. Mehr punkten, ExtraPunkte, Pünktchen',
    );
  });

  // Platform, coupon, the label after its position, and the labels of the actions besides the
  // details.
  test.each<[typeof Platform.OS, Coupon, string, string[]]>([
    ['ios', own(), 'Tee. alle Sorten 10 %. Gültig bis 31.12.2024', ['Aktivieren des Coupons']],
    [
      'ios',
      own({ activated: true, redemptionChannel: 'ONLINE' }),
      'Tee. alle Sorten 10 %. Nur online einlösbar. Gültig bis 31.12.2024. Du hast diesen Coupon bereits aktiviert.',
      [],
    ],
    ['ios', prizeDraw, 'Payback-Coupon: 5fach Punkte auf Tee. Gültig bis 31.12.2024', ['Navigiert Dich zu PAYBACK']],
    [
      'android',
      payback({ activated: true }),
      'Payback-Coupon: 5fach Punkte auf Tee. Gültig bis 31.12.2024Noch 2x einlösbar',
      [],
    ],
  ])('on %s hears a coupon, and what a magic tap does (%#)', (os, coupon, label, magicTap) => {
    jest.replaceProperty(Platform, 'OS', os);
    const context = { contextLabelKey: 'start-page.accessibility.coupon-headline', index: 1, couponCount: 3 } as const;
    const { accessibilityLabel, accessibilityActions } = getCouponAccessibility(coupon, undefined, tracking, context);
    expect(accessibilityLabel).toBe(`Dein Coupon: 1 von 3: ${label}`);
    // The first action is the way to the details, which each of these coupons has.
    expect(accessibilityActions.slice(1).map(offered => offered.label)).toEqual(magicTap);
  });

  test('activates, follows the link, and opens the details', () => {
    const host = startHost();
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    const activate = jest.fn();
    // One coupon for each outcome: the first is activated, the second is already active and does
    // nothing, and the third opens its link.
    for (const coupon of [own(), own({ activated: true }), prizeDraw])
      getCouponAccessibility(coupon, activate, tracking).onAccessibilityAction(action('magicTap'));
    expect([activate.mock.calls, openURL.mock.calls]).toEqual([[[own()]], [['https://payback.example']]]);

    getCouponAccessibility(own(), activate, tracking).onAccessibilityAction(action('activate'));
    expect(host.calls('Navigation', 'start')).toEqual([['CouponDetailsScreen', 'Dein Coupon', '{"couponId":7}']]);
  });
});
