/*
 * Gives the Czech wording for the purchase history, from the empty list to the survey choice,
 * keyed like the German texts so that a lookup by key finds the same message in either language.
 */
import type { PurchaseHistoryTexts } from './de-DE';

/**
 * descriptionText spells out the shop's web address, so a change of domain has to be made in this
 * string by hand. surveyLink.text asks for a rating only and promises no voucher, unlike the
 * German text.
 */
export const csCZ: PurchaseHistoryTexts = {
  noPurchaseHistory: {
    title: 'Zatím tu nemáte žádné nákupy',
    descriptionText:
      'Jakmile nakoupíte online na cz.qv.example nebo u pokladny naskenujete aplikaci qv, najdete své nákupy zde.\n\nObjevte své oblíbené produkty.',
    buttonText: 'Nechat se inspirovat',
  },
  errorView: {
    title: 'Omlouváme se...',
    descriptionText: 'Při načítání stránky došlo k chybě. Zkuste to prosím znovu za několik minut.',
    buttonText: 'Zpět na můj účet',
  },
  listOverview: {
    errorText: 'Momentálně bohužel nemůžeme zobrazit všechny Vaše nákupy. Zkuste seznam načíst znovu později.',
  },
  hintView: {
    title: 'Přihlaste se a uvidíte všechny své nákupy',
    benefits: {
      benefit1: 'Rychlý opakovaný nákup oblíbených produktů',
      benefit2: 'Přehled o stavu objednávky a příprava vrácení',
      benefit3: 'Přehled faktur, elektronických účtenek a získaných výhod',
    },
    buttonText: 'Přihlásit se',
  },
  surveyLink: { text: 'Ohodnoťte svůj nákup.' },
  surveyLinkScreen: {
    heading: 'Ohodnotit nákup',
    text: 'Který nákup chcete ohodnotit?',
    inStore: 'Nákup v prodejně',
    online: 'Online objednávka',
  },
};
