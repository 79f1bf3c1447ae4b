/*
 * Holds the German wording for a single store purchase, its errors and the logged-out view, and
 * sets the shape for the other languages in this folder. New keys added here become part of
 * EbonTexts, so the other objects need them too.
 */
import type { Texts } from '@qv/core';

/**
 * The names inside the double braces are shared by all languages and by the code that fills them,
 * so renaming one means changing it everywhere. error.download has only a text, whereas general
 * and notFound also carry a heading and a button.
 */
export const deDE = {
  ebon: {
    title: 'Im Markt eingekauft',
    date: 'Am {{date}}',
    heading: { followUpOrder: 'Nacherfassung vom {{date}}' },
    total: 'Summe',
    download: 'Kassenbon als PDF',
    discount: 'Erhaltener Preisvorteil',
    fixExchangeRate: 'Fester Wechselkurs',
    paybackPoints: 'Erhaltene PAYBACK Punkte',
    products: {
      header: 'Gekaufte Produkte',
      text: 'Produkte, die nur in der Filiale verkauft werden oder nicht mehr im Sortiment sind, werden nicht angezeigt.',
    },
    address: 'qv-tolvane',
  },
  error: {
    general: {
      heading: 'Entschuldigung...',
      text: 'Beim Laden der Seite ist ein Fehler aufgetreten. Bitte versuche es in einigen Minuten erneut.',
      buttonText: 'Zurück zu Mein Konto',
    },
    notFound: {
      heading: 'Entschuldigung...',
      text: 'Es konnte kein Einkauf mit der Nummer {{ebonId}} gefunden werden.',
      buttonText: 'Zur Einkaufsübersicht',
    },
    download: { text: 'Beim Laden der Datei ist ein Fehler aufgetreten. Bitte versuche es in einigen Minuten erneut.' },
  },
  loggedOut: {
    title: 'Alle Markt-Einkäufe im Überblick',
    benefit1: 'Markt-Einkäufe und eBons einsehen',
    benefit2: 'Erhaltener Preisvorteil und PAYBACK Punkte auf einen Blick erkennen',
    benefit3: 'Gekaufte Produkte bequem wiederkaufen',
    login: 'Jetzt anmelden',
  },
};

/**
 * Describes keys only: the values are plain strings to the compiler, so a misspelled {{date}} in a
 * translation would not be caught by this type.
 */
export type EbonTexts = Texts<typeof deDE>;
