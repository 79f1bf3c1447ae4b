/**
 * Holds the German wording of the loyalty screens and, at the same time, defines the structure
 * that the other languages must follow. The object has no type annotation, so its keys are
 * inferred from what is written here, and LoyaltyTexts is then taken from it; annotating it with
 * that type would be circular. Adding a key here therefore obliges each translation to add it too.
 * The tone is the informal Du, and the word Punkte carries a degree sign, even inside
 * 'Extra°Punkte'. Tags such as <0>aktiviert</0> and the {{code}} slot must survive edits, because
 * the code that renders them can only find them by that exact notation.
 */
export const deDE = {
  app: {
    webViewTitle: 'PAYBACK',
    pointCard: {
      points: '°P',
      customerNumber: 'Kundennummer:',
      editOnPayback: 'Meine Daten auf payback.example verwalten',
      allTransactions: 'Alle Transaktionen',
      available: 'einlösbar',
      blocked: 'vorgemerkt',
    },
    accountbinding: {
      benefits: {
        benefit1: 'PAYBACK Coupons in der App aktivieren und bei qv einlösen',
        benefit2: 'Beim Einkauf in der App und auf qv.example automatisch °Punkte sammeln',
        benefit3: 'Individuelle Produktempfehlungen erhalten',
      },
    },
    bindingPage: {
      heading: 'Mein qv-Konto mit PAYBACK verknüpfen',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Noch kein PAYBACK Kunde?',
        buttonSignUpForPayback: 'Jetzt online anmelden',
      },
      numberField: {
        fieldLabel: 'PAYBACK Kundennummer',
        hintText: 'Wo finde ich meine PAYBACK Kundennummer?',
        bindingButton: 'Konten verknüpfen',
        errorLength: 'Die PAYBACK Kundennummer muss aus 10 Ziffern bestehen',
        errorInvalid: 'Die PAYBACK Kundennummer ist ungültig',
        errorAlreadyTaken: 'Die PAYBACK Kundennummer ist bereits mit einem anderen qv-Konto verknüpft',
        fieldPlaceholder: '10 Ziffern',
      },
      appSwitch: 'Automatisch über die <0>PAYBACK APP</0>',
    },
    loginHintView: {
      heading: 'Mein qv-Konto mit PAYBACK verknüpfen',
      loginButton: 'Jetzt anmelden',
      buttonHint: 'Melde Dich an, um Deine Konten zu verknüpfen.',
    },
    cardNumberHelpView: {
      heading: 'Wo finde ich meine PAYBACK Kundennummer?',
      nativeHeading: 'Kundennummer',
      text: 'Es gibt mehrere Möglichkeiten Deine PAYBACK Kundennummer einzusehen:',
      element1: '1. In der PAYBACK App oder auf payback.example',
      element2: '2. In E-Mails oder Newslettern',
      element3: '3. Auf der PAYBACK Karte',
    },
    reactivation: {
      heading: 'PAYBACK Konto bestätigen',
      hintText: 'Bestätige Dein Konto, um weiterhin die Services der PAYBACK Kontenverknüpfung bei qv nutzen zu können',
      buttonText: 'Jetzt Konto bestätigen',
    },
    pointView: {
      settings: {
        heading: 'Einstellungen',
        services: 'PAYBACK Services bei qv <0>aktiviert</0>',
        ewe: 'Marketing Einverständnis',
        accepted: 'zugestimmt',
        rejected: 'abgelehnt',
        agreementsOnPayback: 'Einwilligungserklärungen auf payback.example verwalten',
      },
      contentEWE: {
        headings: { thirdParty: 'Marketing Einverständnis', services: 'PAYBACK Services' },
        agree: 'Zustimmen',
        reject: 'Widerrufen',
        cancel: 'Abbrechen',
        error: { heading: 'Entschuldigung...', subText: 'Der Inhalt konnte nicht gefunden werden' },
      },
      coupons: 'Meine Coupons',
      couponCta: 'Zu den Coupons',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Meine PAYBACK °Punkte',
      heading: 'Erklärung zu den °Punkten',
      availablePoints: {
        heading: 'Einlösbare °Punkte',
        text: 'Reguläre °Punkte werden Dir je nach Partnerunternehmen innerhalb weniger Tage gutgeschrieben. Extra°Punkte aus Coupons und Aktionen erhältst Du nicht sofort. Sie sind spätestens 4 Wochen nach Ende der Aktion auf Deinem Konto.',
      },
      blockedPoints: {
        heading: 'Vorgemerkte °Punkte',
        text: '°Punkte, die Du bei den Online-Partnern von PAYBACK sammelst, werden zunächst vorgemerkt. Einlösen kannst Du sie erst nach bis zu 6 Wochen, denn so lange kann es dauern, bis der Online-Shop Deinen Einkauf bestätigt.',
      },
      back: 'Zurück',
    },
  },
  error: {
    activation: { conflict: 'Die PAYBACK Kundennummer ist bereits mit einem anderen qv-Konto verknüpft' },
    noContentError: 'Der Inhalt konnte nicht gefunden werden',
    unspecifiedError: 'Es ist ein Fehler aufgetreten. Bitte versuche es später noch einmal.',
    missingPoints: 'Deine °Punkte können gerade nicht angezeigt werden.',
    notAvailableError: 'PAYBACK ist gerade nicht erreichbar.',
    token: { expired: 'Deine Kontenverknüpfung ist abgelaufen.' },
    thirdpartyeweversion: 'Der Fehler {{code}} ist aufgetreten. Bitte wende Dich an das <0>ServiceCenter</0>.',
  },
  // No screen reads the texts from here on.
  loading: 'Wird geladen …',
  cancel: 'Abbrechen',
  close: 'Schließen',
  back: 'Zurück',
  yes: 'Ja',
  no: 'Nein',
  payback: {
    downtime: {
      headline: 'Wartungsarbeiten',
      text1: 'Wir sind bald wieder für Dich da.',
      text2: 'Bitte versuche es später noch einmal.',
    },
  },
  accountbinding: {
    activated: {
      header: 'Deine Konten sind verknüpft',
      info: 'Ab jetzt sammelst Du bei jedem Einkauf automatisch °Punkte.',
    },
    unlinked: {
      header: 'Verknüpfung aufgehoben',
      summary: 'Deine Konten sind nicht mehr verknüpft.',
      info: 'Du kannst sie jederzeit wieder verknüpfen.',
    },
  },
  activation: {
    payback: 'PAYBACK',
    benefits: [
      'PAYBACK Coupons in der App aktivieren und bei qv einlösen',
      'Beim Einkauf in der App und auf qv.example automatisch °Punkte sammeln',
      'Individuelle Produktempfehlungen erhalten',
      '°Punkte immer im Blick',
      'Einkäufe auf einen Blick',
      'Keine Aktion mehr verpassen',
    ],
    headline: 'Mein qv-Konto mit PAYBACK verknüpfen',
    register: { text: 'Noch kein PAYBACK Kunde?', linkText: 'Jetzt online anmelden' },
    cardnumber: 'PAYBACK Kundennummer',
    button: 'Konten verknüpfen',
    text: 'Gib die 10 Ziffern Deiner Kundennummer ein.',
  },
  cardnumber: {
    wronglength: 'Die PAYBACK Kundennummer muss aus 10 Ziffern bestehen',
    invalid: 'Die PAYBACK Kundennummer ist ungültig',
    notavailable: 'Die PAYBACK Kundennummer ist bereits mit einem anderen qv-Konto verknüpft',
  },
  coupons: { heading: 'Meine Coupons', comingsoon: 'Bald verfügbar' },
  customer: {
    data: { linkText: 'Meine Daten auf payback.example verwalten', cardNumber: 'Kundennummer', heading: 'Meine Daten' },
  },
  dashboard: { title: 'PAYBACK' },
  points: {
    points: '°P',
    transactionLinkText: 'Alle Transaktionen',
    available: 'einlösbar',
    blocked: 'vorgemerkt',
    heading: 'Meine PAYBACK °Punkte',
    info: {
      title: 'Erklärung zu den °Punkten',
      availablePoints:
        'Reguläre °Punkte werden Dir je nach Partnerunternehmen innerhalb weniger Tage gutgeschrieben. Extra°Punkte aus Coupons und Aktionen erhältst Du nicht sofort. Sie sind spätestens 4 Wochen nach Ende der Aktion auf Deinem Konto.',
      blockedPoints:
        '°Punkte, die Du bei den Online-Partnern von PAYBACK sammelst, werden zunächst vorgemerkt. Einlösen kannst Du sie erst nach bis zu 6 Wochen, denn so lange kann es dauern, bis der Online-Shop Deinen Einkauf bestätigt.',
    },
    availablePoints: 'Einlösbare °Punkte',
    blockedPoints: 'Vorgemerkte °Punkte',
  },
  registration: { headline: 'Jetzt online anmelden' },
  thirdPartyEwe: {
    heading: 'Marketing Einverständnis',
    agreed: { label: 'zugestimmt' },
    disagreed: { label: 'abgelehnt' },
    manage: 'Einwilligungserklärungen auf payback.example verwalten',
    agree: 'Zustimmen',
    layer: {
      agree: 'Zustimmen',
      revoke: 'Widerrufen',
      header: { agreed: 'Du hast zugestimmt', disagreed: 'Du hast nicht zugestimmt' },
    },
    details: 'Details anzeigen',
    push: {
      submit: 'Speichern',
      header: 'Mitteilungen',
      text: 'Erfahre sofort von neuen Coupons.',
      checkbox: 'Ich möchte Mitteilungen erhalten',
    },
    changed: {
      agreed: {
        header: 'Danke für Dein Einverständnis',
        info: 'Du erhältst jetzt Angebote, die zu Dir passen.',
        push: { header: 'Mitteilungen aktiviert', info: 'Wir informieren Dich über neue Angebote.' },
      },
      revoked: {
        header: 'Einverständnis widerrufen',
        summary: 'Wir haben Deinen Widerruf gespeichert.',
        info: 'Du kannst jederzeit wieder zustimmen.',
      },
      revoke1: 'Möchtest Du Dein Einverständnis widerrufen?',
      revoke2: 'Du erhältst dann keine persönlichen Angebote mehr.',
    },
  },
  tokenExpired: {
    headline: 'PAYBACK Konto bestätigen',
    text: 'Bestätige Dein Konto, um weiterhin die Services der PAYBACK Kontenverknüpfung bei qv nutzen zu können',
    button: 'Jetzt Konto bestätigen',
  },
  unlink: {
    heading: 'PAYBACK Services',
    details: 'Details anzeigen',
    finalStepHeader: 'Verknüpfung aufgehoben',
    finalStepInfo1: 'Deine Konten sind nicht mehr verknüpft.',
    finalStepInfo2: 'Du kannst sie jederzeit wieder verknüpfen.',
    headline: 'Verknüpfung aufheben',
    activated: 'aktiviert',
    firstStepHeader: 'Möchtest Du die Verknüpfung wirklich aufheben?',
  },
};

/**
 * Derives the translation contract from the German object instead of listing keys by hand, so the
 * two cannot drift apart. Without 'as const' the values widen to string: error.token.expired
 * accepts a sentence in another language, while a missing or misspelled key in a translation
 * literal is a compile error. Adding 'as const' would turn each German sentence into a literal
 * type and make differing translations fail. The check stops at structure. An empty string, a lost
 * {{code}} or a broken <0> pair still compiles, and activation.benefits is just string[], so a
 * list of five entries passes although the German one has six.
 */
export type LoyaltyTexts = typeof deDE;
