/*
 * Holds the core's Bosnian texts in the shape that the German file sets, so a lookup needs no
 * knowledge of the language.
 */
import type { CommonTexts } from './de-DE';

/**
 * Used twice below, for the missing connection's hint and for error '10-00'; a change here reaches
 * both.
 */
const checkConnection =
  'Potrebna Vam je aktivna internetska veza. Provjerite postavke mobilnih podataka ili Wi-Fi mreže.';

/**
 * `removeProduct` is also what a screen reader says for the delete button of a swiped row, so it
 * must make sense without the icon.
 */
export const bsBA: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Nema internetske veze',
      message: checkConnection,
      buttonTitle: 'Pokušajte ponovo',
    },
    error: {
      title: 'Došlo je do greške.',
      buttonTitle: 'Pokušajte ponovo',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Nažalost, došlo je do greške. Pokušajte ponovo kasnije.',
    },
    specificMessages: {
      '00-01': 'Vaša e-mail adresa ili lozinka ne odgovara sačuvanim podacima.',
      '00-02': 'Korisnički račun s ovom e-mail adresom već postoji.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Greška',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Odustani',
  },
  productRatingsWebViewTitle: 'Recenzije',
  removeProduct: 'Ukloni proizvod',
};
