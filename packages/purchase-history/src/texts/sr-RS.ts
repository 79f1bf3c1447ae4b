/*
 * Supplies the Serbian wording, in Latin script, for the purchase history. The file is named
 * sr-RS, while the translations test reaches this store text, 'Kupovina u prodavnici', through the
 * locale sr-Latn-RS.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * Typed against the shared shape, so leaving out a required key stops the build. The translations
 * test expects the exact value of surveyLinkScreen.inStore, so rewording that one means changing
 * the test as well.
 */
export const srRS: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Ovde još nemate kupovina',
    descriptionText:
      'Čim obavite online kupovinu u qv-u ili na kasi skenirate qv aplikaciju, ovde ćete pronaći svoje kupovine.\n\nOtkrijte sve svoje omiljene proizvode iz qv prodavnice i brojne proizvode dostupne samo online',
    buttonText: 'Pronađi inspiraciju',
  },
  errorView: {
    title: 'Izvinjavamo se...',
    descriptionText: 'Došlo je do greške pri učitavanju stranice. Pokušajte ponovo za nekoliko minuta.',
    buttonText: 'Nazad na Moj qv nalog',
  },
  listOverview: {
    errorText:
      'Nažalost, trenutno ne možemo da prikažemo sve Vaše kupovine. Pokušajte kasnije ponovo da učitate listu.',
  },
  hintView: {
    title: 'Prijavite se da biste videli sve svoje kupovine',
    benefits: {
      benefit1: 'Brza ponovna kupovina omiljenih proizvoda',
      benefit2: 'Pregled statusa porudžbine i priprema povraćaja',
      benefit3: 'Pregled računa, e-računa i ostvarenih pogodnosti',
    },
    buttonText: 'Prijava',
  },
  surveyLink: { text: 'Ocenite kupovinu. Osvojite kupone.' },
  surveyLinkScreen: {
    heading: 'Ocenite kupovinu u qv-u',
    text: 'Koju kupovinu želite da ocenite?',
    inStore: 'Kupovina u prodavnici',
    online: 'Online porudžbina',
  },
};
