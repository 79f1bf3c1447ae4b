/*
 * Registers the button and page texts under separate namespaces and offers a translator for each.
 * Importing the module registers nothing; initShoppinglistI18n does.
 */
import { addTexts, once, translator } from '@qv/core';
import type { deDE } from './de-DE';
import { buttonSources, pageSources } from './sources';

export const BUTTON_NAMESPACE = 'shoppinglist-button';
export const PAGE_NAMESPACE = 'shoppinglist-page';

export const initShoppinglistI18n = once(() => {
  addTexts(BUTTON_NAMESPACE, () => buttonSources);
  addTexts(PAGE_NAMESPACE, () => pageSources);
});

/**
 * The German texts serve as the type of the keys.
 */
export const buttonText = translator<typeof deDE.button>(BUTTON_NAMESPACE);
export const pageText = translator<typeof deDE.page>(PAGE_NAMESPACE);

/**
 * Holds no React state; t is the same function on each render.
 */
export const useButtonTranslation = () => ({ t: buttonText });
export const usePageTranslation = () => ({ t: pageText });
