/*
 * Gives the Slovenian wording for a single store purchase, its errors and the logged-out view,
 * typed against the German texts of this folder.
 */
import type { EbonTexts } from './de-DE';

/**
 * The strings fix the words around {{date}}, not the format of the date itself. Both error
 * headings have a space before the dots, unlike the German ones, so keep them alike when one is
 * edited.
 */
export const slSI: EbonTexts = {
  ebon: {
    title: 'Nakup v qv prodajalni',
    date: 'Dne {{date}}',
    heading: { followUpOrder: 'Naknadni vnos z dne {{date}}' },
    total: 'Skupaj',
    download: 'Blagajniški račun v obliki PDF',
    discount: 'Prejeti popust',
    fixExchangeRate: 'Fiksni menjalni tečaj',
    paybackPoints: 'Prejete točke aurelle',
    products: {
      header: 'Kupljeni izdelki',
      text: 'Izdelki, ki so naprodaj samo v prodajalnah ali jih ni več v ponudbi, niso prikazani.',
    },
    address: 'qv tolvane',
  },
  error: {
    general: {
      heading: 'Opravičujemo se ...',
      text: 'Pri nalaganju strani je prišlo do napake. Poskusite znova čez nekaj minut.',
      buttonText: 'Nazaj na moj profil',
    },
    notFound: {
      heading: 'Opravičujemo se ...',
      text: 'Nakupa s številko {{ebonId}} nismo našli.',
      buttonText: 'Na pregled nakupov',
    },
    download: { text: 'Pri nalaganju datoteke je prišlo do napake. Poskusite znova čez nekaj minut.' },
  },
  loggedOut: {
    title: 'Vsi nakupi v qv prodajalnah na enem mestu',
    benefit1: 'Pregled nakupov v prodajalni in e-računov',
    benefit2: 'Prejeti popusti in točke aurelle na prvi pogled',
    benefit3: 'Preprost ponovni nakup kupljenih izdelkov',
    login: 'Prijava',
  },
};
