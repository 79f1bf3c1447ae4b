/**
 * Holds the German texts, grouped by screen; the shape of deDE also yields the keys that the
 * lookup accepts. Both groups share the title and four benefits, and the logged-out one adds a
 * fifth.
 */
const title = 'lumeno-Vorteile für Schwangere und Familien';
const benefits = {
  benefit1: 'Wertvolle Coupons für den Familieneinkauf',
  benefit2: 'Willkommens- und Geburtstagsgeschenke',
  benefit3: 'Ausgewählte Gewinnspiele und Produkttests',
  benefit4: 'Informative Newsletter',
};

export const deDE = {
  loggedOut: {
    title,
    benefits: { ...benefits, benefit5: 'Jetzt mit qv-Konto teilnehmen' },
    buttonText: 'Jetzt anmelden',
  },
  registration: { title, benefits, buttonText: 'Jetzt lumeno freischalten', webViewTitle: 'lumeno' },
};
