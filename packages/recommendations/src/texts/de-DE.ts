/*
 * Holds the German wording for the recommendation views and derives from it the type that the
 * other languages are checked against. The object comes first and its shape is inferred; RecoTexts
 * then passes that shape through Texts and adds one required key. Structure thus flows from this
 * object to the translations, and a key added, renamed or removed here has to be followed up in
 * them. At run time the module contributes just the object, since the types are erased.
 */
import type { Texts } from '@qv/core';

/**
 * There is no RecoTexts annotation here because that type is built from typeof deDE, and
 * annotating the constant with it would be a circular reference. The keys are therefore not
 * checked at this point: a mistyped key becomes part of the inferred shape. {{query}} and
 * {{count}} mark where values go, so with "Milch" the search title reads "Suche nach Milch". In
 * summary, 1 falls under one and gives "1 Empfehlung", while 3 falls under other and gives "3
 * Empfehlungen". German does not use two, few or many, but languages typed from this shape do.
 */
export const deDE = {
  recoApp: {
    category: { headline: 'Meine Produkte' },
    cart: {
      cartRecosSlider: { headline: 'Habe ich alles?' },
      emptyCartRecosSlider: { headline: 'Das könnte Dir gefallen' },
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
        placeholder: 'In Deinen Produkten suchen',
        titleSearchFor: 'Suche nach {{query}}',
        emptyResults: {
          title: 'Keine Treffer für „{{query}}“',
          message: 'Unter Deinen Produkten haben wir nichts Passendes gefunden.',
          buttonTitle: 'Im ganzen Sortiment suchen',
        },
      },
      hintView: {
        loginMyProducts: {
          benefit1: 'Lieblingsprodukte schnell und einfach nachbestellen',
          benefit2: 'Mit PAYBACK- oder qv-Konto auch Einkäufe aus Deinem qv-Markt einsehen',
          benefit3: 'Alternativempfehlungen zu Deinen Lieblingsprodukten entdecken',
          buttonTitle: 'Jetzt anmelden',
        },
        noProducts: {
          title: 'Möchtest Du einen Überblick über Deine Lieblingsprodukte haben?',
          benefit1: 'Kaufe im Onlineshop oder Deinem qv-Markt ein',
          benefit2: 'Scanne Deine PAYBACK- oder qv-Kundenkarte',
          benefit3: 'Entdecke hier Deine bereits gekauften Produkte',
          paybackButtonTitle: 'Jetzt PAYBACK Konto verknüpfen',
        },
        paybackNoMarketingEwe: {
          title: 'Du siehst keine Produkte?',
          message:
            'Mit Erteilung Deines Marketing Einverständnisses kannst Du von personalisierten Produktempfehlungen profitieren.',
          buttonTitle: 'Jetzt zustimmen',
        },
      },
    },
    predictiveShopping: {
      notification: { allAdded2Cart: 'Alle Produkte hinzugefügt' },
      emptyView: {
        headline: 'Keine Vorschläge für Dich gefunden',
        text: 'Leider können wir Dir keine weiteren Empfehlungen für deinen Einkauf vorschlagen.',
      },
      errorView: {
        headline: 'Ein Fehler ist aufgetreten',
        text: 'Leider ist ein Fehler aufgetreten. Bitte versuche es später noch einmal.',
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
      neuheitenSlider: { personalized: 'Neuheiten für Dich', unpersonalized: 'Neu im Sortiment' },
      myProducts: { headline: 'Meine Produkte', subtitle: 'Schnell und einfach nachkaufen' },
      almostEmpty: { headline: 'Bald aufgebraucht?', subtitle: 'Dein nächster Einkauf' },
    },
  },
};

/** The other languages hold one more text, which no view shows. */
export type RecoTexts = Texts<typeof deDE> & { recoApp: { startpage: { myProducts: { displayMoreOverlay: string } } } };
