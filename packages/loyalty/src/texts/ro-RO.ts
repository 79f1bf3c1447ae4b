/*
 * Supplies the Romanian wording for the loyalty screens as one constant object, with no logic of
 * its own. The import is type-only, so it disappears on compilation and the German module is used
 * here just for the shape the object is checked against. The `'ro-RO'` entry in sources.ts is a
 * function that returns this same object on each call, so a change made to it at runtime would be
 * seen by every later reader. Texts are grouped by screen or topic, and the `app` branch repeats
 * many sentences that also stand in the top-level groups.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * Several sentences are stored more than once, and nothing links the copies, so edit them
 * together. The "already linked" message stands in `errorAlreadyTaken`,
 * `error.activation.conflict` and `cardnumber.notavailable`; `app.reactivation` matches
 * `tokenExpired`; the first three entries of `activation.benefits` match `benefit1` to `benefit3`.
 * The 10-digit length is only wording here: a new length means changing `errorLength`,
 * `fieldPlaceholder`, `activation.text` and `wronglength`. Keep `<0>…</0>` and `{{code}}` intact
 * when rewording, since they are markers within the text and not words to translate. `acordat` and
 * `refuzat` agree with "consimțământ", so another noun may need other endings.
 */
export const roRO: LoyaltyTexts = {
  app: {
    webViewTitle: 'PAYBACK',
    pointCard: {
      points: '°P',
      customerNumber: 'Număr de client:',
      editOnPayback: 'Gestionează datele pe at.payback.example',
      allTransactions: 'Toate tranzacțiile',
      available: 'disponibile',
      blocked: 'în așteptare',
    },
    accountbinding: {
      benefits: {
        benefit1: 'Activați cupoanele PAYBACK în aplicație și folosiți-le la qv',
        benefit2: 'Acumulați automat puncte când cumpărați din aplicație și de pe ro.qv.example',
        benefit3: 'Primiți recomandări personalizate de produse',
      },
    },
    bindingPage: {
      heading: 'Asociați contul qv cu PAYBACK',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Nu sunteți încă client PAYBACK?',
        buttonSignUpForPayback: 'Înscrie-te online',
      },
      numberField: {
        fieldLabel: 'Număr de client PAYBACK',
        hintText: 'Unde găsesc numărul meu de client PAYBACK?',
        bindingButton: 'Asociază conturile',
        errorLength: 'Numărul de client PAYBACK trebuie să aibă 10 cifre',
        errorInvalid: 'Numărul de client PAYBACK nu este valid',
        errorAlreadyTaken: 'Numărul de client PAYBACK este deja asociat cu alt cont qv',
        fieldPlaceholder: '10 cifre',
      },
      appSwitch: 'Automat, prin <0>aplicația PAYBACK</0>',
    },
    loginHintView: {
      heading: 'Asociați contul qv cu PAYBACK',
      loginButton: 'Autentificare',
      buttonHint: 'Autentificați-vă pentru a asocia conturile.',
    },
    cardNumberHelpView: {
      heading: 'Unde găsesc numărul meu de client PAYBACK?',
      nativeHeading: 'Număr de client',
      text: 'Găsiți numărul de client PAYBACK în mai multe locuri:',
      element1: '1. În aplicația PAYBACK sau pe at.payback.example',
      element2: '2. În e-mailuri sau newslettere',
      element3: '3. Pe cardul PAYBACK',
    },
    reactivation: {
      heading: 'Confirmarea contului PAYBACK',
      hintText: 'Pentru a folosi în continuare serviciile PAYBACK la qv, vă rugăm să vă confirmați contul',
      buttonText: 'Confirmă contul',
    },
    pointView: {
      settings: {
        heading: 'Setări',
        services: 'Serviciile PAYBACK la qv sunt <0>active</0>',
        ewe: 'Consimțământ de marketing',
        accepted: 'acordat',
        rejected: 'refuzat',
        agreementsOnPayback: 'Gestionează consimțămintele pe at.payback.example',
      },
      contentEWE: {
        headings: { thirdParty: 'Consimțământ de marketing', services: 'Servicii PAYBACK' },
        agree: 'Acceptă',
        reject: 'Retrage consimțământul',
        cancel: 'Anulează',
        error: { heading: 'Ne pare rău...', subText: 'Conținutul nu a fost găsit' },
      },
      coupons: 'Cupoanele mele',
      couponCta: 'Mergi la cupoane',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Punctele mele PAYBACK',
      heading: 'Informații despre puncte',
      availablePoints: {
        heading: 'Puncte disponibile',
        text: 'Punctele de bază intră în cont în câteva zile, în funcție de partener. Punctele suplimentare din cupoane și campanii nu se acordă imediat. Le primiți în cel mult 4 săptămâni de la încheierea campaniei.',
      },
      blockedPoints: {
        heading: 'Puncte în așteptare',
        text: 'Punctele acumulate la partenerii online PAYBACK rămân mai întâi în așteptare. Le puteți folosi după ce magazinul online confirmă achiziția, ceea ce poate dura până la 6 săptămâni.',
      },
      back: 'Înapoi',
    },
  },
  error: {
    activation: { conflict: 'Numărul de client PAYBACK este deja asociat cu alt cont qv' },
    noContentError: 'Conținutul nu a fost găsit',
    unspecifiedError: 'A apărut o eroare. Vă rugăm să încercați din nou mai târziu.',
    missingPoints: 'Punctele dumneavoastră nu pot fi afișate momentan.',
    notAvailableError: 'PAYBACK nu este disponibil momentan.',
    token: { expired: 'Asocierea conturilor a expirat.' },
    thirdpartyeweversion: 'A apărut eroarea {{code}}. Vă rugăm să contactați <0>Serviciul Clienți</0>.',
  },
  loading: 'Se încarcă…',
  cancel: 'Anulează',
  close: 'Închide',
  back: 'Înapoi',
  yes: 'Da',
  no: 'Nu',
  payback: {
    downtime: {
      headline: 'Lucrări de mentenanță',
      text1: 'Revenim în curând.',
      text2: 'Vă rugăm să încercați din nou mai târziu.',
    },
  },
  accountbinding: {
    activated: { header: 'Conturile sunt asociate', info: 'De acum acumulați automat °puncte la fiecare achiziție.' },
    unlinked: {
      header: 'Asocierea a fost anulată',
      summary: 'Conturile dumneavoastră nu mai sunt asociate.',
      info: 'Le puteți asocia din nou oricând.',
    },
  },
  activation: {
    payback: 'PAYBACK',
    benefits: [
      'Activați cupoanele PAYBACK în aplicație și folosiți-le la qv',
      'Acumulați automat puncte când cumpărați din aplicație și de pe ro.qv.example',
      'Primiți recomandări personalizate de produse',
      'Soldul de °puncte mereu la îndemână',
      'Toate cumpărăturile într-un singur loc',
      'Nu mai ratați nicio campanie',
    ],
    headline: 'Asociați contul qv cu PAYBACK',
    register: { text: 'Nu sunteți încă client PAYBACK?', linkText: 'Înscrie-te online' },
    cardnumber: 'Număr de client PAYBACK',
    button: 'Asociază conturile',
    text: 'Introduceți numărul de client din 10 cifre.',
  },
  cardnumber: {
    wronglength: 'Numărul de client PAYBACK trebuie să aibă 10 cifre',
    invalid: 'Numărul de client PAYBACK nu este valid',
    notavailable: 'Numărul de client PAYBACK este deja asociat cu alt cont qv',
  },
  coupons: { heading: 'Cupoanele mele', comingsoon: 'În curând' },
  customer: {
    data: {
      linkText: 'Gestionează datele pe at.payback.example',
      cardNumber: 'Număr de client',
      heading: 'Datele mele',
    },
  },
  dashboard: { title: 'PAYBACK' },
  points: {
    points: '°P',
    transactionLinkText: 'Toate tranzacțiile',
    available: 'disponibile',
    blocked: 'în așteptare',
    heading: 'Punctele mele PAYBACK',
    info: {
      title: 'Informații despre puncte',
      availablePoints:
        'Punctele de bază intră în cont în câteva zile, în funcție de partener. Punctele suplimentare din cupoane și campanii nu se acordă imediat. Le primiți în cel mult 4 săptămâni de la încheierea campaniei.',
      blockedPoints:
        'Punctele acumulate la partenerii online PAYBACK rămân mai întâi în așteptare. Le puteți folosi după ce magazinul online confirmă achiziția, ceea ce poate dura până la 6 săptămâni.',
    },
    availablePoints: 'Puncte disponibile',
    blockedPoints: 'Puncte în așteptare',
  },
  registration: { headline: 'Înscrie-te online' },
  thirdPartyEwe: {
    heading: 'Consimțământ de marketing',
    agreed: { label: 'acordat' },
    disagreed: { label: 'refuzat' },
    manage: 'Gestionează consimțămintele pe at.payback.example',
    agree: 'Acceptă',
    layer: {
      agree: 'Acceptă',
      revoke: 'Retrage consimțământul',
      header: { agreed: 'V-ați dat consimțământul', disagreed: 'Nu v-ați dat consimțământul' },
    },
    details: 'Vezi detalii',
    push: {
      submit: 'Salvează',
      header: 'Notificări',
      text: 'Aflați imediat despre cupoanele noi.',
      checkbox: 'Doresc să primesc notificări',
    },
    changed: {
      agreed: {
        header: 'Vă mulțumim pentru consimțământ',
        info: 'De acum primiți oferte personalizate.',
        push: { header: 'Notificări activate', info: 'Vă anunțăm când apar oferte noi.' },
      },
      revoked: {
        header: 'Consimțământ retras',
        summary: 'Am înregistrat retragerea consimțământului.',
        info: 'Îl puteți acorda din nou oricând.',
      },
      revoke1: 'Doriți să vă retrageți consimțământul?',
      revoke2: 'Nu veți mai primi oferte personalizate.',
    },
  },
  tokenExpired: {
    headline: 'Confirmarea contului PAYBACK',
    text: 'Pentru a folosi în continuare serviciile PAYBACK la qv, vă rugăm să vă confirmați contul',
    button: 'Confirmă contul',
  },
  unlink: {
    heading: 'Servicii PAYBACK',
    details: 'Vezi detalii',
    finalStepHeader: 'Asocierea a fost anulată',
    finalStepInfo1: 'Conturile dumneavoastră nu mai sunt asociate.',
    finalStepInfo2: 'Le puteți asocia din nou oricând.',
    headline: 'Anulează asocierea',
    activated: 'active',
    firstStepHeader: 'Sigur doriți să anulați asocierea?',
  },
};
