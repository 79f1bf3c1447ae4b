/*
 * Supplies the Romanian wording of the purchase history: the empty list, the page that fails to
 * load, the incomplete list, the login hint and the survey entry. The object is pure data, looked
 * up by dotted paths such as surveyLinkScreen.inStore.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * The annotation checks these keys against the shared type, so a renamed key must change in every
 * language together. The blank line inside noPurchaseHistory splits one string into two
 * paragraphs.
 */
export const roRO: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Încă nu aveți cumpărături aici',
    descriptionText:
      'După ce cumpărați online de la qv sau scanați aplicația qv la casă, vă veți găsi aici cumpărăturile.\n\nDescoperiți toate produsele preferate din magazinul qv, precum și peste 3.000 de articole disponibile exclusiv online',
    buttonText: 'Inspiră-te',
  },
  errorView: {
    title: 'Ne pare rău...',
    descriptionText: 'A apărut o eroare la încărcarea paginii. Vă rugăm să încercați din nou în câteva minute.',
    buttonText: 'Înapoi la contul meu qv',
  },
  listOverview: {
    errorText: 'Din păcate, momentan nu vă putem afișa toate cumpărăturile. Încercați să reîncărcați lista mai târziu.',
  },
  hintView: {
    title: 'Autentificați-vă pentru a vă vedea toate cumpărăturile',
    benefits: {
      benefit1: 'Cumpărați din nou, rapid, produsele preferate',
      benefit2: 'Verificați starea comenzii și pregătiți un retur',
      benefit3: 'Consultați facturile, bonurile electronice și beneficiile primite',
    },
    buttonText: 'Autentificare',
  },
  surveyLink: { text: 'Evaluați cumpărăturile. Câștigați un voucher.' },
  surveyLinkScreen: {
    heading: 'Evaluați cumpărăturile de la qv',
    text: 'Ce achiziție doriți să evaluați?',
    inStore: 'Cumpărături în magazin',
    online: 'Comandă online',
  },
};
