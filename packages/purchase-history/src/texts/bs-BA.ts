/*
 * Gives the Bosnian wording for the empty purchase list, loading errors, the login hint and the
 * survey invitation, in the shape taken from the German texts. The import is type-only, so this
 * module does not load the German strings.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * The \n\n in descriptionText separates two paragraphs and has to survive edits. The online-only
 * range is described without a figure, whereas deDE names one, so a new item count there needs no
 * change here.
 */
export const bsBA: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Ovdje još nemate kupovina',
    descriptionText:
      'Čim obavite kupovinu u qv online shopu ili na kasi skenirate aplikaciju Moj qv, ovdje ćete pronaći svoje kupovine.\n\nOtkrijte sve svoje omiljene proizvode iz qv prodavnice i brojne proizvode dostupne samo online',
    buttonText: 'Pronađi inspiraciju',
  },
  errorView: {
    title: 'Izvinjavamo se...',
    descriptionText: 'Došlo je do greške pri učitavanju stranice. Pokušajte ponovo za nekoliko minuta.',
    buttonText: 'Nazad na Moj qv račun',
  },
  listOverview: {
    errorText: 'Nažalost, trenutno ne možemo prikazati sve Vaše kupovine. Pokušajte kasnije ponovo učitati listu.',
  },
  hintView: {
    title: 'Prijavite se kako biste vidjeli sve svoje kupovine',
    benefits: {
      benefit1: 'Brza ponovna kupovina omiljenih proizvoda',
      benefit2: 'Pregled statusa narudžbe i priprema povrata',
      benefit3: 'Pregled računa, e-računa i ostvarenih pogodnosti',
    },
    buttonText: 'Prijava',
  },
  surveyLink: { text: 'Ocijenite kupovinu. Osvojite poklon bon.' },
  surveyLinkScreen: {
    heading: 'Ocijenite kupovinu u qv-u',
    text: 'Koju kupovinu želite ocijeniti?',
    inStore: 'Kupovina u prodavnici',
    online: 'Online narudžba',
  },
};
