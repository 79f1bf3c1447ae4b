import { accordion, banner, button, footnote, invertedText, type Page, page, picture, products, text } from './modules';
import { a, checks, em, h1, h2, h3, li, mail, ol, p, phone, strong, ul } from './rich-text';

/**
 * Qualifies the 2 to 3 working days that the shipping page promises for a parcel; the FAQ answer
 * repeats that time without this note. It is built with footnote and not with text, because a
 * button accepts only notes whose data has a contentId. The result is a QVText module whose data
 * holds the contentId inseln and a div around the paragraph. It must be declared above the page
 * records, which read it while the module loads.
 */
const islands = footnote(
  'inseln',
  p('Auf die deutschen Inseln ohne Straßenanbindung liefern wir in 3 bis 5 Werktagen.'),
);
/**
 * Belongs to the 9,95 € surcharge for bulky articles, which is stated in the first accordion
 * section of the shipping page. Neither text nor accordion takes footnotes, so this note hangs on
 * the store button at the end of that page, second in the list after the one on the islands. The
 * amount itself is not repeated here, so a new surcharge changes the accordion alone.
 */
const bulky = footnote('sperrgut', p('Sperrige Artikel erkennst Du am Hinweis auf der Produktseite.'));

/**
 * One page object under two keys: v3_5_0_expressDelivery_container among the service pages and
 * service/abholung among the guides. An edit here shows in both places, and code that altered the
 * object through one key would alter it for the other too. Delivery by courier has its own page,
 * expresslieferung, and shares nothing with this one. The modules appear in the order of the
 * arguments: picture, steps, inverted hint, button. The picture names no format and so gets 960 by
 * 480, and the three steps are plain strings that ol turns into list items.
 */
const pickUp = page(
  'Express-Abholung',
  picture({ ground: 'petrol', alt: 'Windeln, Feuchttücher und Waschlotion', wobs: [969327, 432569, 832094] }),
  text(
    h1('Heute bestellt, heute abgeholt'),
    ol(
      'Wähle im Warenkorb Deinen Markt und an der Kasse „Express-Abholung“.',
      'Wir packen alles zusammen und schicken Dir eine Nachricht.',
      'Zeig im Markt Deinen Abholcode. Fertig.',
    ),
  ),
  invertedText(h3('Gut zu wissen'), p('Wir heben Deinen Einkauf drei Tage für Dich auf.')),
  button('Markt auswählen', 'qvLink://storefinder'),
);

/** What the product pages, the cart and the price legend lead to. */
export const servicePages: Record<string, Page> = {
  v3_5_0_shippingCosts_container: page(
    'Versandkosten',
    text(h1('Versandkosten'), p('Du entscheidest, wie Dein Einkauf zu Dir kommt.')),
    accordion('', {
      'Lieferung nach Hause': [
        text(
          ul(
            li('Unter 49 € Bestellwert: ', strong('4,95 €')),
            li('Ab 49 € Bestellwert: ', strong('kostenlos')),
            li('Zuschlag für sperrige Artikel: ', strong('9,95 €')),
          ),
          p('Dein Paket ist in der Regel nach 2 bis 3 Werktagen da.'),
        ),
      ],
      'Express-Lieferung': [
        text(
          p(
            'Noch am selben Tag für ',
            strong('5,95 €'),
            ', wenn Du bis 12 Uhr bestellst. Ob es das bei Dir gibt, siehst Du im Warenkorb.',
          ),
        ),
      ],
      'Abholung im qv-Markt': [
        text(
          p(
            'Immer ',
            strong('kostenlos'),
            ', auch bei kleinen Bestellungen. Wir legen alles für Dich bereit und geben Dir Bescheid.',
          ),
        ),
      ],
    }),
    button('Markt in Deiner Nähe finden', 'qvLink://storefinder', {
      viewtype: 'Invertiert',
      footnotes: [islands, bulky],
    }),
  ),
  // The name misleads: the info button of the pickup opens it.
  v3_5_0_expressDelivery_container: pickUp,
  expresslieferung: page(
    'Express-Lieferung',
    picture({ ground: 'sky', alt: 'Waschmittel, Spülmittel und Küchenrollen', wobs: [479787, 222406, 680021] }),
    text(
      h1('Aus dem Markt an Deine Tür'),
      p('Ein qv-Markt in Deiner Nähe packt Deinen Einkauf, ein Kurier bringt ihn Dir für ', strong('5,95 €'), '.'),
      ol(
        'Melde Dich an. An Deiner Adresse sehen wir, ob ein Markt zu Dir liefert.',
        'Im Warenkorb steht das nächste freie Zeitfenster.',
        'Wähle an der Kasse „Express-Lieferung“.',
      ),
    ),
    invertedText(
      h3('Gut zu wissen'),
      p('Sind alle Touren ausgebucht, kannst Du im Markt abholen oder ein Paket bestellen.'),
    ),
  ),
  v3_5_0_payback_container: page(
    'Punkte sammeln',
    text(
      h1('Punkte sammeln bei jedem Einkauf'),
      p('Gib im Warenkorb die Nummer Deiner Karte ein. Du findest sie auf der Rückseite unter dem Barcode.'),
      checks(
        'Der Warenkorb zeigt Dir, wie viele Punkte Dein Einkauf bringt.',
        'Mit aktivierten Coupons sammelst Du Extrapunkte.',
        'Wir schreiben die Punkte gut, sobald Deine Bestellung unterwegs ist.',
      ),
      p('Für Pfand, Versandkosten und Babynahrung gibt es keine Punkte.'),
    ),
  ),
  v3_5_0_disposalOldDevices_container: page(
    'Altgeräte zurückgeben',
    text(
      h1('Altgeräte zurückgeben'),
      p(
        'Alte Zahnbürste, leerer Rasierer, kaputter Föhn: Elektrogeräte gehören nicht in den Hausmüll. Wir nehmen sie kostenlos zurück.',
      ),
      h3('So geht’s'),
      ol(
        'Nimm Batterien und Akkus heraus, wenn es ohne Werkzeug geht.',
        'Lösche persönliche Daten.',
        'Gib das Gerät an der Kasse ab. Kleine Geräte bis 25 cm nehmen wir auch, wenn Du nichts kaufst.',
      ),
      p('Lieber per Post? Schreib an ', mail('altgeraete@qv.example'), ', dann bekommst Du ein Rücksendeetikett.'),
    ),
    button('Markt finden', 'qvLink://storefinder'),
  ),
  legalNotice_container: page(
    'Impressum',
    text(
      h1('Impressum'),
      p(strong('qv Drogeriemarkt GmbH'), ', Lindenallee 1, 12345 Musterstadt'),
      p('Du erreichst uns unter ', mail('service@qv.example'), '.'),
    ),
  ),
  fennlo: page(
    'qv fennlo',
    text(
      h1('qv fennlo: Der Preis bleibt'),
      p('Bei Produkten mit dem Zeichen qv fennlo siehst Du, seit wann wir den Preis nicht erhöht haben.'),
      checks(
        'mindestens vier Monate derselbe Preis oder ein niedrigerer',
        'im Markt und online gleich',
        'ohne Coupon und ohne Kundenkarte',
      ),
      p('Muss ein Preis doch einmal steigen, verschwindet das Zeichen. ', em('Versprochen.')),
    ),
    products('Preis lange nicht erhöht', 328083, 820629, 165531, 807011, 409515, 598141),
  ),
  fennlobanner: page(
    'qv fennlo',
    banner({
      headline: 'Der Preis bleibt',
      subHeadline: 'Mehr über\nqv fennlo',
      linkTarget: 'qvLink://content/fennlo',
      picture: { ground: 'honey', alt: 'Shampoo, Haferdrink und Handcreme', wobs: [328083, 807011, 598141] },
    }),
  ),
  confidenceBuildingMeasures: page(
    'Darauf kannst Du Dich verlassen',
    text(checks('Kostenlose Rückgabe in jedem qv-Markt', 'Versandkostenfrei ab 49 €')),
  ),
  confidenceBuildingMeasuresC: page(
    'Darauf kannst Du Dich verlassen',
    text(checks('30 Tage Rückgaberecht', 'Kostenlose Abholung im Markt', 'Versandkostenfrei ab 49 €')),
  ),
  v3_5_0_productpage_container: page(
    'Unter den Kategorien',
    banner({
      headline: 'Neu im Regal',
      subHeadline: 'Feste Pflege\nentdecken',
      linkTarget: '/ratgeber/festes-shampoo',
      picture: { ground: 'sage', alt: 'Festes Shampoo, feste Spülung und Stückseife', wobs: [285641, 911726, 201588] },
    }),
  ),
  Interessen_dataUsage: page(
    'Deine Interessen',
    text(
      h2('Wofür wir Deine Interessen nutzen'),
      p('Du sagst uns, was Dich interessiert. Wir zeigen Dir dann passende Produkte, Coupons und Artikel zuerst.'),
      checks(
        'Deine Auswahl gilt nur für Dein qv-Konto.',
        'Wir geben sie an niemanden weiter.',
        'Du kannst sie jederzeit ändern oder löschen.',
      ),
      p('Fragen zum Datenschutz beantworten wir unter ', mail('datenschutz@qv.example'), '.'),
    ),
  ),
  eco_label: page(
    'Umweltzeichen',
    text(
      h1('Was die Umweltzeichen sagen'),
      p(
        'Ein Zeichen steht nur auf einem Produkt, wenn eine unabhängige Stelle es geprüft hat. Wir zeigen Dir auf der Produktseite, welche das war.',
      ),
    ),
  ),
};

/** What editors link to by path. */
export const guides: Record<string, Page> = {
  'service/faq': page(
    'Häufige Fragen',
    accordion('Häufige Fragen', {
      'Wann ist mein Paket da?': [
        text(
          p('In 2 bis 3 Werktagen. Sobald es unterwegs ist, findest Du den Link zur Sendung in Deinen Bestellungen.'),
        ),
      ],
      'Kann ich im Markt umtauschen, was ich online gekauft habe?': [
        text(p('Ja, 30 Tage lang und in jedem qv-Markt. Bring einfach die Rechnung oder die App mit.')),
      ],
      'Was kostet der Versand?': [
        text(p('Das steht auf der Seite ', a('qvLink://content/v3_5_0_shippingCosts_container', 'Versandkosten'), '.')),
      ],
      'Wie erreiche ich Euch?': [
        text(
          p(
            'Am schnellsten per Telefon: ',
            phone('0800 555 01 42'),
            '. Oder schreib an ',
            mail('hallo@qv.example'),
            '.',
          ),
        ),
      ],
    }),
  ),
  'service/abholung': pickUp,
  'ratgeber/erkaeltungszeit': page(
    'Erkältungszeit',
    picture({
      ground: 'honey',
      alt: 'Salbei-Bonbons, Ingwer-Zitronen-Tee und Erkältungsbalsam',
      wobs: [323185, 1289074, 525809],
    }),
    text(
      h1('Warm durch die Erkältungszeit'),
      p(
        'Die Nase läuft, der Hals kratzt. Eine Erkältung geht meist von allein vorbei, aber Du kannst es Dir leichter machen.',
      ),
      h2('Was jetzt guttut'),
      checks('viel trinken, am besten warm', 'lüften, dann ausruhen', 'Salbei lutschen, wenn der Hals rau ist'),
      p('Hohes Fieber oder nach einer Woche keine Besserung? Dann lass Dich ', strong('ärztlich beraten'), '.'),
    ),
    products('Für die Hausapotheke', 323185, 1289074, 525809, 502158, 1008890, 1314241, 169052),
  ),
  'ratgeber/locken': page(
    'Lockenpflege',
    picture({ ground: 'lilac', alt: 'Lockenshampoo, Lockencreme und Haarkur', wobs: [1251991, 800069, 922067] }),
    text(
      h1('Locken waschen, ohne sie zu beschweren'),
      p('Locken sind trockener als glattes Haar. Wasche sie lieber seltener und dafür gründlich.'),
      ol(
        'Entwirre das Haar vor dem Waschen mit den Fingern.',
        'Massiere das Shampoo nur in die Kopfhaut ein.',
        'Knete die Lockencreme ins nasse Haar und lass es an der Luft trocknen.',
      ),
    ),
    products('Alles für Locken', 1251991, 800069, 922067, 847646, 851517),
  ),
  'ratgeber/porridge': page(
    'Porridge',
    picture({ ground: 'honey', alt: 'Haferflocken, Mandelmus und Blütenhonig', wobs: [190081, 1209155, 955029] }),
    text(
      h1('Porridge, der bis mittags satt macht'),
      h3('Für eine Portion'),
      ul('50 g zarte Haferflocken', '250 ml Haferdrink', '1 Esslöffel Mandelmus', '1 Apfel, etwas Zimt und Honig'),
      h3('Zubereitung'),
      p(
        'Haferflocken und Haferdrink fünf Minuten leise köcheln lassen. Mandelmus unterrühren, Apfel darüber reiben und mit Zimt und Honig abschmecken.',
      ),
    ),
    products('Die Zutaten', 190081, 807011, 1209155, 955029, 759967),
  ),
  'ratgeber/festes-shampoo': page(
    'Festes Shampoo',
    picture({ ground: 'sage', alt: 'Festes Shampoo, feste Spülung und Stückseife', wobs: [285641, 911726, 201588] }),
    text(
      h1('Welches feste Shampoo passt zu mir?'),
      ul(
        li(strong('Trockenes Haar: '), 'Kamille, dazu eine feste Spülung'),
        li(strong('Schnell fettendes Haar: '), 'Salbei, ohne Spülung am Ansatz'),
      ),
      p('Lass das Stück nach dem Duschen abtropfen. Dann hält es bis zu 50 Haarwäschen.'),
    ),
    products('Fest statt flüssig', 285641, 865067, 911726, 201588, 725616),
  ),
};
