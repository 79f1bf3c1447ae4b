/**
 * Holds the titles of filters and sort orders, the popular labels and the currency for each
 * country, and getWords picks one set. The lists are read by position: the facets follow the
 * filters that countFacets lists, with the price last, and the popular labels follow the three
 * flags in createEntry. The tuple types check only the length, so two swapped strings compile and
 * label the wrong thing. The popular labels are also the values that a request filters by, so
 * changing one changes what the search must be asked for.
 */
interface Words {
  /** The titles of the filters. */
  facets: [popular: string, brand: string, category: string, colour: string, price: string];
  /** The app knows the first by its name. */
  popular: [sustainable: string, isNew: string, reduced: string];
  /**
   * The first belongs to the key that getSorts is given; the other four follow the ranks in the
   * sorts, from price_asc to new.
   */
  sorts: [relevance: string, cheapest: string, dearest: string, bestRated: string, newest: string];
  currency: string;
}

/**
 * Stands outside the table because getWords falls back to it, and above it because the entry for
 * mk reads its first popular label while the module loads.
 */
const de: Words = {
  facets: ['Beliebte Filter', 'Marken', 'Kategorien', 'Farbe', 'Preis'],
  popular: ['Nachhaltigere Produkte', 'Neu', 'Reduziert'],
  sorts: ['Relevanz', 'Preis aufsteigend', 'Preis absteigend', 'Beste Bewertung', 'Neuheiten'],
  currency: '€',
};

/**
 * The keys are in small letters, as the search passes the country before it makes capitals of it
 * for the prices; "HR" would find no entry and get German. The currency is only a label beside the
 * price range, and nothing is converted with it.
 */
const words: Record<string, Words> = {
  ba: {
    facets: ['Popularni filteri', 'Marke', 'Kategorije', 'Boja', 'Cijena'],
    popular: ['Održiviji proizvodi', 'Novo', 'Sniženo'],
    sorts: ['Relevantnost', 'Najniža cijena', 'Najviša cijena', 'Najbolje ocijenjeno', 'Najnovije'],
    currency: 'KM',
  },
  bg: {
    facets: ['Популярни филтри', 'Марки', 'Категории', 'Цвят', 'Цена'],
    popular: ['По-устойчиви продукти', 'Ново', 'Намалено'],
    sorts: ['Най-подходящи', 'Най-ниска цена', 'Най-висока цена', 'Най-висока оценка', 'Най-нови'],
    currency: '€',
  },
  cz: {
    facets: ['Oblíbené filtry', 'Značky', 'Kategorie', 'Barva', 'Cena'],
    popular: ['Udržitelnější produkty', 'Novinka', 'Zlevněno'],
    sorts: ['Relevance', 'Od nejlevnějšího', 'Od nejdražšího', 'Nejlépe hodnocené', 'Nejnovější'],
    currency: 'Kč',
  },
  hr: {
    facets: ['Popularni filtri', 'Marke', 'Kategorije', 'Boja', 'Cijena'],
    popular: ['Održiviji proizvodi', 'Novo', 'Sniženo'],
    sorts: ['Relevantnost', 'Najniža cijena', 'Najviša cijena', 'Najbolje ocijenjeno', 'Najnovije'],
    currency: '€',
  },
  hu: {
    facets: ['Népszerű szűrők', 'Márkák', 'Kategóriák', 'Szín', 'Ár'],
    popular: ['Fenntarthatóbb termékek', 'Újdonság', 'Kedvezményes'],
    sorts: ['Relevancia', 'Ár szerint növekvő', 'Ár szerint csökkenő', 'Legjobbra értékelt', 'Legújabb'],
    currency: 'Ft',
  },
  it: {
    facets: ['Filtri più usati', 'Marche', 'Categorie', 'Colore', 'Prezzo'],
    popular: ['Prodotti più sostenibili', 'Novità', 'In offerta'],
    sorts: ['Rilevanza', 'Prezzo crescente', 'Prezzo decrescente', 'Valutazione migliore', 'Più recenti'],
    currency: '€',
  },
  mk: {
    facets: ['Популарни филтри', 'Брендови', 'Категории', 'Боја', 'Цена'],
    // The app searches in German there.
    popular: [de.popular[0], 'Ново', 'Намалено'],
    sorts: ['Релевантност', 'Најниска цена', 'Највисока цена', 'Најдобро оценети', 'Најнови'],
    currency: 'ден.',
  },
  pl: {
    facets: ['Popularne filtry', 'Marki', 'Kategorie', 'Kolor', 'Cena'],
    popular: ['Bardziej zrównoważone produkty', 'Nowość', 'Przecena'],
    sorts: ['Trafność', 'Cena rosnąco', 'Cena malejąco', 'Najwyżej oceniane', 'Najnowsze'],
    currency: 'zł',
  },
  ro: {
    facets: ['Filtre populare', 'Mărci', 'Categorii', 'Culoare', 'Preț'],
    popular: ['Produse mai sustenabile', 'Nou', 'Preț redus'],
    sorts: ['Relevanță', 'Preț crescător', 'Preț descrescător', 'Cele mai apreciate', 'Cele mai noi'],
    currency: 'lei',
  },
  rs: {
    facets: ['Popularni filteri', 'Marke', 'Kategorije', 'Boja', 'Cena'],
    popular: ['Održiviji proizvodi', 'Novo', 'Sniženo'],
    sorts: ['Relevantnost', 'Najniža cena', 'Najviša cena', 'Najbolje ocenjeno', 'Najnovije'],
    currency: 'RSD',
  },
  si: {
    facets: ['Priljubljeni filtri', 'Znamke', 'Kategorije', 'Barva', 'Cena'],
    popular: ['Bolj trajnostni izdelki', 'Novo', 'Znižano'],
    sorts: ['Ustreznost', 'Najnižja cena', 'Najvišja cena', 'Najbolje ocenjeno', 'Najnovejše'],
    currency: '€',
  },
  sk: {
    facets: ['Obľúbené filtre', 'Značky', 'Kategórie', 'Farba', 'Cena'],
    popular: ['Udržateľnejšie produkty', 'Novinka', 'Zľavnené'],
    sorts: ['Relevancia', 'Od najlacnejšieho', 'Od najdrahšieho', 'Najlepšie hodnotené', 'Najnovšie'],
    currency: '€',
  },
};

/**
 * Germany has no entry of its own and takes the same way as an unknown country. The set is shared
 * by all calls, so callers must read from it and not change it.
 */
export const getWords = (country: string) => words[country] ?? de;
