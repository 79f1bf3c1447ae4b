/*
 * Gives the Macedonian wording for the design system's controls, in Cyrillic script and with the
 * same keys as the German object.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * The share dialog's title uses the quotation marks „ and “ and ends without dots, so code must
 * not count on the same punctuation in each language. Placeholder names stay in Latin letters,
 * since i18next matches them exactly: position 3 gives "Оди на елемент 3".
 */
export const mkMK: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Затвори' },
    slider: {
      arrow: { prev: 'Претходен елемент', next: 'Следен елемент' },
      paging: 'Оди на елемент {{position}}',
    },
    switch: { title: 'Префрли' },
    loading: { title: 'Почекајте, содржината се вчитува' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Предлог за пребарување',
        tabAhead: 'Внеси го предлогот {{suggestion}} во полето за пребарување',
        mobileLayer: { closeButtonTitle: 'Затвори го пребарувањето' },
      },
      title: 'Поле за пребарување',
      placeholder: 'Што барате?',
      clear: 'Избриши го бараниот поим',
      submit: 'Пребарај',
    },
    rangeSlider: { from: 'од', to: 'до' },
    emptyView: {
      defaultHeadline: 'Жал ни е!',
      defaultText: 'Настана проблем.',
    },
    numberStepper: {
      plusButton: 'Зголеми ја количината',
      minusButton: 'Намали ја количината',
      selectButton: 'Избери количина',
    },
    dropdown: { done: 'Готово' },
    shareButton: { dialogTitle: 'Сподели „{{title}}“' },
  },
};
