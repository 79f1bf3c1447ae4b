/*
 * Supplies the Italian wording of the start page as one constant, using the informal address in
 * its headline.
 */
import type { StartPageTexts } from './de-DE';

/**
 * The object has to satisfy both halves of StartPageTexts: the shape taken from the German texts,
 * and the selectMarket pair with its title and action.
 */
export const itIT: StartPageTexts = {
  startpage: {
    welcomeModule: {
      welcome: { headline: 'Che bello averti qui', loginButtonText: 'Accedi' },
      advantages: {
        shopping: { text: 'Ordina online o ritira nel punto vendita qv' },
        coupons: { text: 'Attiva i coupon e risparmia subito' },
        bookmark: { text: 'Salva i tuoi prodotti preferiti' },
      },
    },
    programMessaging: { headline: 'I tuoi vantaggi' },
    myQVMarketModule: {
      selectMarket: { buttonTitle: 'Il mio punto vendita qv', buttonAction: 'Scegli il punto vendita' },
      terminLink: {
        buttonTitle: 'Parrucchiere e centro estetico',
        buttonAction: 'Prenota un appuntamento',
        alertTitle: 'Vuoi passare alla prenotazione?',
        alertMessage: "Puoi prenotare l'appuntamento su una pagina web.",
      },
    },
    fab: { title: 'Carta fedeltà' },
  },
};
