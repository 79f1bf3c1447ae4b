export const deDE = {
  error: {
    unspecifiedError: 'Es ist ein Fehler aufgetreten. Bitte versuche es später noch einmal.',
    missingPoints: 'Dein Punktestand kann gerade nicht angezeigt werden.',
  },
  app: {
    webViewTitle: 'PAYBACK',
    accountbinding: {
      benefits: {
        benefit1: 'PAYBACK Coupons in der App aktivieren und bei qv einlösen',
        benefit2: 'Beim Einkauf in der App und auf qv.de automatisch °Punkte sammeln',
        benefit3: 'Individuelle Produktempfehlungen erhalten',
      },
    },
    bindingPage: {
      heading: 'Mein qv-Konto mit PAYBACK verknüpfen',
      numberField: {
        fieldLabel: 'PAYBACK Kundennummer',
        hintText: 'Wo finde ich meine PAYBACK Kundennummer?',
        bindingButton: 'Konten verknüpfen',
        errorLength: 'Die PAYBACK Kundennummer muss aus 10 Ziffern bestehen',
        errorInvalid: 'Die PAYBACK Kundennummer ist ungültig',
        errorAlreadyTaken: 'Die PAYBACK Kundennummer ist bereits mit einem anderen qv-Konto verknüpft',
      },
      noPaybackCustomer: {
        headingNoPaybackCustomer: 'Noch kein PAYBACK Kunde?',
        buttonSignUpForPayback: 'Jetzt online anmelden',
      },
    },
    loginHintView: { heading: 'Mein qv-Konto mit PAYBACK verknüpfen', loginButton: 'Jetzt anmelden' },
    reactivation: {
      heading: 'PAYBACK Konto bestätigen',
      hintText: 'Bestätige Dein Konto, um weiterhin die Services der PAYBACK Kontenverknüpfung bei qv nutzen zu können',
      buttonText: 'Jetzt Konto bestätigen',
    },
    pointCard: {
      points: '°P',
      customerNumber: 'Kundennummer:',
      editOnPayback: 'Meine Daten auf PAYBACK.de verwalten',
      allTransactions: 'Alle Transaktionen',
      available: 'einlösbar',
      blocked: 'vorgemerkt',
    },
    pointView: {
      settings: {
        heading: 'Einstellungen',
        services: 'PAYBACK Services bei qv <0>aktiviert</0>',
        ewe: 'Marketing Einverständnis',
        accepted: 'zugestimmt',
        rejected: 'abgelehnt',
        agreementsOnPayback: 'Einwilligungserklärungen auf PAYBACK.de verwalten',
      },
      contentEWE: {
        headings: { services: 'PAYBACK Services', thirdParty: 'Marketing Einverständnis' },
        agree: 'Zustimmen',
        reject: 'Widerrufen',
        cancel: 'Abbrechen',
        error: { heading: 'Entschuldigung...', subText: 'Der Inhalt konnte nicht gefunden werden' },
      },
    },
    cardNumberHelpView: {
      nativeHeading: 'Kundennummer',
      heading: 'Wo finde ich meine PAYBACK Kundennummer?',
      text: 'Es gibt mehrere Möglichkeiten Deine PAYBACK Kundennummer einzusehen:',
      element1: '1. In der PAYBACK App oder auf PAYBACK.de',
      element2: '2. In E-Mails oder Newslettern',
      element3: '3. Auf der PAYBACK Karte',
    },
    paybackPointsHelpView: {
      nativeHeading: 'Meine PAYBACK °Punkte',
      heading: 'Erklärung zu den °Punkten',
      availablePoints: {
        heading: 'Einlösbare °Punkte',
        text: 'Reguläre °Punkte werden Dir je nach Partnerunternehmen innerhalb weniger Tage gutgeschrieben. Extra-°Punkte aus Coupons und Aktionen erhältst Du nicht sofort. Sie sind spätestens 4 Wochen nach Ende der Aktion auf Deinem Konto.',
      },
      blockedPoints: {
        heading: 'Vorgemerkte °Punkte',
        text: '°Punkte, die Du bei den Online-Partnern von PAYBACK sammelst, werden zunächst vorgemerkt. Einlösen kannst Du sie erst nach bis zu 6 Wochen, denn so lange kann es dauern, bis der Online-Shop Deinen Einkauf bestätigt.',
      },
    },
  },
};
