/*
 * Runs typed texts through the two accept functions and compares what would be sent, where
 * `undefined` stands for a refusal. The first IBAN row shows that separators and small letters are
 * no obstacle.
 */
import { acceptIban, acceptPersonalId } from './field-states';

test.each([
  ['de89 3704-0044 0532 0130.00', 'DE89370400440532013000'],
  ['IT60X0542811101000000123456', 'IT60X0542811101000000123456'],
  ['HU42117730161111101800000000', 'HU42117730161111101800000000'],
  ['DE89370400440532013001', undefined],
  [' - ', undefined],
  // The checksums of these are right: another country, a digit too many, check digits that stand for 02.
  ['MK07250120000058984', undefined],
  ['DE360000000000000000000', undefined],
  ['DE99120300000000202051', undefined],
])('the IBAN "%s" is sent as %s', (typed, sent) => expect(acceptIban(typed)).toBe(sent));

// Two digits, a colon, then 3 to 17 digits: the second and third rows sit on both sides of the
// upper limit.
test.each([
  [' 20:123 ', '20:123'],
  ['20:12345678901234567', '20:12345678901234567'],
  ['20:123456789012345678', undefined],
  ['20:12', undefined],
  ['20123', undefined],
  ['200:123', undefined],
  ['20:12a4', undefined],
])('the personal id "%s" is sent as %s', (typed, sent) => expect(acceptPersonalId(typed)).toBe(sent));
