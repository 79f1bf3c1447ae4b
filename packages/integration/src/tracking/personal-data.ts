// Longer words stand before the shorter ones that they begin with.
const personalData = new RegExp(
  [
    'password',
    'passwort',
    'passwd',
    'pass',
    'pwd',
    'telefon',
    'telephone',
    'phone',
    'vorname',
    'nachname',
    'surname',
    'firstname',
    'lastname',
    'street',
    'strasse',
    'straße',
    'hausnummer',
    'housenumber',
    'email',
    'mail',
    'customerid',
    'birthDate',
  ].join('|'),
  'gi',
);

/** A customer's own words may be tracked only when they say nothing about a person; otherwise the tracked text names what they spoke of. */
export function removePiiData(text: string): string {
  const found = text.match(personalData);
  return found ? `String got filtered because it includes information about: ${found.join(',')}` : text;
}
