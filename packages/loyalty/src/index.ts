import { initializeLoyaltyTexts } from './texts/translations';

/** "PaybackScreen" and its help pages. */
export function initPaybackModule() {
  initializeLoyaltyTexts();
}
