/*
 * Gives the Austrian German wording for a single store purchase, its errors and the logged-out
 * view. Only the type is shared with deDE, so sentences that read the same in both are separate
 * copies and have to be edited twice.
 */
import type { EbonTexts } from './de-DE';

/**
 * Uses Sie, Filiale and Kassabon where deDE has Du, Markt and Kassenbon. products.text names only
 * products sold solely in stores, while the German text also covers those no longer in the range.
 */
export const deAT: EbonTexts = {
  ebon: {
    title: 'In der qv Filiale eingekauft',
    date: 'Am {{date}}',
    heading: { followUpOrder: 'Nacherfassung vom {{date}}' },
    total: 'Summe',
    download: 'Kassabon als PDF',
    discount: 'Erhaltener Preisvorteil',
    fixExchangeRate: 'Fester Wechselkurs',
    paybackPoints: 'Erhaltene PAYBACK Punkte',
    products: {
      header: 'Gekaufte Produkte',
      text: 'Produkte, die nur in der Filiale verkauft werden, werden nicht angezeigt.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Entschuldigung...',
      text: 'Beim Laden der Seite ist ein Fehler aufgetreten. Bitte versuchen Sie es in einigen Minuten erneut.',
      buttonText: 'Zum Mein qv Konto',
    },
    notFound: {
      heading: 'Entschuldigung...',
      text: 'Es konnte kein Einkauf mit der Nummer {{ebonId}} gefunden werden.',
      buttonText: 'Zur Einkaufsübersicht',
    },
    download: {
      text: 'Beim Laden der Datei ist ein Fehler aufgetreten. Bitte versuchen Sie es in einigen Minuten erneut.',
    },
  },
  loggedOut: {
    title: 'Alle Filial-Einkäufe im Überblick',
    benefit1: 'Filial-Einkäufe und eBons einsehen',
    benefit2: 'Erhaltenen Preisvorteil und PAYBACK Punkte auf einen Blick erkennen',
    benefit3: 'Gekaufte Produkte bequem wiederkaufen',
    login: 'Jetzt anmelden',
  },
};
