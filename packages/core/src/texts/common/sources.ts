/*
 * Pairs the German locale with a function that returns its bundle when called.
 */
import { deDE } from './de-DE';

export const commonTexts = {
  'de-DE': () => deDE,
};
