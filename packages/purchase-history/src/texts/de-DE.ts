/*
 * Holds the German wording for the purchase history and at the same time defines the shape that
 * the other languages are typed against. Adding, renaming or removing a key here changes
 * PurchaseHistoryTexts, so the other language objects have to follow.
 */
import type { Texts } from '@qv/core';

/**
 * Has no annotation, so that its type is inferred from the literal. The item count in
 * descriptionText is plain text with a German thousands dot: 3.000 means three thousand.
 */
export const deDE = {
  noPurchaseHistory: {
    title: 'Du hast hier noch keine Einkäufe',
    descriptionText:
      'Sobald Du online bei qv shoppst oder die qv-App vor Ort an der Kasse scannst, findest Du hier Deine Einkäufe.\n\nEntdecke all Deine Lieblingsprodukte aus dem qv-Markt sowie über 3.000 exklusive Artikel online',
    buttonText: 'Lass Dich inspirieren',
  },
  errorView: {
    title: 'Entschuldigung...',
    descriptionText: 'Beim Laden der Seite ist ein Fehler aufgetreten. Bitte versuche es in einigen Minuten erneut.',
    buttonText: 'Zurück zu Mein Konto',
  },
  listOverview: {
    errorText:
      'Leider können gerade nicht alle Deine Einkäufe angezeigt werden. Versuche die Liste später erneut zu laden.',
  },
  hintView: {
    title: 'Melde Dich an, um alle Deine Einkäufe sehen zu können',
    benefits: {
      benefit1: 'Schneller Wiederkauf Deiner Lieblingsprodukte',
      benefit2: 'Bestellstatus einsehen und Retoure vorbereiten',
      benefit3: 'Einsehen von Rechnungen, eBons und erhaltenen Vorteilen',
    },
    buttonText: 'Jetzt anmelden',
  },
  surveyLink: { text: 'Einkauf bewerten. Gutschein gewinnen.' },
  surveyLinkScreen: {
    heading: 'Einkauf bei qv bewerten',
    text: 'Welchen Einkauf möchtest Du bewerten?',
    inStore: 'Einkauf im Markt',
    online: 'Online-Bestellung',
  },
};

/**
 * Without as const the values in deDE are inferred as string, so the type carries the key
 * structure but not the German sentences.
 */
export type PurchaseHistoryTexts = Texts<typeof deDE>;
