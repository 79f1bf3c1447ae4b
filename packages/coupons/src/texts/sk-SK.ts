/*
 * Provides the Slovak strings for the coupon feature as static data, arranged in the nested groups
 * that the shared coupon text type describes. The type import leaves no trace in the emitted
 * JavaScript, so this module has no runtime dependency of its own. Control never passes through
 * here: consumers read a string by path, decide for themselves which variant fits (singular or
 * plural, activated or not), and replace the placeholders. Key names are therefore the stable part
 * and the values the translatable part; renaming a key breaks its readers, while rewording a value
 * changes only what the user sees.
 */
import type { CouponTexts } from './de-DE';

/**
 * Key names do not predict the brand shown: the PAYBACK banner, the payback-coupon label and the
 * open-payback-app texts say aurelle in Slovak, while details-layer has separate to-payback and
 * to-aurelle entries that name PAYBACK and aurelle respectively. Check the value, not the key,
 * before reusing a text. Slovak nouns vary with the number (2 kupóny, 5 kupónov), so count texts
 * use a fixed label: count 5 gives "Počet aktivovaných kupónov: 5". The section name „Kupóny“
 * quoted in three scan subMessages equals couponcenter.title and has to change with it. The
 * typographic quotes do not end the single-quoted literals.
 */
export const skSK: CouponTexts = {
  coupon: {
    'valid-until': 'Platí do {{date}}',
    coupon: 'Kupón pre Vás',
    'redemption-channel': { online: 'Dá sa uplatniť len online', 'qv-store': 'Dá sa uplatniť len v qv predajni' },
    newBadge: 'NOVÝ',
    usage: {
      'redeemable-x-times': 'Dá sa uplatniť ešte {{remainingUsages}}×',
      'redeemable-multiple-times': 'Dá sa uplatniť opakovane',
    },
    accessibility: { 'navigate-to-details-page': 'Prejsť na detail kupónu', 'activate-coupon': 'Aktivovať kupón' },
  },
  accessibility: {
    'your-coupon': 'Váš kupón: {{headline}}',
    activate: 'Aktivovať',
    close: 'Zavrieť',
    'coupon-badge': 'Označenie kupónu',
    'to-coupon-detail-page-info-text': 'Otvorí detail kupónu',
    'already-activated': 'Už aktivované',
    'activate-coupon': 'Aktivovať kupón',
    'your-new-coupon': 'Váš nový kupón',
    'your-new-coupons': 'Vaše nové kupóny',
    'activate-coupon-info-text':
      'Aktivuje kupón, aby ste ho mohli uplatniť pri ďalšom nákupe po naskenovaní svojho QR kódu.',
    'already-activated-coupon-info-text': 'Tento kupón už máte aktivovaný.',
    'to-payback-info-text': 'Presmeruje Vás na aurelle',
    'usable-coupon': 'Na tento produkt môžete uplatniť kupón',
    'payback-coupon': 'Kupón aurelle: {{headline}}',
    'coupon-code': 'Kód kupónu je {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Váš kupón bol úspešne aktivovaný',
    'activation-failed': 'Váš kupón sa nepodarilo aktivovať.',
    'no-connection': 'Žiadne internetové pripojenie',
    'coupon-refresh-failed': 'Vaše kupóny sa nepodarilo aktualizovať. (Kód {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupón pre Teba: {{headline}}',
    'payback-points': 'bodov',
    accessibility: {
      'coupon-count-slider-singular': 'Na tento produkt máte k dispozícii jeden kupón',
      'coupon-count-slider-plural': 'Počet Vašich kupónov na tento produkt: {{count}}',
      'coupon-detail-layer-info-text': 'Otvorí okno s podrobnosťami o kupóne',
    },
  },
  couponcenter: {
    title: 'Kupóny',
    fab: { title: 'Zákaznícka karta' },
    noConnection: {
      title: 'Žiadne internetové pripojenie',
      subtitle:
        'Potrebujete aktívne internetové pripojenie. Skontrolujte, prosím, nastavenia mobilných dát alebo Wi-Fi.',
      tryAgain: 'Skúsiť znova',
    },
    notLoggedIn: {
      title: 'Užite si výhody na mieru',
      subtitle: 'Tu nájdete všetky kupóny qv. Stačí ich aktivovať a uplatniť v qv predajni alebo online.',
      login: 'Prihlásiť sa',
    },
    tabs: {
      'not-activated': 'Neaktivované',
      activated: 'Aktivované',
      'no-nonactivated-coupons': 'Všetky kupóny už máte aktivované',
      'no-activated-coupons': 'Zatiaľ nemáte aktivovaný žiadny kupón',
      'no-coupons': 'Nevidíte žiadne kupóny?',
      'no-coupons-subtitle': 'Zatiaľ pre Vás nemáme žiadne kupóny. Pozrite sa sem, prosím, neskôr.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Máte jeden neaktivovaný kupón',
        'not-activated-coupon-count-plural': 'Počet neaktivovaných kupónov: {{count}}',
        'activated-coupon-count-singular': 'Máte jeden aktivovaný kupón',
        'activated-coupon-count-plural': 'Počet aktivovaných kupónov: {{count}}',
        'show-not-activated-coupons': 'Zobraziť neaktivované kupóny',
        'show-activated-coupons': 'Zobraziť aktivované kupóny',
      },
    },
    sort: {
      title: 'Zoradiť',
      default: 'Predvolené poradie',
      latest: 'Najnovšie kupóny',
      expiring: 'Čoskoro končiace kupóny',
    },
    banner: {
      payback: {
        title: 'aurelle',
        'token-expired': 'Aby ste mohli aurelle kupóny aj naďalej vidieť a aktivovať, potvrďte, prosím, svoj účet.',
        'confirm-account': 'Potvrdiť účet',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Váš kupón',
    activate: 'Aktivovať',
    'products-for-coupon': 'Produkty ku kupónu',
    accessibility: {
      'products-for-coupon-info-text': 'Otvorí stránku so všetkými produktmi, na ktoré tento kupón platí.',
    },
    'payback-banner': {
      title: 'S aurelle získate ešte viac bodov',
      'open-payback-app': 'Otvoriť aplikáciu aurelle',
      'open-payback-app-alert': {
        title: 'Otvoriť aplikáciu aurelle',
        message: 'Presmerujeme Vás do aplikácie aurelle.',
      },
    },
    'coupon-not-found': 'Kupón sa nepodarilo načítať. Skúste to, prosím, neskôr.',
  },
  'coupon-badge': { coupon: 'Kupón' },
  'product-details-page': {
    'slider-headline': 'Kupóny k produktu',
    explanationLayer: {
      'new': 'NOVINKA',
      'explanation-headline-1': 'Kupón priamo pri obrázku produktu',
      'explanation-description-1':
        'Odteraz vidíte priamo pri produkte, či naň máte kupón. Ťuknutím na označenie prejdete k jeho aktivácii.',
      'explanation-headline-2': 'Aktivácia kupónu pri produkte',
      'explanation-description-2':
        'Vhodné kupóny si teraz aktivujete priamo na stránke produktu a môžete hneď nakupovať ďalej.',
      'thanks-button': 'Ďakujem za tip',
      'no-interest-button': 'Ďakujem, nemám záujem',
      accessibility: {
        'thanks-button-info-text': 'Dá nám vedieť, že Vám tieto tipy pomohli, a zavrie okno s vysvetlením',
        'no-interest-button-info-text': 'Dá nám vedieť, že Vás tieto tipy nezaujímajú, a zavrie okno s vysvetlením',
        'new-features': 'Nové funkcie',
        'next-tip': 'Ďalší tip',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Kupóny pre Vás',
    accessibility: {
      'coupon-count-slider-singular': 'Máte jeden neaktivovaný kupón',
      'coupon-count-slider-plural': 'Počet neaktivovaných kupónov: {{count}}',
      'coupon-headline': 'Váš kupón: {{index}} z {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Aktivovať kupón', 'already-activated': 'Kupón aktivovaný' },
    payback: {
      activate: 'Aktivovať kupón',
      'activate-coupon': 'Aktivovať',
      'already-activated': 'Kupón aktivovaný',
      'to-payback': 'Prejsť na PAYBACK',
      'to-aurelle': 'Prejsť na aurelle',
      offer: 'Ponuka',
      usefulInfo: 'Dobré vedieť',
      considerations: 'Upozornenie',
      'coupon-redemption-condition': 'Ako to funguje',
      'point-booking': 'Pripísanie bodov',
      validity: 'Platnosť',
      combinations: 'Kombinácia s inými výhodami',
      furtherHints: 'Ďalšie informácie',
      'notes-on-redemption': 'Informácie o uplatnení',
      'multiple-redeemable': 'Tento kupón možno uplatniť opakovane.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Váš kupón je už na ceste',
      successPlural: 'Vaše kupóny sú už na ceste',
      requestFailed: 'Vyskytla sa chyba',
      alreadyCreated: 'Žiaľ, nepodarilo sa to',
      journeyFailed: 'Váš kupón, žiaľ, nie je k dispozícii',
      pleaseLogIn: 'Ak chcete získať kupón, prihláste sa',
    },
    subMessages: {
      success: 'Skenovanie prebehlo úspešne. Kupón o chvíľu nájdete v sekcii „Kupóny“.',
      successPlural: 'Skenovanie prebehlo úspešne. Kupóny o chvíľu nájdete v sekcii „Kupóny“.',
      requestFailed: 'Naskenujte, prosím, QR kód neskôr znova.',
      alreadyCreated: 'S týmto QR kódom teraz nemožno získať ďalší kupón. Viac výhod nájdete v sekcii „Kupóny“.',
      journeyFailed: 'Možno nespĺňate podmienky účasti alebo už uplynula doba platnosti.',
      pleaseLogin: 'Po prihlásení do zákazníckeho účtu qv naskenujte, prosím, QR kód znova.',
    },
    buttons: {
      toLogin: 'Prihlásiť sa',
      close: 'Zavrieť',
      toCouponCenter: 'Prejsť na kupóny',
      scanAgain: 'Naskenovať znova',
      done: 'Hotovo',
    },
  },
};
