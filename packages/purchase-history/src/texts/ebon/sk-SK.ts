/*
 * Gives the Slovak wording for a single store purchase, its errors and the logged-out view, with
 * the same keys as the German texts so that one key leads to the matching message.
 */
import type { EbonTexts } from './de-DE';

/**
 * notFound.text places {{ebonId}} in mid-sentence: for the number 4711 it is meant to read "Nákup
 * s číslom 4711 sa nepodarilo nájsť." Word order may change in a translation, but the placeholder
 * name may not.
 */
export const skSK: EbonTexts = {
  ebon: {
    title: 'Nákup v qv predajni',
    date: 'Dňa {{date}}',
    heading: { followUpOrder: 'Dodatočne zaznamenané dňa {{date}}' },
    total: 'Spolu',
    download: 'Pokladničný doklad v PDF',
    discount: 'Získaná zľava',
    fixExchangeRate: 'Pevný výmenný kurz',
    paybackPoints: 'Získané aurelle body',
    products: {
      header: 'Zakúpené produkty',
      text: 'Produkty, ktoré sa predávajú iba v predajniach alebo už nie sú v sortimente, sa nezobrazujú.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Ospravedlňujeme sa...',
      text: 'Pri načítavaní stránky sa vyskytla chyba. Skúste to, prosím, znova o niekoľko minút.',
      buttonText: 'Späť na účet v qv e-shope',
    },
    notFound: {
      heading: 'Ospravedlňujeme sa...',
      text: 'Nákup s číslom {{ebonId}} sa nepodarilo nájsť.',
      buttonText: 'Prejsť na prehľad nákupov',
    },
    download: { text: 'Pri načítavaní súboru sa vyskytla chyba. Skúste to, prosím, znova o niekoľko minút.' },
  },
  loggedOut: {
    title: 'Prehľad všetkých nákupov v qv predajniach',
    benefit1: 'Nákupy v predajni a elektronické doklady poruke',
    benefit2: 'Získané zľavy a aurelle body na prvý pohľad',
    benefit3: 'Pohodlný opakovaný nákup zakúpených produktov',
    login: 'Prihlásiť sa',
  },
};
