/*
 * Gathers the Slovenian user texts for product search, covering filters, empty results, suggested
 * terms and store or delivery availability. The object is plain data: a caller addresses a string
 * by its nested key, fills in named values, and renders an element over the span between the 0
 * tags. Because Slovenian has a dual, counted nouns need four key endings, and the same set
 * appears in three places: the ruvo filter button, the slider value label and the layer button.
 * Changing the plural forms in one place leaves the others untouched. The type import adds no
 * runtime dependency on its module.
 */
import type { ProductSearchTexts } from './de-DE';

/**
 * The plural category depends on a whole number's last two digits: 01 is one, 02 is two, 03 and 04
 * are few, the rest other. So 1 and 101 both read "rezultat", 2 reads "Prikaži 2 rezultata", 3
 * reads "Prikaži 3 rezultate" and 5 reads "Prikaži 5 rezultatov". The few form differs by grammar:
 * the button needs the accusative "rezultate" after its verb, the slider label the nominative
 * "rezultati", so the two must not be copied over each other. At 0 the layer shows "Ni rezultatov"
 * from _zero, while the ruvo button uses _other and shows "Prikaži 0 rezultatov".
 */
export const slSI: ProductSearchTexts = {
  ruvo: {
    filter: {
      'filter-bar-state': {
        active: 'Filtri so izbrani, spremeni nastavitve filtrov',
        'not-active': 'Filtriraj izdelke, trenutno ni izbran noben filter',
      },
      layerTitle: 'Filtriraj',
      deleteAllFilters: 'Počisti vse',
      sort: 'Razvrsti',
      applyFilters_one: 'Prikaži {{count}} rezultat',
      applyFilters_two: 'Prikaži {{count}} rezultata',
      applyFilters_few: 'Prikaži {{count}} rezultate',
      applyFilters_other: 'Prikaži {{count}} rezultatov',
      'close-layer-accessibility-label': 'Zapri filtre',
      submit: 'Uporabi',
      value: 'Vrednost filtra: {{ name }}',
      count: 'Število zadetkov: {{ count }}',
      selected: 'Izbrano',
      'select-slider-accessibility-label': 'Skupina filtrov {{title}}',
      'open-select-slider-accessibility-label': 'Odpri skupino filtrov {{title}}',
      'close-select-slider-accessibility-label': 'Zapri skupino filtrov {{title}}',
      'select-slider-value-accessibility-label_one': '{{count}} rezultat',
      'select-slider-value-accessibility-label_two': '{{count}} rezultata',
      'select-slider-value-accessibility-label_few': '{{count}} rezultati',
      'select-slider-value-accessibility-label_other': '{{count}} rezultatov',
      label: { from: 'Od', to: 'Do' },
      'price-accessible-label': { from: 'Vnesite najnižjo ceno.', to: 'Vnesite najvišjo ceno.' },
    },
    brand: { filter: { form: { placeholder: 'Poišči znamko' } } },
    categories: { filter: { form: { placeholder: 'Poišči kategorijo' } } },
  },
  'no-results-title': 'Ni rezultatov',
  'no-results': 'Žal nismo našli nobenega rezultata.',
  user: {
    hint: { 'no-results': 'Za »<0>{{query}}</0>« žal ni zadetkov.' },
    message: {
      removed: { word: 'Zadetki za »{{query}}<0>{{removed}}</0>«.' },
      'not-listed': 'Morda vas bodo zanimali ti izdelki:',
      delisted: 'Ti izdelki niso več na voljo. Morda vas bo zanimalo naslednje:',
    },
  },
  sustainability: {
    hint: 'Ti izdelki imajo okoljski ali trajnostni certifikat oziroma znak. <0>Več o tem</0>',
    popularFacetValue: 'Bolj trajnostni izdelki',
  },
  'related-tags': {
    tag: 'Predlagani dodatni iskalni izraz: {{tag}}',
    'tag-selected': 'Izbrani dodatni iskalni izraz: {{tag}}, za odstranitev se ga dotaknite',
  },
  'delivery-options-filter': {
    title: 'Razpoložljivost',
    accessibility: {
      title: 'Preverite možnosti dostave in prevzema',
      openLayer: 'Spremenite prodajalno ali način dostave in prevzema',
      switch: 'Vklopite filter za svojo izbiro',
    },
    'change-options': '<0>Spremeni način dostave ali qv prodajalno</0>',
    'filter-options': {
      'pick-up': {
        'store-selected': 'za Hitri prevzem v prodajalni {{street}}, {{city}}',
        'store-not-selected': 'preverite v svoji <0>qv prodajalni</0>',
      },
      'in-store': {
        'store-selected': 'v prodajalni {{street}}, {{city}}',
        'store-not-selected': 'preverite v svoji <0>qv prodajalni</0>',
      },
      'express-delivery': { 'store-selected': 'za Hitro dostavo', 'store-not-selected': 'za Hitro dostavo' },
      'parcel-delivery': { 'store-selected': 'za paketno dostavo', 'store-not-selected': 'za paketno dostavo' },
    },
    store: {
      selected: '{{street}}, {{city}}, <0>zamenjaj qv prodajalno</0>',
      'not-selected': 'Izberite svojo <0>qv prodajalno</0>',
    },
    layer: {
      headline: 'Razpoložljivost',
      'sub-headline': 'Kako želite nakupovati?',
      description: {
        'pick-up': 'Hitri prevzem',
        'in-store': 'qv prodajalna',
        'express-delivery': 'Hitra dostava',
        'parcel-delivery': 'Paketna dostava',
      },
      applyFilters_zero: 'Ni rezultatov',
      applyFilters_one: 'Prikaži {{count}} rezultat',
      applyFilters_two: 'Prikaži {{count}} rezultata',
      applyFilters_few: 'Prikaži {{count}} rezultate',
      applyFilters_other: 'Prikaži {{count}} rezultatov',
      unapplyFilters: 'Prikaži rezultate',
    },
    'not-available-status': {
      NO_RESULTS_OFFLINE: 'Ti izdelki niso na voljo v nobeni qv prodajalni.',
      NO_RESULTS_ONLINE: 'Ti izdelki trenutno niso na voljo na spletu.',
      NO_RESULTS_EXPRESS_DELIVERY: 'Hitra dostava za te izdelke ni mogoča.',
      NO_RESULTS_FOR_GIVEN_STORE:
        'Ti izdelki niso na voljo v prodajalni {{street}}, {{city}}, <0>zamenjaj qv prodajalno</0>',
    },
  },
};
