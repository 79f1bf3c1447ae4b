/*
 * Gives the Austrian German wording for the purchase history. It is a full set of texts of its own
 * and takes only its type from deDE, so a change to a German sentence does not carry over and must
 * be repeated here where it applies.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * Addresses the customer as Sie where deDE uses Du, and says Filiale and Kassa for Markt and
 * Kasse. The item count in descriptionText differs as well, 2.000 here against 3.000 there, so do
 * not copy it across.
 */
export const deAT: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Sie haben hier noch keine Einkäufe',
    descriptionText:
      'Sobald Sie online bei qv einkaufen oder die Mein qv-App in der Filiale an der Kassa scannen, finden Sie hier Ihre Einkäufe.\n\nEntdecken Sie all Ihre Lieblingsprodukte aus der qv Filiale sowie über 2.000\nexklusive Artikel online',
    buttonText: 'Lassen Sie sich inspirieren',
  },
  errorView: {
    title: 'Entschuldigung...',
    descriptionText:
      'Beim Laden der Seite ist ein Fehler aufgetreten. Bitte versuchen Sie es in einigen Minuten erneut.',
    buttonText: 'Zum Mein qv Konto',
  },
  listOverview: {
    errorText:
      'Leider können gerade nicht alle Ihre Einkäufe angezeigt werden. Versuchen Sie, die Liste später erneut zu laden.',
  },
  hintView: {
    title: 'Melden Sie sich an, um alle Ihre Einkäufe sehen zu können',
    benefits: {
      benefit1: 'Schneller Wiederkauf Ihrer Lieblingsprodukte',
      benefit2: 'Bestellstatus einsehen und Retoure vorbereiten',
      benefit3: 'Einsehen von Rechnungen, eBons und erhaltenen Vorteilen',
    },
    buttonText: 'Jetzt anmelden',
  },
  surveyLink: { text: 'Einkauf bewerten. Gutschein gewinnen.' },
  surveyLinkScreen: {
    heading: 'Einkauf bei qv bewerten',
    text: 'Welchen Einkauf möchten Sie bewerten?',
    inStore: 'Einkauf in der Filiale',
    online: 'Online-Bestellung',
  },
};
