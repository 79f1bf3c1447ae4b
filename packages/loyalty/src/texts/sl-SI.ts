/*
 * Holds the Slovenian wording for the loyalty screens as plain data, checked at compile time
 * against the shape exported by the German module. Because only a type is imported, loading this
 * module does not load the German texts through it. sources.ts registers the object under
 * `'sl-SI'` behind a function, and callers reach a sentence by its key path. Key names are shared
 * with the other languages while the wording is free to differ: keys that mention payback hold
 * texts naming the programme qv aurelle, and the customer number is worded as a card number.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * The account-linking texts use the Slovene dual ("profila sta povezana", "ju … povežete") because
 * exactly two profiles are meant; a plural would read wrongly. `podano` and `zavrnjeno` are neuter
 * to agree with "soglasje", and `aktivirane` agrees with "storitve", so changing a noun means
 * revisiting its status word. The help entries `element1` to `element3` carry their own "1." to
 * "3.", so reordering them means renumbering the strings. Waiting times are written out twice: 4
 * weeks for extra points and 6 weeks for pending ones appear in `paybackPointsHelpView` and again
 * in `points.info`, and both copies must change together.
 */
export const slSI: LoyaltyTexts = {
  app: {
    webViewTitle: 'qv aurelle',
    pointCard: {
      points: 'T',
      customerNumber: 'Številka kartice:',
      editOnPayback: 'Upravljaj podatke na at.payback.example',
      allTransactions: 'Vse transakcije',
      available: 'na voljo',
      blocked: 'na čakanju',
    },
    accountbinding: {
      benefits: {
        benefit1: 'Aktivirajte kupone qv aurelle v aplikaciji in jih unovčite pri qv',
        benefit2: 'Samodejno zbirajte točke ob nakupih v aplikaciji in na si.qv.example',
        benefit3: 'Prejemajte priporočila izdelkov po svoji meri',
      },
    },
    bindingPage: {
      heading: 'Povežite qv profil s programom qv aurelle',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Še niste član programa qv aurelle?',
        buttonSignUpForPayback: 'Včlani se prek spleta',
      },
      numberField: {
        fieldLabel: 'Številka kartice qv aurelle',
        hintText: 'Kje najdem številko svoje kartice qv aurelle?',
        bindingButton: 'Poveži profila',
        errorLength: 'Številka kartice qv aurelle mora imeti 10 števk',
        errorInvalid: 'Številka kartice qv aurelle ni veljavna',
        errorAlreadyTaken: 'Ta kartica qv aurelle je že povezana z drugim qv profilom',
        fieldPlaceholder: '10 števk',
      },
      appSwitch: 'Samodejno prek <0>aplikacije qv aurelle</0>',
    },
    loginHintView: {
      heading: 'Povežite qv profil s programom qv aurelle',
      loginButton: 'Prijava',
      buttonHint: 'Za povezavo profilov se prijavite.',
    },
    cardNumberHelpView: {
      heading: 'Kje najdem številko svoje kartice qv aurelle?',
      nativeHeading: 'Številka kartice',
      text: 'Številko svoje kartice qv aurelle najdete na več mestih:',
      element1: '1. V svojem profilu na at.payback.example',
      element2: '2. V e-sporočilih ali e-novicah',
      element3: '3. Na kartici qv aurelle',
    },
    reactivation: {
      heading: 'Potrditev profila qv aurelle',
      hintText: 'Če želite še naprej uporabljati storitve qv aurelle, potrdite svoj profil',
      buttonText: 'Potrdi profil',
    },
    pointView: {
      settings: {
        heading: 'Nastavitve',
        services: 'Storitve qv aurelle so <0>aktivirane</0>',
        ewe: 'Soglasje za trženje',
        accepted: 'podano',
        rejected: 'zavrnjeno',
        agreementsOnPayback: 'Upravljaj soglasja na at.payback.example',
      },
      contentEWE: {
        headings: { thirdParty: 'Soglasje za trženje', services: 'Storitve qv aurelle' },
        agree: 'Sprejmi',
        reject: 'Umakni soglasje',
        cancel: 'Prekliči',
        error: { heading: 'Opravičujemo se...', subText: 'Vsebine ni bilo mogoče najti' },
      },
      coupons: 'Moji kuponi',
      couponCta: 'Na kupone',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Moje točke qv aurelle',
      heading: 'Pojasnilo o točkah',
      availablePoints: {
        heading: 'Razpoložljive točke',
        text: 'Redne točke vam pripišemo v nekaj dneh. Dodatne točke iz kuponov in akcij se ne pripišejo takoj. Prejmete jih najpozneje 4 tedne po koncu akcije.',
      },
      blockedPoints: {
        heading: 'Točke na čakanju',
        text: 'Točke, zbrane s spletnimi nakupi, so najprej na čakanju. Unovčite jih lahko, ko spletna prodajalna potrdi nakup, kar lahko traja do 6 tednov.',
      },
      back: 'Nazaj',
    },
  },
  error: {
    activation: { conflict: 'Ta kartica qv aurelle je že povezana z drugim qv profilom' },
    noContentError: 'Vsebine ni bilo mogoče najti',
    unspecifiedError: 'Prišlo je do napake. Poskusite znova pozneje.',
    missingPoints: 'Vaših točk trenutno ne moremo prikazati.',
    notAvailableError: 'Program qv aurelle trenutno ni na voljo.',
    token: { expired: 'Povezava med vašima profiloma je potekla.' },
    thirdpartyeweversion: 'Prišlo je do napake {{code}}. Obrnite se na <0>službo za pomoč kupcem</0>.',
  },
  loading: 'Nalaganje …',
  cancel: 'Prekliči',
  close: 'Zapri',
  back: 'Nazaj',
  yes: 'Da',
  no: 'Ne',
  payback: {
    downtime: {
      headline: 'Vzdrževalna dela',
      text1: 'Kmalu vam bomo spet na voljo.',
      text2: 'Poskusite znova pozneje.',
    },
  },
  accountbinding: {
    activated: { header: 'Vaša profila sta povezana', info: 'Odslej ob vsakem nakupu samodejno zbirate točke.' },
    unlinked: {
      header: 'Povezava je prekinjena',
      summary: 'Vaša profila nista več povezana.',
      info: 'Kadar koli ju lahko znova povežete.',
    },
  },
  activation: {
    payback: 'qv aurelle',
    benefits: [
      'Aktivirajte kupone qv aurelle v aplikaciji in jih unovčite pri qv',
      'Samodejno zbirajte točke ob nakupih v aplikaciji in na si.qv.example',
      'Prejemajte priporočila izdelkov po svoji meri',
      'Stanje točk vedno pri roki',
      'Vsi nakupi na enem mestu',
      'Ne zamudite nobene akcije',
    ],
    headline: 'Povežite qv profil s programom qv aurelle',
    register: { text: 'Še niste član programa qv aurelle?', linkText: 'Včlani se prek spleta' },
    cardnumber: 'Številka kartice qv aurelle',
    button: 'Poveži profila',
    text: 'Vnesite 10-mestno številko svoje kartice.',
  },
  cardnumber: {
    wronglength: 'Številka kartice qv aurelle mora imeti 10 števk',
    invalid: 'Številka kartice qv aurelle ni veljavna',
    notavailable: 'Ta kartica qv aurelle je že povezana z drugim qv profilom',
  },
  coupons: { heading: 'Moji kuponi', comingsoon: 'Kmalu na voljo' },
  customer: {
    data: {
      linkText: 'Upravljaj podatke na at.payback.example',
      cardNumber: 'Številka kartice',
      heading: 'Moji podatki',
    },
  },
  dashboard: { title: 'qv aurelle' },
  points: {
    points: 'T',
    transactionLinkText: 'Vse transakcije',
    available: 'na voljo',
    blocked: 'na čakanju',
    heading: 'Moje točke qv aurelle',
    info: {
      title: 'Pojasnilo o točkah',
      availablePoints:
        'Redne točke vam pripišemo v nekaj dneh. Dodatne točke iz kuponov in akcij se ne pripišejo takoj. Prejmete jih najpozneje 4 tedne po koncu akcije.',
      blockedPoints:
        'Točke, zbrane s spletnimi nakupi, so najprej na čakanju. Unovčite jih lahko, ko spletna prodajalna potrdi nakup, kar lahko traja do 6 tednov.',
    },
    availablePoints: 'Razpoložljive točke',
    blockedPoints: 'Točke na čakanju',
  },
  registration: { headline: 'Včlani se prek spleta' },
  thirdPartyEwe: {
    heading: 'Soglasje za trženje',
    agreed: { label: 'podano' },
    disagreed: { label: 'zavrnjeno' },
    manage: 'Upravljaj soglasja na at.payback.example',
    agree: 'Sprejmi',
    layer: {
      agree: 'Sprejmi',
      revoke: 'Umakni soglasje',
      header: { agreed: 'Soglasje ste podali', disagreed: 'Soglasja niste podali' },
    },
    details: 'Prikaži podrobnosti',
    push: {
      submit: 'Shrani',
      header: 'Obvestila',
      text: 'Za nove kupone boste izvedeli takoj.',
      checkbox: 'Želim prejemati obvestila',
    },
    changed: {
      agreed: {
        header: 'Hvala za vaše soglasje',
        info: 'Odslej boste prejemali ponudbe po svoji meri.',
        push: { header: 'Obvestila so vklopljena', info: 'Obveščali vas bomo o novih ponudbah.' },
      },
      revoked: {
        header: 'Soglasje je umaknjeno',
        summary: 'Umik soglasja smo zabeležili.',
        info: 'Kadar koli ga lahko znova podate.',
      },
      revoke1: 'Želite umakniti soglasje?',
      revoke2: 'Prilagojenih ponudb ne boste več prejemali.',
    },
  },
  tokenExpired: {
    headline: 'Potrditev profila qv aurelle',
    text: 'Če želite še naprej uporabljati storitve qv aurelle, potrdite svoj profil',
    button: 'Potrdi profil',
  },
  unlink: {
    heading: 'Storitve qv aurelle',
    details: 'Prikaži podrobnosti',
    finalStepHeader: 'Povezava je prekinjena',
    finalStepInfo1: 'Vaša profila nista več povezana.',
    finalStepInfo2: 'Kadar koli ju lahko znova povežete.',
    headline: 'Prekini povezavo',
    activated: 'aktivirane',
    firstStepHeader: 'Res želite prekiniti povezavo?',
  },
};
