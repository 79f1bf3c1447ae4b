/*
 * Holds the core's Czech texts under the same keys as the German ones, which the shared type
 * checks.
 */
import type { CommonTexts } from './de-DE';

/**
 * One wording for two places, the hint's message and error '10-00', which would otherwise have to
 * be kept alike by hand.
 */
const checkConnection =
  'Potřebujete aktivní připojení k internetu. Zkontrolujte prosím nastavení mobilních dat nebo Wi-Fi.';

/**
 * The nesting is part of each key: `hintView.error.title` and `error.alert.title` are separate
 * texts, and moving one changes its path.
 */
export const csCZ: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Žádné připojení k internetu',
      message: checkConnection,
      buttonTitle: 'Zkusit znovu',
    },
    error: {
      title: 'Došlo k chybě.',
      buttonTitle: 'Zkusit znovu',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Bohužel došlo k chybě. Zkuste to prosím později.',
    },
    specificMessages: {
      '00-01': 'Vaše e-mailová adresa nebo heslo neodpovídá uloženým údajům.',
      '00-02': 'S touto e-mailovou adresou je už zákaznický účet zaregistrovaný.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Chyba',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Zrušit',
  },
  productRatingsWebViewTitle: 'Hodnocení',
  removeProduct: 'Odstranit produkt',
};
