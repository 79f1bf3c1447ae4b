// The countries to which the shop pays money back.
const lengths: Record<string, number> = {
  AT: 20,
  BA: 20,
  BG: 22,
  CZ: 24,
  DE: 22,
  HR: 21,
  HU: 28,
  IT: 27,
  PL: 28,
  RO: 24,
  RS: 22,
  SI: 19,
  SK: 24,
};
// They can pass the checksum, but no bank gives them out.
const REFUSED_CHECK_DIGITS = ['00', '01', '99'];

export const normalizeIban = (text: string) => text.toUpperCase().replace(/[^A-Z0-9]/g, '');

// Piece by piece: the whole number has more digits than can be counted exactly.
const modulo97 = (digits: string) =>
  (digits.match(/.{1,7}/g) ?? []).reduce((remainder, slice) => Number(`${remainder}${slice}`) % 97, 0);

/** ISO 13616, for a text without blanks and in capitals. */
export function isValidIBANNumber(text: string): boolean {
  const [, country = '', checkDigits = '', account = ''] = /^([A-Z]{2})(\d{2})([A-Z0-9]+)$/.exec(text) ?? [];
  if (text.length !== lengths[country] || REFUSED_CHECK_DIGITS.includes(checkDigits)) return false;
  const digits = (account + country + checkDigits).replace(/[A-Z]/g, letter => String(Number.parseInt(letter, 36)));
  return modulo97(digits) === 1;
}
