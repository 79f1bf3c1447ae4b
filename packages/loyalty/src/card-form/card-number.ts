/** The customer number: the end of a card's full number, and all that is ever sent of it. */
export const CARD_NUMBER_LENGTH = 10;

export const cardNumberWithoutWhiteSpaces = (text: string) => text.replace(/ /g, '');

export const cardNumberWithoutPrefix = (text: string) =>
  cardNumberWithoutWhiteSpaces(text.replace(/-/g, '')).slice(-CARD_NUMBER_LENGTH);

export const isValidLength = (value: string, fixedStart: string) =>
  cardNumberWithoutWhiteSpaces(value).length === cardNumberWithoutWhiteSpaces(fixedStart).length + CARD_NUMBER_LENGTH;

/** The check digit covers the full number, also where the field shows no prefix. */
export function isValidLuhn(digits: string, countryNumber = '', prefixNumber = '') {
  if (!digits.startsWith(countryNumber)) return false;
  const sum = [...(prefixNumber + digits)]
    .reverse()
    .map((digit, position) => Number(digit) * (position % 2 === 1 ? 2 : 1))
    .reduce((total, value) => total + (value > 9 ? value - 9 : value), 0);
  return sum % 10 === 0;
}

/** The page of the customer's account on which this card is bound, or confirmed again. */
export const buildAccountRedirectUrl = (accountUrl: string, cardNumber: string) =>
  `${accountUrl}/redirect?cardNumber=${encodeURIComponent(cardNumberWithoutPrefix(cardNumber))}`;
