/*
 * Holds the design system's Bulgarian texts, in the shape that the type from `de-DE` sets.
 * Components reach them by path, as Switch does with `ds.switch.title`, so keys have to stay as
 * they are.
 */
import type { DesignSystemTexts } from './de-DE';

/**
 * Names in double braces are placeholders for values and must not be translated. The position
 * follows its noun here: "Към елемент 3".
 */
export const bgBG: DesignSystemTexts = {
  ds: {
    layer: { closeButton: 'Затвори' },
    slider: {
      arrow: { prev: 'Предишен елемент', next: 'Следващ елемент' },
      paging: 'Към елемент {{position}}',
    },
    switch: { title: 'Превключи' },
    loading: { title: 'Моля, изчакайте, съдържанието се зарежда' },
    searchForm: {
      suggestions: {
        ariaLabel: 'Предложение за търсене',
        tabAhead: 'Въведи предложението {{suggestion}} в полето за търсене',
        mobileLayer: { closeButtonTitle: 'Затвори търсенето' },
      },
      title: 'Поле за търсене',
      placeholder: 'Какво търсите?',
      clear: 'Изчисти търсенето',
      submit: 'Търси',
    },
    rangeSlider: { from: 'от', to: 'до' },
    emptyView: {
      defaultHeadline: 'Съжаляваме!',
      defaultText: 'Възникна проблем.',
    },
    numberStepper: {
      plusButton: 'Увеличи количеството',
      minusButton: 'Намали количеството',
      selectButton: 'Избери количество',
    },
    dropdown: { done: 'Готово' },
    shareButton: { dialogTitle: 'Сподели "{{title}}"...' },
  },
};
