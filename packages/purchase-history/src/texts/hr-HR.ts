/*
 * Gives the Croatian wording for the empty purchase list, loading errors, the login hint and the
 * survey invitation, with keys taken from the German texts.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * descriptionText names its own item count, more than 500 online-only products, against 3.000 in
 * deDE, so the figures are kept separately for each language. The \n\n before that sentence starts
 * a new paragraph. errorText uses the polite Vaše.
 */
export const hrHR: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Ovdje još nemate kupnji',
    descriptionText:
      'Čim obavite online kupnju u qv-u ili na blagajni skenirate qv aplikaciju, ovdje ćete pronaći svoje kupnje.\n\nOtkrijte sve svoje omiljene proizvode iz qv prodavaonice i više od 500 proizvoda dostupnih samo online',
    buttonText: 'Pronađi inspiraciju',
  },
  errorView: {
    title: 'Ispričavamo se...',
    descriptionText: 'Došlo je do pogreške pri učitavanju stranice. Pokušajte ponovno za nekoliko minuta.',
    buttonText: 'Natrag na moj račun',
  },
  listOverview: {
    errorText: 'Nažalost, trenutačno ne možemo prikazati sve Vaše kupnje. Pokušajte kasnije ponovno učitati popis.',
  },
  hintView: {
    title: 'Prijavite se kako biste vidjeli sve svoje kupnje',
    benefits: {
      benefit1: 'Brza ponovna kupnja omiljenih proizvoda',
      benefit2: 'Pregled statusa narudžbe i priprema povrata',
      benefit3: 'Pregled papirnatih računa, e-računa i ostvarenih pogodnosti',
    },
    buttonText: 'Prijava',
  },
  surveyLink: { text: 'Ocijenite kupnju. Osvojite poklon bon.' },
  surveyLinkScreen: {
    heading: 'Ocijenite kupnju u qv-u',
    text: 'Koju kupnju želite ocijeniti?',
    inStore: 'Kupnja u prodavaonici',
    online: 'Online narudžba',
  },
};
