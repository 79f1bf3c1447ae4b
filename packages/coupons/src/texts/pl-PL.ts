/*
 * Supplies the Polish wording for the coupon feature as one nested constant of plain strings, with
 * no functions and no logic. The type comes from the German module through a type-only import,
 * which is erased at compile time, so loading this module does not load the German texts. Data
 * flows one way: a reader picks a string by its key path and fills in any double-brace placeholder
 * itself, because nothing here substitutes values or chooses between singular and plural. The
 * object is built once at module load and every importer shares that same instance, so changing it
 * at runtime would change the wording for all of them.
 */
import type { CouponTexts } from './de-DE';

/**
 * Placeholder names inside the braces are part of the contract and must stay untranslated: with
 * remainingUsages 3, the usage text becomes "Do użycia jeszcze 3×". Polish nouns change with the
 * number (2 kupony, 5 kuponów), so the plural count texts put the number after a label, as in
 * "Liczba kuponów do aktywacji: 5", which stays correct for any value, even 0. The singular
 * variants spell out "jeden" and have no count placeholder. Three scan subMessages quote the tab
 * name „Kupony”, which matches couponcenter.title, so renaming that title means editing them too.
 */
export const plPL: CouponTexts = {
  coupon: {
    'valid-until': 'Ważny do {{date}}',
    coupon: 'Kupon dla Ciebie',
    'redemption-channel': { online: 'Do realizacji tylko online', 'qv-store': 'Do realizacji tylko w sklepie qv' },
    newBadge: 'NOWY',
    usage: {
      'redeemable-x-times': 'Do użycia jeszcze {{remainingUsages}}×',
      'redeemable-multiple-times': 'Wielokrotnego użytku',
    },
    accessibility: { 'navigate-to-details-page': 'Przejdź do szczegółów kuponu', 'activate-coupon': 'Aktywuj kupon' },
  },
  accessibility: {
    'your-coupon': 'Twój kupon: {{headline}}',
    activate: 'Aktywuj',
    close: 'Zamknij',
    'coupon-badge': 'Oznaczenie kuponu',
    'to-coupon-detail-page-info-text': 'Otwiera szczegóły kuponu',
    'already-activated': 'Już aktywowany',
    'activate-coupon': 'Aktywuj kupon',
    'your-new-coupon': 'Twój nowy kupon',
    'your-new-coupons': 'Twoje nowe kupony',
    'activate-coupon-info-text':
      'Aktywuje kupon, aby można go było zrealizować przy następnych zakupach po zeskanowaniu Twojego kodu QR.',
    'already-activated-coupon-info-text': 'Ten kupon jest już aktywowany.',
    'to-payback-info-text': 'Przenosi Cię do PAYBACK',
    'usable-coupon': 'Masz kupon do wykorzystania na ten produkt',
    'payback-coupon': 'Kupon PAYBACK: {{headline}}',
    'coupon-code': 'Kod kuponu to {{code}}',
  },
  'user-messages': {
    'activation-successful': 'Twój kupon został aktywowany',
    'activation-failed': 'Nie udało się aktywować kuponu.',
    'no-connection': 'Brak połączenia z internetem',
    'coupon-refresh-failed': 'Nie udało się odświeżyć Twoich kuponów. (Kod {{errorCode}})',
  },
  'products-for-coupon': {
    'headline-prefix': 'Kupon dla Ciebie: {{headline}}',
    'payback-points': 'punktów',
    accessibility: {
      'coupon-count-slider-singular': 'Masz jeden kupon na ten produkt',
      'coupon-count-slider-plural': 'Liczba Twoich kuponów na ten produkt: {{count}}',
      'coupon-detail-layer-info-text': 'Otwiera okno ze szczegółami kuponu',
    },
  },
  couponcenter: {
    title: 'Kupony',
    fab: { title: 'Karta lojalnościowa' },
    noConnection: {
      title: 'Brak połączenia z internetem',
      subtitle: 'Potrzebujesz aktywnego połączenia z siecią. Sprawdź ustawienia danych komórkowych lub Wi-Fi.',
      tryAgain: 'Spróbuj ponownie',
    },
    notLoggedIn: {
      title: 'Korzyści dopasowane do Ciebie',
      subtitle:
        'Tutaj znajdziesz wszystkie kupony qv, lumeno i PAYBACK. Wystarczy je aktywować i zrealizować w sklepie qv lub online.',
      login: 'Zaloguj się',
    },
    tabs: {
      'not-activated': 'Do aktywacji',
      activated: 'Aktywowane',
      'no-nonactivated-coupons': 'Wszystkie Twoje kupony są już aktywowane',
      'no-activated-coupons': 'Nie masz jeszcze aktywowanych kuponów',
      'no-coupons': 'Nie widzisz kuponów?',
      'no-coupons-subtitle': 'Na razie nie mamy dla Ciebie żadnych kuponów. Zajrzyj tu później.',
      accessibility: {
        'not-activated-coupon-count-singular': 'Masz jeden kupon do aktywacji',
        'not-activated-coupon-count-plural': 'Liczba kuponów do aktywacji: {{count}}',
        'activated-coupon-count-singular': 'Masz jeden aktywowany kupon',
        'activated-coupon-count-plural': 'Liczba aktywowanych kuponów: {{count}}',
        'show-not-activated-coupons': 'Pokaż kupony do aktywacji',
        'show-activated-coupons': 'Pokaż aktywowane kupony',
      },
    },
    sort: {
      title: 'Sortuj',
      default: 'Domyślnie',
      latest: 'Najnowsze kupony',
      expiring: 'Wkrótce wygasające kupony',
    },
    banner: {
      payback: {
        title: 'PAYBACK',
        'token-expired': 'Aby nadal widzieć i aktywować kupony PAYBACK, potwierdź swoje konto.',
        'confirm-account': 'Potwierdź konto',
      },
    },
  },
  'coupon-details': {
    'your-coupon': 'Twój kupon',
    activate: 'Aktywuj',
    'products-for-coupon': 'Produkty objęte kuponem',
    accessibility: { 'products-for-coupon-info-text': 'Otwiera stronę ze wszystkimi produktami objętymi tym kuponem.' },
    'payback-banner': {
      title: 'Zbieraj jeszcze więcej °punktów z PAYBACK',
      'open-payback-app': 'Otwórz aplikację PAYBACK',
      'open-payback-app-alert': {
        title: 'Otwórz aplikację PAYBACK',
        message: 'Przeniesiemy Cię do aplikacji PAYBACK.',
      },
    },
    'coupon-not-found': 'Nie udało się wczytać kuponu. Spróbuj ponownie później.',
  },
  'coupon-badge': { coupon: 'Kupon' },
  'product-details-page': {
    'slider-headline': 'Kupony na ten produkt',
    explanationLayer: {
      'new': 'NOWOŚĆ',
      'explanation-headline-1': 'Kupon widoczny na zdjęciu produktu',
      'explanation-description-1':
        'Od teraz od razu widzisz, czy masz kupon na dany produkt. Dotknij oznaczenia, aby przejść do aktywacji.',
      'explanation-headline-2': 'Aktywacja kuponu przy produkcie',
      'explanation-description-2':
        'Pasujące kupony aktywujesz teraz bezpośrednio na stronie produktu i od razu wracasz do zakupów.',
      'thanks-button': 'Dzięki za wskazówkę',
      'no-interest-button': 'Nie, dziękuję',
      accessibility: {
        'thanks-button-info-text':
          'Daje nam znać, że te wskazówki są dla Ciebie przydatne, i zamyka okno z objaśnieniem',
        'no-interest-button-info-text':
          'Daje nam znać, że te wskazówki Cię nie interesują, i zamyka okno z objaśnieniem',
        'new-features': 'Nowe funkcje',
        'next-tip': 'Następna wskazówka',
      },
    },
  },
  'start-page': {
    'slider-headline': 'Kupony dla Ciebie',
    accessibility: {
      'coupon-count-slider-singular': 'Masz jeden kupon do aktywacji',
      'coupon-count-slider-plural': 'Liczba kuponów do aktywacji: {{count}}',
      'coupon-headline': 'Twój kupon: {{index}} z {{total}}',
    },
  },
  'details-layer': {
    qv: { activate: 'Aktywuj kupon', 'already-activated': 'Kupon aktywowany' },
    payback: {
      activate: 'Aktywuj kupon',
      'activate-coupon': 'Aktywuj',
      'already-activated': 'Kupon aktywowany',
      'to-payback': 'Przejdź do PAYBACK',
      'to-aurelle': 'Przejdź do aurelle',
      offer: 'Oferta',
      usefulInfo: 'Warto wiedzieć',
      considerations: 'Pamiętaj',
      'coupon-redemption-condition': 'Jak to działa',
      'point-booking': 'Naliczanie punktów',
      validity: 'Ważność',
      combinations: 'Łączenie z innymi promocjami',
      furtherHints: 'Dodatkowe informacje',
      'notes-on-redemption': 'Informacje o realizacji',
      'multiple-redeemable': 'Ten kupon można zrealizować wielokrotnie.',
    },
  },
  qrCodeScan: {
    messages: {
      success: 'Twój kupon jest już w drodze',
      successPlural: 'Twoje kupony są już w drodze',
      requestFailed: 'Wystąpił błąd',
      alreadyCreated: 'Niestety się nie udało',
      journeyFailed: 'Niestety Twój kupon jest niedostępny',
      pleaseLogIn: 'Zaloguj się, aby otrzymać kupon',
    },
    subMessages: {
      success: 'Kod został zeskanowany. Kupon znajdziesz za chwilę w zakładce „Kupony”.',
      successPlural: 'Kod został zeskanowany. Kupony znajdziesz za chwilę w zakładce „Kupony”.',
      requestFailed: 'Zeskanuj kod QR ponownie później.',
      alreadyCreated:
        'Za pomocą tego kodu QR nie możesz teraz otrzymać kolejnego kuponu. Więcej korzyści znajdziesz w zakładce „Kupony”.',
      journeyFailed: 'Być może nie spełniasz warunków udziału lub minął termin ważności.',
      pleaseLogin: 'Po zalogowaniu się na konto qv zeskanuj kod QR ponownie.',
    },
    buttons: {
      toLogin: 'Zaloguj się',
      close: 'Zamknij',
      toCouponCenter: 'Przejdź do kuponów',
      scanAgain: 'Zeskanuj ponownie',
      done: 'Gotowe',
    },
  },
};
