/*
 * Holds the Austrian German wording for the recommendation views in the cart, on product pages, in
 * the customer's own products, in predictive shopping and on the start page. It is a complete
 * object of its own: nothing is spread in or inherited from the deDE object, and the import brings
 * in a type alone. A change to a German text therefore has to be made in both places if both
 * countries are to show it.
 */
import type { RecoTexts } from './de-DE';

/**
 * The main difference from deDE is the tone: customers are addressed with Sie and Ihr here and
 * with Du and Dein there, so sentences cannot be copied across unchanged. Store wording differs
 * too, with "qv Filiale" here against "qv-Markt" there. This object must also carry
 * displayMoreOverlay, which deDE lacks. In summary, German uses the plural categories one and
 * other: 1 gives "1 Empfehlung", while 0 and 5 give "0 Empfehlungen" and "5 Empfehlungen". The
 * entries for two, few and many repeat the plural form.
 */
export const deAT: RecoTexts = {
  recoApp: {
    category: { headline: 'Meine Produkte' },
    cart: {
      cartRecosSlider: { headline: 'Habe ich alles?' },
      emptyCartRecosSlider: { headline: 'Das könnte Ihnen gefallen' },
    },
    productdetailpage: {
      compositePurchase: { title: 'Wird oft zusammen gekauft' },
      alternatives: { title: 'Ähnliche Produkte' },
    },
    myProducts: {
      alternatives: {
        title: 'Alternative Empfehlungen',
        empty: 'Wir haben keine Alternativen für dieses Produkt gefunden.',
      },
      delete: { success: 'Das Produkt wurde entfernt.', error: 'Es ist ein Fehler aufgetreten.' },
      search: {
        placeholder: 'In Ihren Produkten suchen',
        titleSearchFor: 'Suche nach {{query}}',
        emptyResults: {
          title: 'Keine Treffer für „{{query}}“',
          message: 'Unter Ihren Produkten haben wir nichts Passendes gefunden.',
          buttonTitle: 'Im ganzen Sortiment suchen',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Lieblingsprodukte schnell und einfach nachbestellen',
          benefit2: 'Mit PAYBACK Konto auch Einkäufe aus Ihrer qv Filiale einsehen',
          benefit3: 'Alternativen zu Ihren Lieblingsprodukten entdecken',
          buttonTitle: 'Jetzt anmelden',
        },
        noProducts: {
          title: 'Möchten Sie einen Überblick über Ihre Lieblingsprodukte haben?',
          benefit1: 'Kaufen Sie im Onlineshop oder in Ihrer qv Filiale ein',
          benefit2: 'Scannen Sie Ihre PAYBACK Karte oder qv Kundenkarte',
          benefit3: 'Entdecken Sie hier Ihre bereits gekauften Produkte',
          paybackButtonTitle: 'Jetzt PAYBACK Konto verknüpfen',
        },
        paybackNoMarketingEwe: {
          title: 'Sie sehen keine Produkte?',
          message: 'Mit Ihrer Marketing-Einwilligung profitieren Sie von persönlichen Produktempfehlungen.',
          buttonTitle: 'Jetzt zustimmen',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Alle Produkte hinzugefügt' },
      emptyView: {
        headline: 'Keine Vorschläge für Sie gefunden',
        text: 'Leider haben wir keine weiteren Empfehlungen für Ihren Einkauf.',
      },
      errorView: {
        headline: 'Ein Fehler ist aufgetreten',
        text: 'Leider ist ein Fehler aufgetreten. Bitte versuchen Sie es später noch einmal.',
        buttonText: 'Erneut laden',
      },
      inspireSlider: { title: 'Das passt dazu' },
      summary: {
        products_one: '{{count}} Empfehlung',
        products_two: '{{count}} Empfehlungen',
        products_few: '{{count}} Empfehlungen',
        products_many: '{{count}} Empfehlungen',
        products_other: '{{count}} Empfehlungen',
      },
    },
    startpage: {
      neuheitenSlider: { personalized: 'Neuheiten für Sie', unpersonalized: 'Neu im Sortiment' },
      myProducts: {
        headline: 'Meine Produkte',
        subtitle: 'Schnell und einfach nachkaufen',
        displayMoreOverlay: 'Mehr anzeigen',
      },
      almostEmpty: { headline: 'Bald aufgebraucht?', subtitle: 'Ihr nächster Einkauf' },
    },
  },
};
