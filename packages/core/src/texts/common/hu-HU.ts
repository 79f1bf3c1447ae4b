/*
 * Gives the Hungarian wording of the common texts in the structure that the German bundle
 * prescribes.
 */
import type { CommonTexts } from './de-DE';

/**
 * Shared by the hint view and the error code '10-00', which therefore read the same.
 */
const checkConnection =
  'Aktív internetkapcsolatra van szükség. Kérjük, ellenőrizze a mobiladat- vagy a wifi-beállításokat.';

/**
 * The codes under `specificMessages` are keys, not wording, and must stay as they are in German.
 * `removeProduct` has no line break here; the type sees only a string and cannot tell.
 */
export const huHU: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Nincs internetkapcsolat',
      message: checkConnection,
      buttonTitle: 'Újrapróbálás',
    },
    error: {
      title: 'Hiba történt.',
      buttonTitle: 'Újrapróbálás',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Sajnos hiba történt. Kérjük, próbálja újra később.',
    },
    specificMessages: {
      '00-01': 'A megadott e-mail-cím vagy jelszó nem egyezik a tárolt adatokkal.',
      '00-02': 'Ezzel az e-mail-címmel már regisztráltak ügyfélfiókot.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Hiba',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Mégse',
  },
  productRatingsWebViewTitle: 'Értékelések',
  removeProduct: 'Termék eltávolítása',
};
