/*
 * Supplies the Hungarian wording for the key tree that the German table defines, again without the
 * actions group. The constant is pure data, and the annotation on it is its one link to the German
 * table, so wording can be edited freely while keys and nesting have to stay as they are. Texts
 * such as "Kupon Önnek" and "Az Ön kuponja" use the polite address, whose verbs stand in the third
 * person. Button labels such as "Aktiválás" and "Bezárás" are nouns that name the action, not
 * commands, which keeps them neutral in address.
 */
import type { CouponTexts } from './de-DE';

/**
 * A Hungarian noun stays singular after a number, so the singular and plural count texts share the
 * word "kuponja": one coupon reads "Egy aktivált kuponja van", and a count of 3 reads "3 aktivált
 * kuponja van". Without a number the plural does show, which is why your-new-coupons has
 * "kuponjai". In coupon-headline the dot after {{index}} makes an ordinal, so index 2 and total 5
 * give "2. kupon, összesen 5"; removing the dot would turn it into a quantity. Three subMessages
 * quote „Kuponok”, the value of couponcenter.title, and have to change together with it.
 */
export const huHU: CouponTexts = {
  coupon: {
    'valid-until': 'Érvényes eddig: {{date}}',
    coupon: 'Kupon Önnek',
    'redemption-channel': { online: 'Csak online váltható be', 'qv-store': 'Csak qv üzletben váltható be' },
    newBadge: 'ÚJ',
    usage: {
      'redeemable-x-times': 'Még {{remainingUsages}} alkalommal beváltható',
      'redeemable-multiple-times': 'Többször beváltható',
    },
    accessibility: {
      'navigate-to-details-page': 'A kupon részleteinek megnyitása',
      'activate-coupon': 'Kupon aktiválása',
    },
  },
  accessibility: {
    'your-coupon': 'Az Ön kuponja: {{headline}}',
    activate: 'Aktiválás',
    close: 'Bezárás',
    'coupon-badge': 'Kuponjelzés',
    'to-coupon-detail-page-info-text': 'Megnyitja a kupon részleteit',
    'already-activated': 'Már aktiválva',
    'activate-coupon': 'Kupon aktiválása',
    'your-new-coupon': 'Az Ön új kuponja',
    'your-new-coupons': 'Az Ön új kuponjai',
    'activate-coupon-info-text':
      'Aktiválja a kupont, így azt a következő vásárláskor a QR-kódja beolvasásával beválthatja.',
    'already-activated-coupon-info-text': 'Ezt a kupont már aktiválta.',
    'to-payback-info-text': 'Átirányítja az aurelle oldalára',
    'usable-coupon': 'Ehhez a termékhez van beváltható kuponja',
    'payback-coupon': 'aurelle kupon: {{headline}}',
    'coupon-code': 'A kuponkód: {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Kuponját sikeresen aktiválta',
    'activation-failed': 'A kupont nem sikerült aktiválni.',
    'no-connection': 'Nincs internetkapcsolat',
    'coupon-refresh-failed': 'A kuponokat nem sikerült frissíteni. (Kód: {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupon Neked: {{headline}}',
    'payback-points': 'pont',
    accessibility: {
      'coupon-count-slider-singular': 'Ehhez a termékhez egy kuponja van',
      'coupon-count-slider-plural': 'Ehhez a termékhez {{count}} kuponja van',
      'coupon-detail-layer-info-text': 'Megnyitja a kupon részleteit tartalmazó ablakot',
    },
  },
  couponcenter: {
    title: 'Kuponok',
    fab: { title: 'Törzsvásárlói kártya' },
    noConnection: {
      title: 'Nincs internetkapcsolat',
      subtitle: 'Aktív internetkapcsolatra van szükség. Kérjük, ellenőrizze a mobiladat- vagy a wifi-beállításokat.',
      tryAgain: 'Újrapróbálás',
    },
    notLoggedIn: {
      title: 'Élvezze a személyre szabott előnyöket',
      subtitle: 'Itt találja az összes kuponját. Csak aktiválja, majd váltsa be őket az üzletben vagy online.',
      login: 'Bejelentkezés',
    },
    tabs: {
      'not-activated': 'Nem aktivált',
      activated: 'Aktivált',
      'no-nonactivated-coupons': 'Már minden kuponját aktiválta',
      'no-activated-coupons': 'Még egy kupont sem aktivált',
      'no-coupons': 'Nem lát kuponokat?',
      'no-coupons-subtitle': 'Úgy tűnik, egyelőre nincs kuponja. Kérjük, nézzen vissza később.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Egy még nem aktivált kuponja van',
        'not-activated-coupon-count-plural': '{{count}} még nem aktivált kuponja van',
        'activated-coupon-count-singular': 'Egy aktivált kuponja van',
        'activated-coupon-count-plural': '{{count}} aktivált kuponja van',
        'show-not-activated-coupons': 'A még nem aktivált kuponok megjelenítése',
        'show-activated-coupons': 'Az aktivált kuponok megjelenítése',
      },
    },
    sort: {
      title: 'Rendezés',
      default: 'Alapértelmezett',
      latest: 'Legújabb kuponok',
      expiring: 'Hamarosan lejáró kuponok',
    },
    banner: {
      payback: {
        title: 'aurelle',
        'token-expired': 'Kérjük, erősítse meg fiókját, hogy továbbra is láthassa és aktiválhassa aurelle kuponjait.',
        'confirm-account': 'Fiók megerősítése',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Az Ön kuponja',
    activate: 'Aktiválás',
    'products-for-coupon': 'A kuponhoz tartozó termékek',
    accessibility: {
      'products-for-coupon-info-text': 'Megnyitja azoknak a termékeknek a listáját, amelyekre ez a kupon érvényes.',
    },
    'payback-banner': {
      title: 'Gyűjtsön még több pontot az aurelle programmal',
      'open-payback-app': 'Az aurelle alkalmazás megnyitása',
      'open-payback-app-alert': {
        title: 'Az aurelle alkalmazás megnyitása',
        message: 'Átirányítjuk az aurelle alkalmazásba.',
      },
    },
    'coupon-not-found': 'A kupont nem sikerült betölteni. Kérjük, próbálja újra később.',
  },
  'coupon-badge': { coupon: 'Kupon' },
  'product-details-page': {
    'slider-headline': 'Kuponok a termékhez',
    explanationLayer: {
      'new': 'ÚJ',
      'explanation-headline-1': 'Kuponjelzés a termékképen',
      'explanation-description-1':
        'Mostantól rögtön látja a terméknél, ha van hozzá kuponja. Az aktiváláshoz koppintson a jelzésre.',
      'explanation-headline-2': 'Kuponaktiválás a terméknél',
      'explanation-description-2':
        'A termékhez tartozó kuponokat már a termékoldalon aktiválhatja, és máris folytathatja a vásárlást.',
      'thanks-button': 'Köszönöm a tippet',
      'no-interest-button': 'Köszönöm, nem érdekel',
      accessibility: {
        'thanks-button-info-text': 'Jelzi nekünk, hogy hasznosnak találja a tippeket, és bezárja a tájékoztató ablakot',
        'no-interest-button-info-text': 'Jelzi nekünk, hogy nem érdeklik a tippek, és bezárja a tájékoztató ablakot',
        'new-features': 'Új funkciók',
        'next-tip': 'Következő tipp',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Kuponok Önnek',
    accessibility: {
      'coupon-count-slider-singular': 'Egy még nem aktivált kuponja van',
      'coupon-count-slider-plural': '{{count}} még nem aktivált kuponja van',
      'coupon-headline': '{{index}}. kupon, összesen {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Kupon aktiválása', 'already-activated': 'Kupon aktiválva' },
    payback: {
      activate: 'Kupon aktiválása',
      'activate-coupon': 'Aktiválás',
      'already-activated': 'Kupon aktiválva',
      'to-payback': 'Tovább a PAYBACK oldalára',
      'to-aurelle': 'Tovább az aurelle oldalára',
      offer: 'Az ajánlat',
      usefulInfo: 'Jó tudni',
      considerations: 'Fontos tudnivalók',
      'coupon-redemption-condition': 'Így működik',
      'point-booking': 'Pontjóváírás',
      validity: 'Érvényesség',
      combinations: 'Összevonhatóság',
      furtherHints: 'További információk',
      'notes-on-redemption': 'A beváltás tudnivalói',
      'multiple-redeemable': 'Ez a kupon többször is beváltható.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Kuponja már úton van',
      successPlural: 'Kuponjai már úton vannak',
      requestFailed: 'Hiba történt',
      alreadyCreated: 'Ez sajnos nem sikerült',
      journeyFailed: 'Kuponja sajnos nem érhető el',
      pleaseLogIn: 'Kérjük, jelentkezzen be, hogy megkapja a kupont',
    },
    subMessages: {
      success: 'Sikeres beolvasás. A kupont hamarosan megtalálja a „Kuponok” menüpontban.',
      successPlural: 'Sikeres beolvasás. A kuponokat hamarosan megtalálja a „Kuponok” menüpontban.',
      requestFailed: 'Kérjük, olvassa be később újra a QR-kódot.',
      alreadyCreated:
        'Ezzel a QR-kóddal jelenleg nem kaphat újabb kupont. További kedvezményeket a „Kuponok” menüpontban talál.',
      journeyFailed: 'Lehet, hogy nem felel meg a részvételi feltételeknek, vagy lejárt az érvényességi idő.',
      pleaseLogin: 'Kérjük, jelentkezzen be qv fiókjába, majd olvassa be újra a QR-kódot.',
    },
    buttons: {
      toLogin: 'Bejelentkezés',
      close: 'Bezárás',
      toCouponCenter: 'Tovább a kuponokhoz',
      scanAgain: 'Újbóli beolvasás',
      done: 'Kész',
    },
  },
};
