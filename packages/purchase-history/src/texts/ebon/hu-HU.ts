/*
 * Gives the Hungarian wording for a single store purchase, its errors and the logged-out view,
 * using the keys of the German texts so that callers need no language-specific handling.
 */
import type { EbonTexts } from './de-DE';

/**
 * Placeholders follow a colon, as in "Dátum: {{date}}", so the inserted value needs no Hungarian
 * case ending. Keep that form when rewording. products.text mentions only products sold solely in
 * stores.
 */
export const huHU: EbonTexts = {
  ebon: {
    title: 'Vásárlás qv üzletben',
    date: 'Dátum: {{date}}',
    heading: { followUpOrder: 'Utólagos rögzítés: {{date}}' },
    total: 'Összesen',
    download: 'Nyugta PDF-ben',
    discount: 'Kapott kedvezmény',
    fixExchangeRate: 'Rögzített árfolyam',
    paybackPoints: 'Kapott aurelle pontok',
    products: {
      header: 'Megvásárolt termékek',
      text: 'A csak üzletben kapható termékek nem jelennek meg.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Elnézést kérünk...',
      text: 'Hiba történt az oldal betöltésekor. Kérjük, próbálja újra néhány perc múlva.',
      buttonText: 'Vissza a fiókomhoz',
    },
    notFound: {
      heading: 'Elnézést kérünk...',
      text: 'Nem találtunk vásárlást ezzel a számmal: {{ebonId}}.',
      buttonText: 'Vásárlások áttekintése',
    },
    download: { text: 'Hiba történt a fájl betöltésekor. Kérjük, próbálja újra néhány perc múlva.' },
  },
  loggedOut: {
    title: 'A qv üzletekben történt vásárlásai egy helyen',
    benefit1: 'Üzletben történt vásárlások és e-nyugták megtekintése',
    benefit2: 'A kapott kedvezmények és aurelle pontok egy pillantásra',
    benefit3: 'A megvásárolt termékek kényelmes újravásárlása',
    login: 'Bejelentkezés',
  },
};
