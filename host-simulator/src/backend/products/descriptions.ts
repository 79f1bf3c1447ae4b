/*
 * Supplies the German texts for a product's detail page. Additions written by hand are kept by
 * article number, and both exported functions look an article up there and cope when it has no
 * entry. The description groups join these additions with the blurb, the hazard warning and the
 * company's address. Parts that an article lacks become undefined on the way and are filtered out
 * at the end, so the page gets no empty section.
 */
import type { DetailPageProduct } from '@qv/products';
import { type Article, sealUrl } from '../../pictures';
import { blurbs } from './blurbs';
import { isExample } from './examples';

/**
 * Taken from the page's own type, so a change there shows up here as a type error. NonNullable
 * strips the undefined of the optional list, which could not be indexed otherwise.
 */
type Section = NonNullable<DetailPageProduct['descriptionGroups']>[number];
type Block = NonNullable<Section['contentBlock']>[number];

/** What the makers of a few products tell beyond the blurb. */
interface Extras {
  /** Shown under the name. */
  features?: Record<string, string>;
  /**
   * Become the bullet points of the first section, between blurb and table.
   */
  highlights?: string[];
  /**
   * Fills the section "Verwendung", which is dropped without it.
   */
  usage?: string;
  ingredients?: string;
  /**
   * Ends up in the first section, not in one of its own.
   */
  table?: Block;
}

/**
 * Values belong to the names by position: in the first call below, "1.630 kJ / 386 kcal" lands
 * beside "Energie" and "0,01 g" beside "Salz". A missing value leaves an empty cell, and a seventh
 * would be ignored because the loop runs over the names.
 */
const nutrition = (...values: string[]): Block => ({
  heading: 'Nährwerte',
  table: [
    ['Durchschnittlich', 'je 100 g'],
    ...['Energie', 'Fett', 'Kohlenhydrate', 'davon Zucker', 'Eiweiß', 'Salz'].map((name, row) => [
      name,
      values[row] ?? '',
    ]),
  ],
});

/**
 * The type promises an entry for every number, but only some articles have one. Readers must
 * therefore allow for undefined, as both functions below do.
 */
const extras: Record<number, Extras> = {
  649007: {
    highlights: ['Für trockenes und strapaziertes Haar', 'Ohne Silikone', 'Flasche aus 100 % Altplastik'],
    usage: 'Eine haselnussgroße Menge ins nasse Haar einmassieren und gründlich ausspülen.',
    ingredients:
      'Aqua, Coco-Glucoside, Glycerin, Avena Sativa Kernel Extract, Panthenol, Citric Acid, Sodium Benzoate, Parfum.',
  },
  285641: {
    features: { Haartyp: 'normal bis fettig', Duft: 'Salbei', Ergiebigkeit: 'rund 60 Haarwäschen' },
    usage: 'In den nassen Händen aufschäumen, den Schaum im Haar verteilen und ausspülen.',
    ingredients: 'Sodium Cocoyl Isethionate, Kaolin, Butyrospermum Parkii Butter, Salvia Officinalis Oil, Linalool.',
  },
  1218164: {
    features: {
      Hauttyp: 'trocken',
      Wirkung: 'spendet Feuchtigkeit',
      Anwendung: 'morgens',
      Textur: 'leichte Creme',
      Duft: 'ohne Parfüm',
    },
    highlights: ['Mit Hafer aus ökologischem Anbau', 'Hautverträglichkeit dermatologisch bestätigt', 'Tiegel aus Glas'],
    usage: 'Morgens nach der Reinigung auf Gesicht und Hals verteilen.',
    ingredients: 'Aqua, Glycerin, Squalane, Cetearyl Alcohol, Avena Sativa Kernel Oil, Sodium Hyaluronate, Tocopherol.',
  },
  839357: {
    highlights: ['Hautneutraler pH-Wert', 'Ohne Mikroplastik'],
    ingredients: 'Aqua, Sodium Coco-Sulfate, Glycerin, Trifolium Pratense Flower Extract, Citric Acid, Parfum.',
  },
  544481: {
    usage: 'Zweimal täglich zwei Minuten putzen. Nicht für Kinder unter sechs Jahren.',
    ingredients: 'Aqua, Sorbitol, Hydrated Silica, Xanthan Gum, Mentha Viridis Leaf Oil, Sodium Fluoride.',
  },
  993547: {
    usage: 'Vor dem Sonnen großzügig auftragen, nach dem Baden und Abtrocknen erneut. Die Mittagssonne meiden.',
  },
  969327: { highlights: ['Bis zu zwölf Stunden trocken', 'Ohne Parfüm und Lotion', 'Zellstoff ohne Chlor gebleicht'] },
  1298653: {
    usage: '20 g Flocken in 200 ml warme Milch einrühren. Jede Mahlzeit frisch zubereiten.',
    ingredients: 'Hafervollkornmehl, Vitamin B1. Enthält Gluten.',
    table: nutrition('1.630 kJ / 386 kcal', '7,0 g', '63 g', '1,1 g', '13 g', '0,01 g'),
  },
  350418: {
    ingredients: 'Hafervollkornflocken, Rohrzucker, Haselnüsse (12 %), Sonnenblumenöl, Dinkelmehl, Meersalz.',
    table: nutrition('1.950 kJ / 466 kcal', '20 g', '57 g', '16 g', '10 g', '0,2 g'),
  },
  190081: {
    ingredients: 'Hafervollkornflocken. Kann Spuren von Weizen enthalten.',
    table: nutrition('1.540 kJ / 367 kcal', '6,8 g', '58 g', '0,7 g', '13 g', '0,02 g'),
  },
  1322022: {
    features: { Bohne: '100 % Arabica', Röstung: 'hell', Mahlgrad: 'mittelfein', Stärke: '2 von 5' },
    usage: '12 g Kaffee mit 200 ml Wasser aufbrühen, das gerade nicht mehr kocht.',
  },
  1545732: {
    features: { Fassung: 'E27', Helligkeit: '806 Lumen', Lichtfarbe: '2.700 Kelvin', Leistung: '7 Watt' },
    table: {
      heading: 'Technische Daten',
      table: [
        ['Merkmal', 'Wert'],
        ['Verbrauch', '7 kWh in 1.000 Stunden'],
        ['Lebensdauer', '15.000 Stunden'],
        ['Dimmbar', 'nein'],
      ],
    },
  },
};

/**
 * One block shared by all articles of the example "withHazards". Its seal uses the same word and
 * sign as getHazards in records.ts, so change both together.
 */
const hazards: Block = {
  heading: 'Achtung',
  images: [{ src: sealUrl('reizend', 'drop') }],
  texts: [
    'Verursacht schwere Augenreizung. Darf nicht in die Hände von Kindern gelangen. Bei Kontakt mit den Augen einige Minuten behutsam mit Wasser spülen.',
  ],
};

/**
 * Gives undefined, not an empty list, for an article without features, even if it has other
 * extras, as 649007 does. For 285641 the entry Duft becomes the title "Duft:" with the description
 * "Salbei".
 */
export const getKeyFeatures = ({ wob }: Article) => {
  const features = extras[wob]?.features;
  return features && Object.entries(features).map(([name, description]) => ({ title: `${name}:`, description }));
};

/**
 * Lists all possible sections with their possible blocks first, then sorts out what is missing.
 * For 969327, which has highlights but no usage, ingredients or hazards, only the product
 * description and the address remain.
 */
export function getDescriptionGroups({ wob, gtin, brand }: Article): Section[] {
  const { highlights, usage, ingredients, table } = extras[wob] ?? {};
  // Turns a missing or empty text into undefined, the one value that the filter below removes.
  const text = (words?: string) => (words ? { texts: [words] } : undefined);
  // The order of the keys is the order on the page.
  const sections: Record<string, (Block | undefined)[]> = {
    Produktbeschreibung: [
      text(blurbs[wob]),
      highlights && { bulletpoints: highlights },
      table,
      text(`qv-Artikelnummer: ${wob}\nGTIN: ${gtin}`),
    ],
    Verwendung: [text(usage)],
    Inhaltsstoffe: [text(ingredients)],
    Warnhinweise: [isExample('withHazards', wob) ? hazards : undefined],
    'Anschrift des Unternehmens': [
      {
        texts: [`${brand} GmbH\nPostfach 1204\n76133 Karlsruhe`],
        links: [{ href: 'https://www.qv.example/kontakt', text: 'Fragen zum Produkt?', linkText: 'Schreib uns' }],
      },
    ],
  };
  // The place is counted before empty sections are dropped. That still leaves the first visible
  // section open, because the product description has at least the block with article number and
  // GTIN.
  return Object.entries(sections)
    .map(([header, blocks], place) => ({
      header,
      isExpanded: place === 0,
      contentBlock: blocks.filter(block => block !== undefined),
    }))
    .filter(({ contentBlock }) => contentBlock.length > 0);
}
