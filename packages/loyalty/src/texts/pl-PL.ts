/*
 * Supplies the Polish wording for the loyalty screens in the structure inferred from the German
 * object. Nothing is computed here: a screen reads a string by its path, and any tag or
 * placeholder in it is resolved by the reader. Because the import is type-only, a mismatch in keys
 * shows up when the package is type-checked and not while the app runs. A build step that merely
 * strips types would let such a mismatch through, and the absent key would then read as undefined.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * Follows the German text in its informal tone and in the degree sign, which stays in front of the
 * inflected forms: '°punkty', '°punktów', '°punktach'. Word order and endings are fitted around
 * the markup, so the words inside <0> are already in the case the sentence needs and cannot be
 * swapped for a dictionary form. The length of 10 digits is stated in errorLength,
 * fieldPlaceholder, activation.text and cardnumber.wronglength; these strings only describe the
 * rule, so changing them alters no check. The closing texts of unlinking are also doubled:
 * accountbinding.unlinked.summary equals unlink.finalStepInfo1, and its info equals
 * finalStepInfo2.
 */
export const plPL: LoyaltyTexts = {
  app: {
    webViewTitle: 'PAYBACK',
    pointCard: {
      points: '°P',
      customerNumber: 'Numer klienta:',
      editOnPayback: 'Zarządzaj danymi na pl.payback.example',
      allTransactions: 'Wszystkie transakcje',
      available: 'dostępne',
      blocked: 'oczekujące',
    },
    accountbinding: {
      benefits: {
        benefit1: 'Aktywuj kupony PAYBACK w aplikacji i realizuj je w qv',
        benefit2: 'Automatycznie zbieraj °punkty za zakupy w aplikacji i na pl.qv.example',
        benefit3: 'Otrzymuj rekomendacje produktów dopasowane do Ciebie',
      },
    },
    bindingPage: {
      heading: 'Połącz konto qv z PAYBACK',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Nie masz jeszcze konta PAYBACK?',
        buttonSignUpForPayback: 'Zarejestruj się online',
      },
      numberField: {
        fieldLabel: 'Numer klienta PAYBACK',
        hintText: 'Gdzie znajdę swój numer klienta PAYBACK?',
        bindingButton: 'Połącz konta',
        errorLength: 'Numer klienta PAYBACK musi mieć 10 cyfr',
        errorInvalid: 'Numer klienta PAYBACK jest nieprawidłowy',
        errorAlreadyTaken: 'Ten numer klienta PAYBACK jest już połączony z innym kontem qv',
        fieldPlaceholder: '10 cyfr',
      },
      appSwitch: 'Automatycznie przez <0>aplikację PAYBACK</0>',
    },
    loginHintView: {
      heading: 'Połącz konto qv z PAYBACK',
      loginButton: 'Zaloguj się',
      buttonHint: 'Zaloguj się, aby połączyć konta.',
    },
    cardNumberHelpView: {
      heading: 'Gdzie znajdę swój numer klienta PAYBACK?',
      nativeHeading: 'Numer klienta',
      text: 'Swój numer klienta PAYBACK znajdziesz w kilku miejscach:',
      element1: '1. W aplikacji PAYBACK lub na pl.payback.example',
      element2: '2. W e-mailach lub newsletterach',
      element3: '3. Na karcie PAYBACK',
    },
    reactivation: {
      heading: 'Potwierdź konto PAYBACK',
      hintText: 'Potwierdź swoje konto, aby nadal korzystać z usług PAYBACK w qv',
      buttonText: 'Potwierdź konto',
    },
    pointView: {
      settings: {
        heading: 'Ustawienia',
        services: 'Usługi PAYBACK w qv są <0>aktywne</0>',
        ewe: 'Zgoda marketingowa',
        accepted: 'udzielona',
        rejected: 'nieudzielona',
        agreementsOnPayback: 'Zarządzaj zgodami na pl.payback.example',
      },
      contentEWE: {
        headings: { thirdParty: 'Zgoda marketingowa', services: 'Usługi PAYBACK' },
        agree: 'Wyraź zgodę',
        reject: 'Wycofaj zgodę',
        cancel: 'Anuluj',
        error: { heading: 'Przepraszamy...', subText: 'Nie udało się znaleźć tej treści' },
      },
      coupons: 'Moje kupony',
      couponCta: 'Przejdź do kuponów',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Moje °punkty PAYBACK',
      heading: 'Informacje o °punktach',
      availablePoints: {
        heading: 'Dostępne °punkty',
        text: 'Podstawowe °punkty trafiają na konto w ciągu kilku dni, w zależności od partnera. Dodatkowe °punkty z kuponów i promocji nie są naliczane od razu. Otrzymasz je najpóźniej 4 tygodnie po zakończeniu promocji.',
      },
      blockedPoints: {
        heading: 'Oczekujące °punkty',
        text: '°Punkty zebrane u partnerów internetowych PAYBACK mają początkowo status oczekujących. Wykorzystasz je dopiero, gdy sklep internetowy potwierdzi zakup, co może potrwać do 6 tygodni.',
      },
      back: 'Wstecz',
    },
  },
  error: {
    activation: { conflict: 'Ten numer klienta PAYBACK jest już połączony z innym kontem qv' },
    noContentError: 'Nie udało się znaleźć tej treści',
    unspecifiedError: 'Wystąpił błąd. Spróbuj ponownie później.',
    missingPoints: 'Nie możemy teraz wyświetlić Twoich °punktów.',
    notAvailableError: 'PAYBACK jest chwilowo niedostępny.',
    token: { expired: 'Połączenie Twoich kont wygasło.' },
    thirdpartyeweversion: 'Wystąpił błąd {{code}}. Skontaktuj się z <0>Biurem Obsługi Klienta</0>.',
  },
  loading: 'Wczytywanie…',
  cancel: 'Anuluj',
  close: 'Zamknij',
  back: 'Wstecz',
  yes: 'Tak',
  no: 'Nie',
  payback: {
    downtime: { headline: 'Przerwa techniczna', text1: 'Wkrótce wracamy.', text2: 'Spróbuj ponownie później.' },
  },
  accountbinding: {
    activated: {
      header: 'Twoje konta są połączone',
      info: 'Od teraz automatycznie zbierasz °punkty przy każdych zakupach.',
    },
    unlinked: {
      header: 'Konta zostały rozłączone',
      summary: 'Twoje konta nie są już połączone.',
      info: 'W każdej chwili możesz połączyć je ponownie.',
    },
  },
  activation: {
    payback: 'PAYBACK',
    benefits: [
      'Aktywuj kupony PAYBACK w aplikacji i realizuj je w qv',
      'Automatycznie zbieraj °punkty za zakupy w aplikacji i na pl.qv.example',
      'Otrzymuj rekomendacje produktów dopasowane do Ciebie',
      '°Punkty zawsze pod ręką',
      'Wszystkie zakupy w jednym miejscu',
      'Nie przegap żadnej promocji',
    ],
    headline: 'Połącz konto qv z PAYBACK',
    register: { text: 'Nie masz jeszcze konta PAYBACK?', linkText: 'Zarejestruj się online' },
    cardnumber: 'Numer klienta PAYBACK',
    button: 'Połącz konta',
    text: 'Wpisz swój 10-cyfrowy numer klienta.',
  },
  cardnumber: {
    wronglength: 'Numer klienta PAYBACK musi mieć 10 cyfr',
    invalid: 'Numer klienta PAYBACK jest nieprawidłowy',
    notavailable: 'Ten numer klienta PAYBACK jest już połączony z innym kontem qv',
  },
  coupons: { heading: 'Moje kupony', comingsoon: 'Już wkrótce' },
  customer: {
    data: { linkText: 'Zarządzaj danymi na pl.payback.example', cardNumber: 'Numer klienta', heading: 'Moje dane' },
  },
  dashboard: { title: 'PAYBACK' },
  points: {
    points: '°P',
    transactionLinkText: 'Wszystkie transakcje',
    available: 'dostępne',
    blocked: 'oczekujące',
    heading: 'Moje °punkty PAYBACK',
    info: {
      title: 'Informacje o °punktach',
      availablePoints:
        'Podstawowe °punkty trafiają na konto w ciągu kilku dni, w zależności od partnera. Dodatkowe °punkty z kuponów i promocji nie są naliczane od razu. Otrzymasz je najpóźniej 4 tygodnie po zakończeniu promocji.',
      blockedPoints:
        '°Punkty zebrane u partnerów internetowych PAYBACK mają początkowo status oczekujących. Wykorzystasz je dopiero, gdy sklep internetowy potwierdzi zakup, co może potrwać do 6 tygodni.',
    },
    availablePoints: 'Dostępne °punkty',
    blockedPoints: 'Oczekujące °punkty',
  },
  registration: { headline: 'Zarejestruj się online' },
  thirdPartyEwe: {
    heading: 'Zgoda marketingowa',
    agreed: { label: 'udzielona' },
    disagreed: { label: 'nieudzielona' },
    manage: 'Zarządzaj zgodami na pl.payback.example',
    agree: 'Wyraź zgodę',
    layer: {
      agree: 'Wyraź zgodę',
      revoke: 'Wycofaj zgodę',
      header: { agreed: 'Zgoda została udzielona', disagreed: 'Zgoda nie została udzielona' },
    },
    details: 'Pokaż szczegóły',
    push: {
      submit: 'Zapisz',
      header: 'Powiadomienia',
      text: 'Dowiaduj się od razu o nowych kuponach.',
      checkbox: 'Chcę otrzymywać powiadomienia',
    },
    changed: {
      agreed: {
        header: 'Dziękujemy za zgodę',
        info: 'Od teraz będziesz otrzymywać oferty dopasowane do Ciebie.',
        push: { header: 'Powiadomienia włączone', info: 'Damy Ci znać o nowych ofertach.' },
      },
      revoked: {
        header: 'Zgoda wycofana',
        summary: 'Zapisaliśmy wycofanie Twojej zgody.',
        info: 'W każdej chwili możesz wyrazić ją ponownie.',
      },
      revoke1: 'Czy chcesz wycofać zgodę?',
      revoke2: 'Nie będziesz już otrzymywać spersonalizowanych ofert.',
    },
  },
  tokenExpired: {
    headline: 'Potwierdź konto PAYBACK',
    text: 'Potwierdź swoje konto, aby nadal korzystać z usług PAYBACK w qv',
    button: 'Potwierdź konto',
  },
  unlink: {
    heading: 'Usługi PAYBACK',
    details: 'Pokaż szczegóły',
    finalStepHeader: 'Konta zostały rozłączone',
    finalStepInfo1: 'Twoje konta nie są już połączone.',
    finalStepInfo2: 'W każdej chwili możesz połączyć je ponownie.',
    headline: 'Rozłącz konta',
    activated: 'aktywne',
    firstStepHeader: 'Czy na pewno chcesz rozłączyć konta?',
  },
};
