/*
 * Builds the campaign pages of the app as plain data, out of the helpers for modules and rich
 * text. The parts are put together once, when the module loads, and then combined into pages by
 * the record at the end. Since they are constants that refer to each other, a footnote must stand
 * above the banner that uses it, and a module above its page. Pictures name their articles by
 * number, and links lead to a path, a qvLink target or a web address.
 */
import {
  accordion,
  banner,
  bannerPicture,
  bannerSlider,
  button,
  footnote,
  foundProducts,
  type Page,
  page,
  picture,
  pictureGroup,
  pictureSlider,
  teaser,
  teaserGroup,
  teaserSlider,
  text,
} from './modules';
import { a, checks, h2, p, phone, strong } from './rich-text';

/**
 * One object shared by both savings banners and the button below the new prices, so a change of
 * its text shows in all three places.
 */
const whileStocksLast = footnote(
  'solange-vorrat',
  p('Solange der Vorrat reicht. Abgabe nur in haushaltsüblichen Mengen.'),
);
/**
 * Belongs to variant b of the pick-up test, the one whose headline promises two hours. Variant a
 * and the fallback make no such promise and carry no footnote. If the time changes, the headline
 * and this text have to change together.
 */
const readyInTwoHours = footnote(
  'abholzeit',
  p(
    'Gilt für Bestellungen, die bis zwei Stunden vor Ladenschluss eingehen. Ob Dein Markt mitmacht, steht im ',
    a('qvLink://storefinder', 'Marktfinder'),
    '.',
  ),
);

/**
 * The line breaks in the headline and the line below it are part of the data, so new wording needs
 * its breaks set by hand. The alt text names the articles in the order of their numbers; keep the
 * two in step when an article is exchanged.
 */
const winterBanner = banner({
  headline: 'Warm durch die\nErkältungszeit',
  subHeadline: 'Tee, Balsam und\nBonbons',
  linkTarget: '/ratgeber/erkaeltungszeit',
  picture: {
    ground: 'honey',
    alt: 'Salbei-Bonbons, Ingwer-Zitronen-Tee und Erkältungsbalsam',
    wobs: [323185, 1289074, 525809],
  },
});

/**
 * Mixes two kinds of target on purpose of the data itself: two teasers lead to a guide's path, the
 * third opens a function of the app through a qvLink.
 */
const magazine = teaserSlider('Aus dem Magazin', [
  teaser({
    headline: 'Locken waschen, ohne sie zu beschweren',
    subHeadline: 'Haarpflege',
    linkTarget: '/ratgeber/locken',
    picture: { ground: 'lilac', alt: 'Lockenshampoo, Lockencreme und Haarkur', wobs: [1251991, 800069, 922067] },
  }),
  teaser({
    headline: 'Porridge, der bis mittags satt macht',
    subHeadline: 'Frühstück',
    linkTarget: '/ratgeber/porridge',
    picture: { ground: 'honey', alt: 'Haferflocken, Mandelmus und Blütenhonig', wobs: [190081, 1209155, 955029] },
  }),
  teaser({
    headline: 'Selbst scannen, entspannt bezahlen',
    subHeadline: 'Scan & Go',
    linkTarget: 'qvLink://scango',
    picture: {
      ground: 'petrol',
      alt: 'Eine Tube, eine Flasche und eine Packung auf dem Weg zur Kasse',
      wobs: [544481, 165531, 169052],
    },
  }),
]);

/**
 * Each square leads to a search for one word instead of a fixed page, so what the customer finds
 * there depends on the search and not on the two articles in the picture. Four teasers at two per
 * row fill two rows on a phone.
 */
const themes = teaserGroup(
  'Das tut jetzt gut',
  [
    teaser({
      headline: 'Ein Bad für kalte Tage',
      format: 'square',
      linkTarget: 'qvLink://searchresult/queryTerms=bad',
      picture: { ground: 'sage', alt: 'Erholungsbad und Badesalz', wobs: [1342084, 1191235] },
    }),
    teaser({
      headline: 'Hände, die Kälte mögen',
      format: 'square',
      linkTarget: 'qvLink://searchresult/queryTerms=handcreme',
      picture: { ground: 'apricot', alt: 'Handcreme und Handbalsam', wobs: [454268, 329011] },
    }),
    teaser({
      headline: 'Abwehr von innen',
      format: 'square',
      linkTarget: 'qvLink://searchresult/queryTerms=vitamin',
      picture: { ground: 'honey', alt: 'Vitamin C und Zink', wobs: [1070952, 695155] },
    }),
    teaser({
      headline: 'Besser schlafen',
      format: 'square',
      linkTarget: 'qvLink://searchresult/queryTerms=nacht',
      picture: { ground: 'lilac', alt: 'Baldrian-Dragees und Nachtcreme', wobs: [914540, 215633] },
    }),
  ],
  { mobileViewportItemsPerRow: 2 },
);

/** The same offer, told in two ways. */
const pickUp = {
  type: 'QVAbTest',
  data: {
    testId: 'startpage-pick-up',
    variants: {
      a: {
        modules: [
          banner({
            headline: 'Heute bestellt,\nheute abgeholt',
            subHeadline: 'So geht\nExpress-Abholung',
            linkTarget: '/service/abholung',
            picture: { ground: 'petrol', alt: 'Windeln, Feuchttücher und Waschlotion', wobs: [969327, 432569, 832094] },
          }),
        ],
      },
      b: {
        modules: [
          banner({
            headline: 'In zwei Stunden\nabholbereit',
            subHeadline: 'Kostenlos\nin Deinem Markt',
            linkTarget: '/service/abholung',
            footnotes: [readyInTwoHours],
            picture: { ground: 'sky', alt: 'Windeln, Feuchttücher und Waschlotion', wobs: [969327, 432569, 832094] },
          }),
        ],
      },
    },
    fallback: {
      modules: [
        banner({
          headline: 'Online bestellen,\nim Markt abholen',
          subHeadline: 'So funktioniert’s',
          linkTarget: '/service/abholung',
          picture: { ground: 'sage', alt: 'Waschmittel, Spülmittel und Küchenrollen', wobs: [479787, 222406, 680021] },
        }),
      ],
    },
  },
};

/**
 * The type replaces the teaser's usual one, and a videoId stands where other teasers have a
 * linkTarget.
 */
const video = teaser({
  type: 'QVYouTubeVideo',
  videoId: 'qv-zahnputz',
  headline: 'Zähneputzen lernen in drei Liedern',
  subHeadline: 'Für kleine Bürstenprofis',
  picture: { ground: 'sky', alt: 'Kinderzahnpasta Himbeere und Krauseminze', wobs: [197686, 544481] },
});

/**
 * Both banners open a search for their kind of product. The picture's articles are chosen by hand,
 * so they don't follow from that search.
 */
const savings = bannerSlider('Jetzt günstiger', [
  banner({
    headline: 'Frische Wäsche,\nkleiner Preis',
    subHeadline: 'Waschmittel\nentdecken',
    linkTarget: 'qvLink://searchresult/queryTerms=waschmittel',
    footnotes: [whileStocksLast],
    picture: { ground: 'sky', alt: 'Colorwaschmittel und Vollwaschmittel', wobs: [479787, 1303544] },
  }),
  banner({
    headline: 'Sonne fürs\nHandgepäck',
    subHeadline: 'Sonnenschutz\nansehen',
    linkTarget: 'qvLink://searchresult/queryTerms=sonnenschutz',
    footnotes: [whileStocksLast],
    picture: { ground: 'honey', alt: 'Sonnenmilch und Sonnenspray', wobs: [993547, 147003] },
  }),
]);

/**
 * The figures in these captions, such as 70 percent and 95 cents, are fixed text. Nothing derives
 * them from the articles, so a changed price in the assortment doesn't reach them.
 */
const pureSeries = pictureSlider('qv pur: weniger ist mehr', [
  picture({
    ground: 'petrol',
    alt: 'Waschgel und Feuchtigkeitscreme von qv pur',
    wobs: [820629, 835794],
    headline: 'Ohne Duft',
    caption: 'Für Haut, die auf Parfüm reagiert.',
  }),
  picture({
    ground: 'sage',
    alt: 'Flüssigseife von qv pur im Nachfüllbeutel',
    wobs: [925430, 165531],
    headline: 'Mit weniger Verpackung',
    caption: 'Der Nachfüllbeutel spart rund 70 Prozent Kunststoff.',
  }),
  picture({
    ground: 'apricot',
    alt: 'Körperlotion und Handcreme von qv pur',
    wobs: [1224451, 598141],
    headline: 'Zum kleinen Preis',
    caption: 'Gute Pflege beginnt bei 95 Cent.',
  }),
]);

/**
 * A plain list of three modules and not a module itself, so a page has to spread it. The picture,
 * the text and the button then stand side by side with the page's other modules, in this order.
 */
const newPrices = [
  bannerPicture({ ground: 'petrol', alt: '', wobs: [649007, 1289074, 544481, 479787, 835794, 169052] }),
  text(
    h2('Dauerhaft günstiger'),
    p(
      'Unsere Eigenmarken kosten wenig, und das ',
      strong('nicht nur für eine Woche'),
      '. Du erkennst sie am Zeichen ',
      a('qvLink://content/fennlo', 'qv fennlo'),
      '.',
    ),
  ),
  button('Alle Preissenkungen ansehen', 'qvLink://searchresult/filters=isSellout:true', {
    footnotes: [whileStocksLast],
  }),
];

/**
 * Each key is the title of a section and each value the list of its modules. Two statements repeat
 * what is set elsewhere: free shipping from 49 € matches the 4900 cents in the cart's amounts, and
 * 2 to 3 working days match the German shipping days. Change them together, or the page
 * contradicts the checkout.
 */
const goodToKnow = accordion('Gut zu wissen', {
  'Lieferung und Abholung': [
    text(
      checks(
        'Ab 49 € Bestellwert liefern wir versandkostenfrei.',
        'Im Markt abholen kostet nie etwas.',
        'Standardpakete sind nach 2 bis 3 Werktagen da.',
      ),
      p(a('/service/faq', 'Häufige Fragen')),
    ),
  ],
  'Umtausch und Rückgabe': [
    text(
      p('Du hast 30 Tage Zeit. Bring das Produkt mit Kassenbon in einen qv-Markt oder schick es uns kostenlos zurück.'),
    ),
  ],
  'Wir sind für Dich da': [text(p('Montag bis Samstag von 8 bis 20 Uhr: ', phone('0800 555 01 42')))],
});

/**
 * The keys are the identifiers under which the content service finds a page, so a renamed key
 * answers 404 under its old name. Each page gets a title first and then its modules in order;
 * "Angebote" ends up with five, because newPrices brings three between the savings and the series.
 * The page for the end of the start page gathers many kinds of module, among them a product
 * search, an external link and a placeholder with empty data.
 */
export const campaigns: Record<string, Page> = {
  campaign_0: page('Oben auf der Startseite', winterBanner, magazine),
  v3_5_0_campaign_01: page('Nach den Nachrichten', themes, pickUp, video),
  v3_5_0_campaign_02: page('Angebote', savings, ...newPrices, pureSeries),
  v4_26_0_campaign_03: page(
    'Am Ende der Startseite',
    picture({
      ground: 'sage',
      alt: 'Festes Shampoo, feste Spülung und Stückseife',
      wobs: [285641, 911726, 201588],
      headline: 'Fest statt flüssig',
      caption: 'Ein Stück hält so lange wie zwei Flaschen.',
    }),
    teaser({
      type: 'QVArticle',
      headline: 'Welches feste Shampoo passt zu mir?',
      subHeadline: 'Ratgeber',
      linkTarget: '/ratgeber/festes-shampoo',
      picture: { ground: 'honey', alt: 'Festes Shampoo mit Kamille und mit Salbei', wobs: [865067, 285641] },
    }),
    foundProducts('Shampoos zum kleinen Preis', { queryTerms: 'shampoo', sort: 'price_asc' }),
    pictureGroup(
      'Unsere Eigenmarken',
      [
        picture({
          ground: 'petrol',
          alt: 'Duschgel von qv pur',
          wobs: [165531],
          format: 'square',
          headline: 'qv pur',
          caption: 'Pflege',
        }),
        picture({
          ground: 'honey',
          alt: 'Haferdrink von qv korn',
          wobs: [807011],
          format: 'square',
          headline: 'qv korn',
          caption: 'Essen',
        }),
        picture({
          ground: 'sky',
          alt: 'Müllbeutel von qv heim',
          wobs: [664835],
          format: 'square',
          headline: 'qv heim',
          caption: 'Haushalt',
        }),
      ],
      { mobileViewportItemsPerRow: 3, centerText: true },
    ),
    goodToKnow,
    teaser({
      type: 'CMExternalLink',
      headline: 'Komm ins Team',
      subHeadline: 'Ausbildung und Jobs bei qv',
      linkTarget: 'https://jobs.qv.example/ausbildung',
      picture: { ground: 'petrol', alt: 'Produkte im Regal', wobs: [251369, 409515, 655801] },
    }),
    { type: 'DummyEmbeddedContentPlaceholder', data: {} },
  ),
  embeddedTestContent: page(
    'Rückgabe',
    text(
      h2('Leer? Bring es zurück'),
      p('In jedem qv-Markt steht eine Box für leere Tiegel, Tuben und Pumpspender. Daraus werden neue Verpackungen.'),
    ),
  ),
};
