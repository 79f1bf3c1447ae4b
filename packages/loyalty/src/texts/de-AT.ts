/*
 * Supplies the Austrian German wording for the loyalty screens as one constant object, with no
 * logic of its own. Its shape comes from the German texts in de-DE, so a key added, renamed or
 * dropped there has to be matched here before the package type-checks again. The import is
 * type-only and disappears at runtime: no German string is pulled in, and a text left out here
 * would not fall back to the German one. Callers pick a text by its path, such as
 * error.token.expired, and fill placeholders or tags themselves, since the values are plain
 * strings.
 */
import type { LoyaltyTexts } from './de-DE';

/**
 * Differs from de-DE in more than spelling, so copying a changed German sentence across is not
 * enough. Customers are addressed with the formal Sie instead of Du, the links name Austrian
 * hosts, and the word Punkte is written without the degree sign, though the short unit stays '°P'.
 * Several sentences exist twice, once under app and once in the later groups: the 4-week and
 * 6-week waiting times stand in app.paybackPointsHelpView and again in points.info, and the first
 * three entries of activation.benefits repeat benefit1 to benefit3. Edit both places, or the two
 * paths will tell customers different things.
 */
export const deAT: LoyaltyTexts = {
  app: {
    webViewTitle: 'PAYBACK',
    pointCard: {
      points: '°P',
      customerNumber: 'Kartennummer:',
      editOnPayback: 'Meine Daten auf at.payback.example verwalten',
      allTransactions: 'Alle Transaktionen',
      available: 'einlösbar',
      blocked: 'vorgemerkt',
    },
    accountbinding: {
      benefits: {
        benefit1: 'PAYBACK Coupons in der App aktivieren und bei qv einlösen',
        benefit2: 'Beim Einkauf in der App und auf at.qv.example automatisch Punkte sammeln',
        benefit3: 'Individuelle Produktempfehlungen erhalten',
      },
    },
    bindingPage: {
      heading: 'Mein qv Konto mit PAYBACK verknüpfen',
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Noch kein PAYBACK Kunde?',
        buttonSignUpForPayback: 'Jetzt online anmelden',
      },
      numberField: {
        fieldLabel: 'PAYBACK Kartennummer',
        hintText: 'Wo finde ich Meine PAYBACK Kartennummer?',
        bindingButton: 'Konten verknüpfen',
        errorLength: 'Die PAYBACK Kartennummer muss aus 10 Ziffern bestehen',
        errorInvalid: 'Die PAYBACK Kartennummer ist ungültig',
        errorAlreadyTaken: 'Die PAYBACK Kundennummer ist bereits mit einem anderen qv Konto verknüpft',
        fieldPlaceholder: '10 Ziffern',
      },
      appSwitch: 'Automatisch über die <0>PAYBACK APP</0>',
    },
    loginHintView: {
      heading: 'Mein qv Konto mit PAYBACK verknüpfen',
      loginButton: 'Jetzt anmelden',
      buttonHint: 'Melden Sie sich an, um Ihre Konten zu verknüpfen.',
    },
    cardNumberHelpView: {
      heading: 'Wo finde ich Meine PAYBACK Kartennummer?',
      nativeHeading: 'Kartennummer',
      text: 'Es gibt mehrere Möglichkeiten Ihre PAYBACK Kartennummer einzusehen:',
      element1: '1. In der PAYBACK App oder auf at.payback.example',
      element2: '2. In E-Mails oder Newslettern',
      element3: '3. Auf der PAYBACK Karte',
    },
    reactivation: {
      heading: 'PAYBACK Konto bestätigen',
      hintText:
        'Bestätigen Sie Ihr Konto, um weiterhin die Services der PAYBACK Kontenverknüpfung bei qv nutzen zu können',
      buttonText: 'Jetzt Konto bestätigen',
    },
    pointView: {
      settings: {
        heading: 'Einstellungen',
        services: 'PAYBACK Services bei qv <0>aktiviert</0>',
        ewe: 'Marketing Einverständnis',
        accepted: 'zugestimmt',
        rejected: 'abgelehnt',
        agreementsOnPayback: 'Einwilligungserklärungen auf at.payback.example verwalten',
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
      nativeHeading: 'Meine PAYBACK Punkte',
      heading: 'Erklärung zu den Punkten',
      availablePoints: {
        heading: 'Einlösbare Punkte',
        text: 'Reguläre Punkte werden Ihnen je nach Partnerunternehmen innerhalb weniger Tage gutgeschrieben. Extra-Punkte aus Coupons und Aktionen erhalten Sie nicht sofort. Diese sind spätestens 4 Wochen nach Ende der Aktion auf Ihrem Konto.',
      },
      blockedPoints: {
        heading: 'Vorgemerkte Punkte',
        text: 'Punkte, die Sie bei den Online-Partnern von PAYBACK sammeln, werden zunächst vorgemerkt. Einlösen können Sie diese erst nach bis zu 6 Wochen, denn so lange kann es dauern, bis der Online-Shop Ihren Einkauf bestätigt.',
      },
      back: 'Zurück',
    },
  },
  error: {
    activation: { conflict: 'Die PAYBACK Kartennummer ist bereits mit einem anderen qv Konto verknüpft' },
    noContentError: 'Der Inhalt konnte nicht gefunden werden',
    unspecifiedError: 'Es ist ein Fehler aufgetreten. Bitte versuchen Sie es später noch einmal.',
    missingPoints: 'Ihre Punkte können gerade nicht angezeigt werden.',
    notAvailableError: 'PAYBACK ist gerade nicht erreichbar.',
    token: { expired: 'Ihre Kontenverknüpfung ist abgelaufen.' },
    thirdpartyeweversion: 'Der Fehler {{code}} ist aufgetreten. Bitte wenden Sie sich an das <0>qv Kundenservice</0>.',
  },
  loading: 'Wird geladen …',
  cancel: 'Abbrechen',
  close: 'Schließen',
  back: 'Zurück',
  yes: 'Ja',
  no: 'Nein',
  payback: {
    downtime: {
      headline: 'Wartungsarbeiten',
      text1: 'Wir sind bald wieder für Sie da.',
      text2: 'Bitte versuchen Sie es später noch einmal.',
    },
  },
  accountbinding: {
    activated: {
      header: 'Ihre Konten sind verknüpft',
      info: 'Ab jetzt sammeln Sie bei jedem Einkauf automatisch Punkte.',
    },
    unlinked: {
      header: 'Verknüpfung aufgehoben',
      summary: 'Ihre Konten sind nicht mehr verknüpft.',
      info: 'Sie können die Konten jederzeit wieder verknüpfen.',
    },
  },
  activation: {
    payback: 'PAYBACK',
    benefits: [
      'PAYBACK Coupons in der App aktivieren und bei qv einlösen',
      'Beim Einkauf in der App und auf at.qv.example automatisch Punkte sammeln',
      'Individuelle Produktempfehlungen erhalten',
      'Punktestand immer im Blick',
      'Einkäufe auf einen Blick',
      'Keine Aktion mehr verpassen',
    ],
    headline: 'Mein qv Konto mit PAYBACK verknüpfen',
    register: { text: 'Noch kein PAYBACK Kunde?', linkText: 'Jetzt online anmelden' },
    cardnumber: 'PAYBACK Kartennummer',
    button: 'Konten verknüpfen',
    text: 'Geben Sie die 10 Ziffern Ihrer Kartennummer ein.',
  },
  cardnumber: {
    wronglength: 'Die PAYBACK Kartennummer muss aus 10 Ziffern bestehen',
    invalid: 'Die PAYBACK Kartennummer ist ungültig',
    notavailable: 'Die PAYBACK Kartennummer ist bereits mit einem anderen qv Konto verknüpft',
  },
  coupons: { heading: 'Meine Coupons', comingsoon: 'Bald verfügbar' },
  customer: {
    data: {
      linkText: 'Meine Daten auf at.payback.example verwalten',
      cardNumber: 'Kartennummer',
      heading: 'Meine Daten',
    },
  },
  dashboard: { title: 'PAYBACK' },
  points: {
    points: '°P',
    transactionLinkText: 'Alle Transaktionen',
    available: 'einlösbar',
    blocked: 'vorgemerkt',
    heading: 'Meine PAYBACK Punkte',
    info: {
      title: 'Erklärung zu den Punkten',
      availablePoints:
        'Reguläre Punkte werden Ihnen je nach Partnerunternehmen innerhalb weniger Tage gutgeschrieben. Extra-Punkte aus Coupons und Aktionen erhalten Sie nicht sofort. Diese sind spätestens 4 Wochen nach Ende der Aktion auf Ihrem Konto.',
      blockedPoints:
        'Punkte, die Sie bei den Online-Partnern von PAYBACK sammeln, werden zunächst vorgemerkt. Einlösen können Sie diese erst nach bis zu 6 Wochen, denn so lange kann es dauern, bis der Online-Shop Ihren Einkauf bestätigt.',
    },
    availablePoints: 'Einlösbare Punkte',
    blockedPoints: 'Vorgemerkte Punkte',
  },
  registration: { headline: 'Jetzt online anmelden' },
  thirdPartyEwe: {
    heading: 'Marketing Einverständnis',
    agreed: { label: 'zugestimmt' },
    disagreed: { label: 'abgelehnt' },
    manage: 'Einwilligungserklärungen auf at.payback.example verwalten',
    agree: 'Zustimmen',
    layer: {
      agree: 'Zustimmen',
      revoke: 'Widerrufen',
      header: { agreed: 'Sie haben zugestimmt', disagreed: 'Sie haben nicht zugestimmt' },
    },
    details: 'Details anzeigen',
    push: {
      submit: 'Speichern',
      header: 'Mitteilungen',
      text: 'Erfahren Sie sofort von neuen Coupons.',
      checkbox: 'Ich möchte Mitteilungen erhalten',
    },
    changed: {
      agreed: {
        header: 'Danke für Ihr Einverständnis',
        info: 'Sie erhalten jetzt Angebote, die zu Ihnen passen.',
        push: { header: 'Mitteilungen aktiviert', info: 'Wir informieren Sie über neue Angebote.' },
      },
      revoked: {
        header: 'Einverständnis widerrufen',
        summary: 'Wir haben Ihren Widerruf gespeichert.',
        info: 'Sie können jederzeit wieder zustimmen.',
      },
      revoke1: 'Möchten Sie Ihr Einverständnis widerrufen?',
      revoke2: 'Sie erhalten dann keine persönlichen Angebote mehr.',
    },
  },
  tokenExpired: {
    headline: 'PAYBACK Konto bestätigen',
    text: 'Bestätigen Sie Ihr Konto, um weiterhin die Services der PAYBACK Kontenverknüpfung bei qv nutzen zu können',
    button: 'Jetzt Konto bestätigen',
  },
  unlink: {
    heading: 'PAYBACK Services',
    details: 'Details anzeigen',
    finalStepHeader: 'Verknüpfung aufgehoben',
    finalStepInfo1: 'Ihre Konten sind nicht mehr verknüpft.',
    finalStepInfo2: 'Sie können die Konten jederzeit wieder verknüpfen.',
    headline: 'Verknüpfung aufheben',
    activated: 'aktiviert',
    firstStepHeader: 'Möchten Sie die Verknüpfung wirklich aufheben?',
  },
};
