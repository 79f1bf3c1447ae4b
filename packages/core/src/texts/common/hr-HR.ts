/*
 * Gives the Croatian wording of the common texts, with its keys checked against the German bundle
 * by type.
 */
import type { CommonTexts } from './de-DE';

/**
 * Stands in both `hintView.noConnection.message` and the code '10-00', so one edit changes the
 * two.
 */
const checkConnection =
  'Potrebna Vam je aktivna internetska veza. Provjerite postavke mobilnih podataka ili Wi-Fi mreže.';

/**
 * The annotation rejects a missing or misspelt key. `removeProduct` holds a line break, as in
 * German; keep it as one string when rewording.
 */
export const hrHR: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Nema internetske veze',
      message: checkConnection,
      buttonTitle: 'Pokušajte ponovno',
    },
    error: {
      title: 'Došlo je do pogreške.',
      buttonTitle: 'Pokušajte ponovno',
    },
  },
  error: {
    genericMessages: {
      fallback: 'Nažalost, došlo je do pogreške. Pokušajte ponovno kasnije.',
    },
    specificMessages: {
      '00-01': 'Vaša e-adresa ili lozinka ne odgovara spremljenim podacima.',
      '00-02': 'Korisnički račun s ovom e-adresom već postoji.',
      '10-00': checkConnection,
    },
    alert: {
      title: 'Pogreška',
      buttonTitle: 'OK',
    },
  },
  alert: {
    submit: 'OK',
    cancel: 'Odustani',
  },
  productRatingsWebViewTitle: 'Recenzije',
  removeProduct: 'Ukloni\nproizvod',
};
