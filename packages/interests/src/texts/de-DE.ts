/**
 * Holds the German texts of the module, grouped by the place they belong to. The translator takes
 * its type from this object, so a renamed key has to be changed at its callers too. The keys under
 * interestsNames must equal the InterestKey values, because the tiles build the path from them:
 * food leads to interestsNames.food and shows "Ernährung". In the submit texts {{count}} takes the
 * number of interests. The text for a single interest is called submit_one in the upper form, but
 * plain submit in the one under startPage, which also has submit_zero for an empty choice.
 */
export const deDE = {
  error: {
    notAvailable: {
      heading: 'Deine Interessen sind gerade nicht verfügbar',
      text: 'Leider ist ein Fehler aufgetreten. Bitte versuche es später noch einmal.',
      button: 'Erneut versuchen',
    },
  },
  interestsForm: {
    headline: 'Deine Interessen',
    description: 'Wähle aus, was Dich interessiert.',
    submit_one: 'Ein Interesse speichern',
    submit_other: '{{count}} Interessen speichern',
  },
  notifications: {
    success: 'Deine Interessen sind gespeichert.',
    error: 'Deine Interessen konnten nicht gespeichert werden. Bitte versuche es später noch einmal.',
  },
  interestsNames: {
    animal: 'Haustiere',
    baby_and_child: 'Baby & Kind',
    facecare: 'Gesicht',
    food: 'Ernährung',
    hairs: 'Haare',
    makeup: 'Make-up',
  },
  page: {
    headline: 'Deine Interessen',
    text: 'Wähle aus, was Dich interessiert.\nWir zeigen Dir dann zuerst, was zu Dir passt.',
    dataUsage: {
      summary: 'Mit Deiner Auswahl finden wir passende Produkte, Coupons und Artikel für Dich.',
      showMoreLink: 'Mehr zur Datennutzung',
    },
  },
  layer: {
    closeButton: 'Zurück zu Deinen Interessen',
    noContentHeader: 'Gerade nicht verfügbar',
    noContentText:
      'Leider können wir Dir die Informationen zur Datennutzung gerade nicht zeigen. Bitte versuche es später noch einmal.',
  },
  startPage: {
    dontShowAgain: 'Nicht mehr anzeigen',
    thankYouCard: {
      headline: 'Danke für Deine Auswahl',
      close: 'Schließen',
      cta: 'Jetzt können wir Dir zeigen, was zu Dir passt. Am besten fängst Du mit Deinen Coupons an.',
      go_to_coupons: 'Zu den Coupons',
    },
    interestsForm: {
      headline: 'Was interessiert Dich?',
      cta: 'Wähle aus, was zu Dir passt. Wir zeigen es Dir dann zuerst.',
      error: 'Deine Auswahl konnte nicht gespeichert werden. Bitte versuche es später noch einmal.',
      submit_zero: 'Noch nichts ausgewählt',
      submit: 'Ein Interesse speichern',
      submit_other: '{{count}} Interessen speichern',
    },
  },
};
