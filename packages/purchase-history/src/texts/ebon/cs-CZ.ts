/*
 * Gives the Czech wording for a single store purchase, its errors and the logged-out view. The
 * exported name also exists in the parent folder for the purchase list, so the import path decides
 * which set of texts is used.
 */
import type { EbonTexts } from './de-DE';

/**
 * {{date}} stands at the start of no string but follows "Dne" or "dne", capitalised in date and
 * lower-case inside followUpOrder. Both placeholders must keep the names used in deDE.
 */
export const csCZ: EbonTexts = {
  ebon: {
    title: 'Nákup v prodejně qv',
    date: 'Dne {{date}}',
    heading: { followUpOrder: 'Dodatečně zaznamenáno dne {{date}}' },
    total: 'Celkem',
    download: 'Účtenka v PDF',
    discount: 'Získaná sleva',
    fixExchangeRate: 'Pevný směnný kurz',
    paybackPoints: 'Získané body qv aurelle',
    products: {
      header: 'Zakoupené produkty',
      text: 'Produkty, které se prodávají pouze v prodejnách nebo už nejsou v sortimentu, se nezobrazují.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Omlouváme se...',
      text: 'Při načítání stránky došlo k chybě. Zkuste to prosím znovu za několik minut.',
      buttonText: 'Zpět na můj účet',
    },
    notFound: {
      heading: 'Omlouváme se...',
      text: 'Nákup s číslem {{ebonId}} se nepodařilo najít.',
      buttonText: 'Přejít na přehled nákupů',
    },
    download: { text: 'Při načítání souboru došlo k chybě. Zkuste to prosím znovu za několik minut.' },
  },
  loggedOut: {
    title: 'Přehled všech nákupů v prodejnách qv',
    benefit1: 'Nákupy v prodejně a elektronické účtenky po ruce',
    benefit2: 'Získané slevy a body qv aurelle na první pohled',
    benefit3: 'Pohodlný opakovaný nákup zakoupených produktů',
    login: 'Přihlásit se',
  },
};
