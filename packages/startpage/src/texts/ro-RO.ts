/*
 * Supplies the Romanian wording of the start page as one constant in the nested shape shared with
 * German.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The loginButtonText serves twice in the welcome module, as the button's visible caption and its
 * accessibility label, so it must make sense when heard alone.
 */
export const roRO: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Bine ați venit', loginButtonText: 'Autentificare' },
      advantages: {
        shopping: { text: 'Comandați online sau ridicați din magazinul qv' },
        coupons: { text: 'Activați cupoane și economisiți pe loc' },
        bookmark: { text: 'Salvați ușor produsele preferate' },
      },
    },
    programMessaging: { headline: 'Avantajele dumneavoastră' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Magazinul meu qv', buttonAction: 'Alege magazinul' },
      terminLink: {
        buttonTitle: 'Salon de coafură și cosmetică',
        buttonAction: 'Programare',
        alertTitle: 'Continuați cu programarea?',
        alertMessage: 'Programarea se face pe o pagină web.',
      },
    },
    fab: { title: 'Card de fidelitate' },
  },
};
