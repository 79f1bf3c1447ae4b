/*
 * Holds the core's Bulgarian texts as one tree, typed like the German one so that both are read by
 * the same keys.
 */
import type { CommonTexts } from './de-DE';

/**
 * Shared by the hint without a connection and the error '10-00', so that both give the same
 * advice.
 */
const checkConnection = 'Нужна е активна интернет връзка. Моля, проверете настройките за мобилни данни или Wi-Fi.';

/**
 * Codes under `specificMessages` are looked up by path, such as 'error.specificMessages.00-01', so
 * renaming one loses its message.
 */
export const bgBG: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Няма интернет връзка',
      message: checkConnection,
      buttonTitle: 'Опитайте отново',
    },
    error: {
      title: 'Възникна грешка.',
      buttonTitle: 'Опитайте отново',
    },
  },
  error: {
    genericMessages: {
      fallback: 'За съжаление възникна грешка. Моля, опитайте отново по-късно.',
    },
    specificMessages: {
      '00-01': 'Имейл адресът или паролата Ви не съвпадат със запазените данни.',
      '00-02': 'Вече има регистриран клиентски профил с този имейл адрес.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Грешка',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Отказ',
  },
  productRatingsWebViewTitle: 'Оценки',
  removeProduct: 'Премахни продукта',
};
