import { type Page, page, text } from './modules';
import { checks, h3, mail, p, strong, ul } from './rich-text';

/** The texts of the loyalty card's consents, in the version that the sample bindings name. */
export const loyaltyConsents: Record<string, Page> = {
  payback_ewe_serviceagreement_v1: page(
    'Services der Kundenkarte',
    text(
      p('Du hast Deine Kundenkarte mit Deinem qv-Konto verknüpft. Damit kannst Du'),
      checks(
        'Coupons in der App aktivieren und bei qv einlösen,',
        'bei jedem Einkauf automatisch Punkte sammeln,',
        'Deinen Punktestand und passende Empfehlungen sehen.',
      ),
      h3('Welche Daten wir dafür austauschen'),
      p(
        'Wir erhalten vom Betreiber des Programms Deine Kundennummer, Deinen Punktestand und Deine Coupons. Er erfährt von uns, wann und für welchen Betrag Du eingekauft hast.',
      ),
      h3('Wenn Du widerrufst'),
      p(
        'Wir heben die Verknüpfung sofort auf. ',
        strong('Deine Punkte bleiben Dir erhalten'),
        ', und Du kannst die Karte jederzeit wieder verknüpfen.',
      ),
    ),
  ),
  payback_ewe_3rdparty_v1: page(
    'Marketing Einverständnis',
    text(
      p(
        'Ich bin damit einverstanden, dass qv die Daten meiner Kundenkarte nutzt, um mir Angebote zu machen, die zu meinen Einkäufen passen.',
      ),
      h3('Dazu gehören'),
      ul(
        'mein Name, meine Anschrift und meine E-Mail-Adresse',
        'meine Einkäufe bei qv, im Markt und online',
        'die Coupons, die ich aktiviert oder eingelöst habe',
      ),
      h3('Freiwillig und widerruflich'),
      p('Punkte sammle ich auch ohne dieses Einverständnis. Ich kann es hier ', strong('jederzeit widerrufen'), '.'),
      p('Fragen zum Datenschutz beantwortet qv unter ', mail('datenschutz@qv.example'), '.'),
    ),
  ),
};
