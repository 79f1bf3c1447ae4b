/*
 * Supplies the Hungarian wording for the same loyalty screens, again as a plain object that is
 * read by key path. Only the type is imported from de-DE, so the compiler compares the keys while
 * the bundle gains no dependency on the German strings. Key names stay as they are in German even
 * where the Hungarian text uses another programme name, because callers look texts up by key:
 * editOnPayback and the payback group must not be renamed to suit the wording. Whether a sentence
 * is translated correctly is not something the type can tell.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * Uses its own programme name, written in lower case even at the start of a text, and shows points
 * as 'P' without the degree sign, so a search and replace based on the German strings will miss
 * entries. Hungarian attaches endings to words, which is why the customer service link keeps its
 * ending inside the <0> tag; moving the closing tag forward would split the word. The {{code}}
 * slot sits in brackets, so the sentence reads correctly whatever code is inserted. The account
 * conflict message appears three times, under errorAlreadyTaken, error.activation.conflict and
 * cardnumber.notavailable, and should be changed in all three together.
 */
export const huHU: LoyaltyTexts = {
  app: {
    webViewTitle: 'aurelle',
    pointCard: {
      points: 'P',
      customerNumber: 'Kártyaszám:',
      editOnPayback: 'Adataim kezelése az at.payback.example oldalon',
      allTransactions: 'Összes tranzakció',
      available: 'beváltható',
      blocked: 'függőben',
    },
    accountbinding: {
      benefits: {
        benefit1: 'Aktiválja aurelle kuponjait az alkalmazásban, és váltsa be őket a qv-nél',
        benefit2: 'Gyűjtsön automatikusan pontokat, ha az alkalmazásban vagy a hu.qv.example oldalon vásárol',
        benefit3: 'Válogasson személyre szabott termékajánlásainkból',
      },
    },
    bindingPage: {
      heading: 'A qv fiók összekapcsolása az aurelle programmal',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Még nem tagja az aurelle programnak?',
        buttonSignUpForPayback: 'Online regisztráció',
      },
      numberField: {
        fieldLabel: 'aurelle kártyaszám',
        hintText: 'Hol találom az aurelle kártyaszámomat?',
        bindingButton: 'Fiókok összekapcsolása',
        errorLength: 'Az aurelle kártyaszámnak 10 számjegyből kell állnia',
        errorInvalid: 'Az aurelle kártyaszám érvénytelen',
        errorAlreadyTaken: 'Ez az aurelle kártyaszám már egy másik qv fiókhoz tartozik',
        fieldPlaceholder: '10 számjegy',
      },
      appSwitch: 'Automatikusan az <0>aurelle alkalmazással</0>',
    },
    loginHintView: {
      heading: 'A qv fiók összekapcsolása az aurelle programmal',
      loginButton: 'Bejelentkezés',
      buttonHint: 'A fiókok összekapcsolásához jelentkezzen be.',
    },
    cardNumberHelpView: {
      heading: 'Hol találom az aurelle kártyaszámomat?',
      nativeHeading: 'Kártyaszám',
      text: 'Az aurelle kártyaszámát több helyen is megtalálja:',
      element1: '1. Fiókjában, az at.payback.example oldalon',
      element2: '2. Az e-mailekben vagy a hírlevelekben',
      element3: '3. Az aurelle kártyán',
    },
    reactivation: {
      heading: 'Az aurelle fiók megerősítése',
      hintText: 'Kérjük, erősítse meg fiókját, hogy továbbra is használhassa az aurelle szolgáltatásait a qv-nél',
      buttonText: 'Fiók megerősítése',
    },
    pointView: {
      settings: {
        heading: 'Beállítások',
        services: 'Az aurelle szolgáltatások <0>aktívak</0>',
        ewe: 'Marketing-hozzájárulás',
        accepted: 'megadva',
        rejected: 'elutasítva',
        agreementsOnPayback: 'Hozzájárulások kezelése az at.payback.example oldalon',
      },
      contentEWE: {
        headings: { thirdParty: 'Marketing-hozzájárulás', services: 'aurelle szolgáltatások' },
        agree: 'Hozzájárulás megadása',
        reject: 'Hozzájárulás visszavonása',
        cancel: 'Mégse',
        error: { heading: 'Elnézést kérünk...', subText: 'A tartalom nem található' },
      },
      coupons: 'Kuponjaim',
      couponCta: 'Tovább a kuponokhoz',
    },
    paybackPointsHelpView: {
      nativeHeading: 'aurelle pontjaim',
      heading: 'Tudnivalók a pontokról',
      availablePoints: {
        heading: 'Beváltható pontok',
        text: 'Az alappontokat néhány napon belül jóváírjuk. A kuponokért és akciókért járó extra pontokat nem kapja meg azonnal. Ezek legkésőbb 4 héttel az akció vége után jelennek meg az egyenlegén.',
      },
      blockedPoints: {
        heading: 'Függőben lévő pontok',
        text: 'Az online vásárlással gyűjtött pontok először függőben lévő pontként jelennek meg. Akkor válthatja be őket, amikor a webáruház visszaigazolta a vásárlást, ami akár 6 hétig is eltarthat.',
      },
      back: 'Vissza',
    },
  },
  error: {
    activation: { conflict: 'Ez az aurelle kártyaszám már egy másik qv fiókhoz tartozik' },
    noContentError: 'A tartalom nem található',
    unspecifiedError: 'Hiba történt. Kérjük, próbálja újra később.',
    missingPoints: 'Pontjait jelenleg nem tudjuk megjeleníteni.',
    notAvailableError: 'Az aurelle program jelenleg nem érhető el.',
    token: { expired: 'Fiókjainak összekapcsolása lejárt.' },
    thirdpartyeweversion: 'Hiba történt ({{code}}). Kérjük, forduljon <0>ügyfélszolgálatunkhoz</0>.',
  },
  loading: 'Betöltés…',
  cancel: 'Mégse',
  close: 'Bezárás',
  back: 'Vissza',
  yes: 'Igen',
  no: 'Nem',
  payback: {
    downtime: {
      headline: 'Karbantartás',
      text1: 'Hamarosan ismét elérhetők leszünk.',
      text2: 'Kérjük, próbálja újra később.',
    },
  },
  accountbinding: {
    activated: {
      header: 'Fiókjait összekapcsoltuk',
      info: 'Mostantól minden vásárláskor automatikusan gyűjti a pontokat.',
    },
    unlinked: {
      header: 'Az összekapcsolás megszűnt',
      summary: 'Fiókjai már nincsenek összekapcsolva.',
      info: 'Bármikor újra összekapcsolhatja őket.',
    },
  },
  activation: {
    payback: 'aurelle',
    benefits: [
      'Aktiválja aurelle kuponjait az alkalmazásban, és váltsa be őket a qv-nél',
      'Gyűjtsön automatikusan pontokat, ha az alkalmazásban vagy a hu.qv.example oldalon vásárol',
      'Válogasson személyre szabott termékajánlásainkból',
      'Pontegyenlege mindig kéznél van',
      'Minden vásárlása egy helyen',
      'Egyetlen akcióról sem marad le',
    ],
    headline: 'A qv fiók összekapcsolása az aurelle programmal',
    register: { text: 'Még nem tagja az aurelle programnak?', linkText: 'Online regisztráció' },
    cardnumber: 'aurelle kártyaszám',
    button: 'Fiókok összekapcsolása',
    text: 'Adja meg 10 jegyű kártyaszámát.',
  },
  cardnumber: {
    wronglength: 'Az aurelle kártyaszámnak 10 számjegyből kell állnia',
    invalid: 'Az aurelle kártyaszám érvénytelen',
    notavailable: 'Ez az aurelle kártyaszám már egy másik qv fiókhoz tartozik',
  },
  coupons: { heading: 'Kuponjaim', comingsoon: 'Hamarosan' },
  customer: {
    data: { linkText: 'Adataim kezelése az at.payback.example oldalon', cardNumber: 'Kártyaszám', heading: 'Adataim' },
  },
  dashboard: { title: 'aurelle' },
  points: {
    points: 'P',
    transactionLinkText: 'Összes tranzakció',
    available: 'beváltható',
    blocked: 'függőben',
    heading: 'aurelle pontjaim',
    info: {
      title: 'Tudnivalók a pontokról',
      availablePoints:
        'Az alappontokat néhány napon belül jóváírjuk. A kuponokért és akciókért járó extra pontokat nem kapja meg azonnal. Ezek legkésőbb 4 héttel az akció vége után jelennek meg az egyenlegén.',
      blockedPoints:
        'Az online vásárlással gyűjtött pontok először függőben lévő pontként jelennek meg. Akkor válthatja be őket, amikor a webáruház visszaigazolta a vásárlást, ami akár 6 hétig is eltarthat.',
    },
    availablePoints: 'Beváltható pontok',
    blockedPoints: 'Függőben lévő pontok',
  },
  registration: { headline: 'Online regisztráció' },
  thirdPartyEwe: {
    heading: 'Marketing-hozzájárulás',
    agreed: { label: 'megadva' },
    disagreed: { label: 'elutasítva' },
    manage: 'Hozzájárulások kezelése az at.payback.example oldalon',
    agree: 'Hozzájárulás megadása',
    layer: {
      agree: 'Hozzájárulás megadása',
      revoke: 'Hozzájárulás visszavonása',
      header: { agreed: 'Ön megadta hozzájárulását', disagreed: 'Ön nem adta meg hozzájárulását' },
    },
    details: 'Részletek',
    push: {
      submit: 'Mentés',
      header: 'Értesítések',
      text: 'Értesüljön azonnal az új kuponokról.',
      checkbox: 'Szeretnék értesítéseket kapni',
    },
    changed: {
      agreed: {
        header: 'Köszönjük hozzájárulását',
        info: 'Mostantól személyre szabott ajánlatokat kap.',
        push: { header: 'Értesítések bekapcsolva', info: 'Értesítjük az új ajánlatokról.' },
      },
      revoked: {
        header: 'Hozzájárulás visszavonva',
        summary: 'A visszavonást rögzítettük.',
        info: 'Hozzájárulását bármikor újra megadhatja.',
      },
      revoke1: 'Visszavonja hozzájárulását?',
      revoke2: 'Ezután nem kap személyre szabott ajánlatokat.',
    },
  },
  tokenExpired: {
    headline: 'Az aurelle fiók megerősítése',
    text: 'Kérjük, erősítse meg fiókját, hogy továbbra is használhassa az aurelle szolgáltatásait a qv-nél',
    button: 'Fiók megerősítése',
  },
  unlink: {
    heading: 'aurelle szolgáltatások',
    details: 'Részletek',
    finalStepHeader: 'Az összekapcsolás megszűnt',
    finalStepInfo1: 'Fiókjai már nincsenek összekapcsolva.',
    finalStepInfo2: 'Bármikor újra összekapcsolhatja őket.',
    headline: 'Összekapcsolás megszüntetése',
    activated: 'aktív',
    firstStepHeader: 'Biztosan megszünteti az összekapcsolást?',
  },
};
