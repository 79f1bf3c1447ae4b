/*
 * Gives the Serbian wording of the common texts in Latin script, typed after the German bundle.
 */
import type { CommonTexts } from './de-DE';

/**
 * Serves the connection hint and the error code '10-00' alike; rewording it changes both.
 */
const checkConnection =
  'Potrebna Vam je aktivna internet veza. Proverite podešavanja mobilnih podataka ili Wi-Fi mreže.';

/**
 * Keys such as '00-02' need their quotes because of the hyphen, and their leading zeros are part
 * of the key. `removeProduct` is split over two lines, as in German.
 */
export const srRS: CommonTexts = {
  hintView: {
    noConnection: {
      title: 'Nema internet veze',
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
      '00-01': 'Vaša imejl adresa ili lozinka ne odgovara sačuvanim podacima.',
      '00-02': 'Korisnički nalog sa ovom imejl adresom već postoji.',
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
  removeProduct: 'Ukloni\nproizvod',
};
