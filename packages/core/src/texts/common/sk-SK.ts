/*
 * Gives the Slovak wording of the common texts, bound by type to the keys of the German bundle.
 */
import type { CommonTexts } from './de-DE';

/**
 * Both the connection hint and the error code '10-00' point to this constant, so a correction is
 * made once.
 */
const checkConnection =
  'Potrebujete aktívne internetové pripojenie. Skontrolujte, prosím, nastavenia mobilných dát alebo Wi-Fi.';

/**
 * Only `hintView.noConnection` has a message; `hintView.error` has just a title and a button.
 * Adding a message to the latter here alone would not compile, since the German bundle has none.
 */
export const skSK: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Žiadne internetové pripojenie',
      message: checkConnection,
      buttonTitle: 'Skúsiť znova',
    },
    error: {
      title: 'Vyskytla sa chyba.',
      buttonTitle: 'Skúsiť znova',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Žiaľ, vyskytla sa chyba. Skúste to, prosím, neskôr.',
    },
    specificMessages: {
      '00-01': 'Vaša e-mailová adresa alebo heslo sa nezhoduje s uloženými údajmi.',
      '00-02': 'S touto e-mailovou adresou je už zákaznícky účet zaregistrovaný.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Chyba',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Zrušiť',
  },
  productRatingsWebViewTitle: 'Hodnotenia',
  removeProduct: 'Odstrániť produkt',
};
