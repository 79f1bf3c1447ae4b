/*
 * Decides what the card field shows. The config gives the fixed start, and each change is split
 * into that start and the customer's own part, which alone is checked before the start is put
 * back.
 */
import { CARD_NUMBER_LENGTH, cardNumberWithoutWhiteSpaces } from './card-number';

/** Together they are the fixed start of the field, which the customer can't remove. */
export interface CardInputConfig {
  prefix: string;
  separator: string;
}

const GERMAN_TENANT_ID = '100';

export const cardInputConfig = (tenantId: string, prefixNumber = ''): CardInputConfig =>
  tenantId === GERMAN_TENANT_ID || !prefixNumber
    ? { prefix: '', separator: '' }
    : { prefix: prefixNumber, separator: ' - ' };

export const getFixedStart = ({ prefix, separator }: CardInputConfig) => prefix + separator;

function getCustomersPart(config: CardInputConfig, text: string) {
  const fixedStart = getFixedStart(config);
  // With the separator " - ", "90401 - 123" no longer has its fixed start, so what follows the
  // separator, "123", is kept. An empty start matches any text and cuts nothing off.
  if (text.startsWith(fixedStart)) return text.slice(fixedStart.length);
  const at = text.indexOf(config.separator);
  return at < 0 ? text : text.slice(at + config.separator.length);
}

/** What the field shows after a change; nothing when the change is refused. */
export function formatCardNumberInput(config: CardInputConfig, text: string) {
  const typed = getCustomersPart(config, text);
  if (/[^0-9 ]/.test(typed)) return undefined;
  const digits = cardNumberWithoutWhiteSpaces(typed);
  const { prefix } = config;
  // A pasted full number has 6 + 10 = 16 digits and loses its first six. Without a prefix those 16
  // digits are too many and are refused.
  const isFullNumber = prefix && digits.startsWith(prefix) && digits.length === prefix.length + CARD_NUMBER_LENGTH;
  if (isFullNumber) return getFixedStart(config) + digits.slice(prefix.length);
  return digits.length > CARD_NUMBER_LENGTH ? undefined : getFixedStart(config) + typed;
}
