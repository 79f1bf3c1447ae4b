/*
 * Gives the Slovenian wording of the common texts, key for key as in the German bundle.
 */
import type { CommonTexts } from './de-DE';

/**
 * The hint view and the message for '10-00' share this string, so neither can drift from the
 * other.
 */
const checkConnection =
  'Potrebujete aktivno internetno povezavo. Preverite nastavitve mobilnih podatkov ali omrežja Wi-Fi.';

/**
 * The type compares keys, not wording: a text left in another language would compile.
 * `removeProduct` carries its line break inside the string, between the verb and the noun.
 */
export const slSI: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Ni internetne povezave',
      message: checkConnection,
      buttonTitle: 'Poskusite znova',
    },
    error: {
      title: 'Prišlo je do napake.',
      buttonTitle: 'Poskusite znova',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Žal je prišlo do napake. Poskusite znova pozneje.',
    },
    specificMessages: {
      '00-01': 'Vaš e-poštni naslov ali geslo se ne ujema s shranjenimi podatki.',
      '00-02': 'Uporabniški profil s tem e-poštnim naslovom že obstaja.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Napaka',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Prekliči',
  },
  productRatingsWebViewTitle: 'Ocene',
  removeProduct: 'Odstrani\nizdelek',
};
