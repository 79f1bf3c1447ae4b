/*
 * Supplies ready-made opinions that suit an article, for reviews that nobody has written by hand.
 * A table holds three for each category it knows, with 5, 4 and 3 stars in that order. An
 * article's categories are searched from the narrowest to the widest, and the first one in the
 * table decides; lists of wider categories are not mixed in. Two general opinions follow in every
 * case, so an article gets five opinions or, if none of its categories is in the table, two. There
 * is no state and no chance in it: the same article gets the same opinions in the same order.
 */
import type { Article } from '../../pictures';

/**
 * A tuple keeps each opinion on one line of the table. The names in it are only labels for the
 * reader; what counts is the position. Title and text are both strings, so the compiler does not
 * notice if they are swapped. The rating may be any number as far as the type is concerned, but
 * the opinions here stay between 3 and 5 whole stars. An opinion has no author, age, photos or
 * votes; a review as reviews.ts reads it needs those as well, so they have to be added elsewhere.
 * `readonly` guards the entries at compile time only.
 */
export type Opinion = readonly [rating: number, title: string, text: string];

/** What customers say, the pleased ones first, by the leaf, group or root of the category: the narrowest counts. */
// biome-ignore format: one opinion, one line
const byCategory: Record<string, readonly Opinion[]> = {
  Haare: [
    [5, 'Meine Haare mögen es', 'Schon nach der zweiten Anwendung waren die Haare weicher und ließen sich leichter kämmen. Der Duft ist angenehm und nicht zu süß. Ich habe eine ziemlich empfindliche Kopfhaut und vertrage längst nicht alles, aber hier juckt und spannt nichts.'],
    [4, 'Ergiebig', 'Man braucht wirklich nur wenig. Beschwert nicht, der Glanz könnte etwas länger halten.'],
    [3, 'Nichts für feines Haar', 'Riecht gut, aber mein Ansatz ist am nächsten Morgen platt. Meine Tochter mit ihrer Mähne ist begeistert.'],
  ],
  Styling: [
    [5, 'Hält bis zum Feierabend', 'Morgens rein, mit dem Rad zur Arbeit, und abends sitzt die Frisur immer noch. Klebt nicht und ist mit einer Wäsche wieder draußen.'],
    [4, 'Sparsam dosieren', 'Beim ersten Mal habe ich viel zu viel genommen. Mit der halben Menge sieht es ganz natürlich aus.'],
    [3, 'Bei Regen chancenlos', 'Für trockene Tage völlig in Ordnung. Bei Nieselwetter ist nach einer Stunde alles wie vorher.'],
  ],
  Haarfarbe: [
    [5, 'Sieht aus wie gewachsen', 'Die grauen Strähnen schimmern jetzt wie helle Reflexe, und die Kopfhaut brennt nicht. Plant zwei Stunden ein und legt ein altes Handtuch bereit, es ist eine ziemliche Matscherei. Das Ergebnis ist es aber wert.'],
    [4, 'Dunkelt noch nach', 'Nicht erschrecken: Der richtige Ton kommt erst nach zwei Tagen. Riecht bis dahin ein bisschen nach Heu.'],
    [3, 'Deckt nicht ganz', 'An den Schläfen musste ich zweimal färben. Die Längen glänzen dafür sehr schön.'],
  ],
  Gesicht: [
    [5, 'Kein Spannen, keine Rötungen', 'Meine Haut reagiert sonst auf alles Neue beleidigt. Hier ist nichts passiert, außer dass sie sich weicher anfühlt. Ich benutze es jetzt seit sechs Wochen und habe die teure Marke aus der Parfümerie noch keinen Tag vermisst.'],
    [4, 'Angenehm auf der Haut', 'Gehört inzwischen fest zu meiner Routine. Wunder sollte man nicht erwarten, aber es tut gut.'],
    [3, 'Ganz okay', 'Vertrage ich gut, einen großen Unterschied zu meinem alten Produkt merke ich aber nicht.'],
  ],
  Lippen: [
    [5, 'In jeder Jacke einer', 'Der erste Winter ohne rissige Lippen. Klebt nicht und schmeckt nach fast nichts.'],
    [4, 'Pflegt gut', 'Über Nacht dick aufgetragen am besten. Bei Frost anfangs etwas fest.'],
    [3, 'Muss oft nachlegen', 'Fühlt sich gut an, ist aber nach dem ersten Kaffee wieder weg.'],
  ],
  Nägel: [
    [5, 'Was für eine Farbe!', 'Zwei Schichten decken streifenfrei, und ich wurde schon dreimal darauf angesprochen. Hält bei mir fünf Tage.'],
    [4, 'Guter Pinsel', 'Damit schaffe ich sogar die rechte Hand. In echt etwas dunkler als auf dem Bild.'],
    [3, 'Braucht Geduld', 'Schöner Ton, trocknet aber langsam. Ohne Überlack splittert er am dritten Tag.'],
  ],
  Körper: [
    [5, 'Riecht herrlich', 'Eigentlich nur zum Ausprobieren mitgenommen, jetzt steht schon Nachschub im Schrank. Die Haut fühlt sich danach gepflegt an und spannt nicht, auch nicht in der Heizungszeit. Der Duft ist da, drängt sich aber nicht auf.'],
    [4, 'Gut verträglich', 'Auch für meine trockene Haut geeignet. Die Packung ist nur leider schneller leer, als mir lieb ist.'],
    [3, 'Duft ist Geschmackssache', 'An der Pflege gibt es nichts zu meckern, mir riecht es einfach zu kräftig.'],
  ],
  Deo: [
    [5, 'Übersteht die Frühschicht', 'Acht Stunden auf Station und ich mag mich immer noch riechen. Keine Flecken auf dunklen Shirts.'],
    [4, 'Brennt nicht', 'Geht auch direkt nach dem Rasieren. Vor dem Sport lege ich noch einmal nach.'],
    [3, 'Fürs Büro reicht es', 'An normalen Tagen gut, im Hochsommer ist es mir zu schwach.'],
  ],
  Sonnenschutz: [
    [5, 'Kommt wieder mit in den Urlaub', 'Zwei Wochen Ostsee, und die Haut hat es bestens überstanden. Lässt sich gut verteilen und riecht nach Ferien.'],
    [4, 'Zieht ordentlich ein', 'Fünf Minuten warten, dann klebt auch kein Sand mehr. Für vier Personen etwas knapp bemessen.'],
    [3, 'Glänzt ziemlich', 'Am Körper in Ordnung, fürs Gesicht nehme ich lieber etwas anderes.'],
  ],
  'Mund & Zähne': [
    [5, 'Frisch, ohne zu brennen', 'Die Zähne fühlen sich schön glatt an, und bei der letzten Kontrolle gab es sogar ein Lob.'],
    [4, 'Kurz umgewöhnen', 'Die ersten Tage fand ich den Geschmack seltsam, jetzt will ich nichts anderes mehr.'],
    [3, 'Tut seinen Dienst', 'Nicht besser und nicht schlechter als andere. Die Frische hält nicht lange.'],
  ],
  Rasur: [
    [5, 'Keine roten Stellen mehr', 'Am Hals hatte ich nach jeder Rasur Pickelchen. Seit ich gewechselt habe, ist Ruhe.'],
    [4, 'Hält ewig', 'Ich rasiere mich täglich und bin nach zwei Monaten erst bei der Hälfte. Angenehm herber Duft.'],
    [3, 'Solide', 'Macht nichts falsch. Im Winter brauche ich danach trotzdem noch Creme.'],
  ],
  Erkältung: [
    [5, 'Gehört in die Hausapotheke', 'Sobald im Büro der Erste niest, hole ich es aus dem Schrank. Tut einfach gut, vor allem am Abend.'],
    [4, 'Wohltuend', 'Die Erkältung dauert trotzdem ihre Woche, aber sie ist besser auszuhalten.'],
    [3, 'Hält nicht lange vor', 'Im ersten Moment angenehm, nach einer halben Stunde merke ich nichts mehr.'],
  ],
  'Vitamine & Mineralstoffe': [
    [5, 'Gut verträglich', 'Ich habe einen empfindlichen Magen und damit gar keine Probleme. In der Apotheke habe ich das Dreifache bezahlt.'],
    [4, 'Unkompliziert', 'Lässt sich gut einnehmen. Die Schrift auf der Packung ist nur mit Lesebrille zu entziffern.'],
    [3, 'Schwer zu sagen', 'Nehme es seit vier Wochen. Ob es etwas bringt, weiß ich ehrlich gesagt nicht.'],
  ],
  'Wunden & Gelenke': [
    [5, 'Immer im Rucksack', 'Hat uns auf der letzten Wanderung gute Dienste geleistet. Auch meine empfindliche Haut macht das mit.'],
    [4, 'Sollte man dahaben', 'Einfach anzuwenden und tut, was es soll. Eine größere Packung wäre praktisch.'],
    [3, 'Für Kleinigkeiten okay', 'Im Alltag reicht es, nach dem Duschen muss man aber von vorn anfangen.'],
  ],
  Windeln: [
    [5, 'Hält die ganze Nacht', 'Elf Stunden, und der Schlafsack ist trocken. Die Bündchen sind weich und hinterlassen keine Abdrücke an den Speckbeinchen. Wir haben vorher drei andere Marken probiert und bleiben jetzt hierbei.'],
    [4, 'Fallen etwas klein aus', 'Saugen prima und riechen nach nichts. Im Zweifel lieber eine Größe größer nehmen.'],
    [3, 'Tagsüber gut', 'Nachts ist uns zweimal etwas am Rücken ausgelaufen. Für die Kita reichen sie.'],
  ],
  'Baby & Kind': [
    [5, 'Sanft zur Kinderhaut', 'Unsere Kleine bekommt schnell rote Stellen, hiervon aber nie. Den Tipp hatten wir von der Hebamme.'],
    [4, 'Benutze ich selbst mit', 'Mild und fast ohne Duft. Mit einer Hand bekommt man die Packung leider schlecht auf.'],
    [3, 'In Ordnung', 'Wird gut vertragen, ist bei zwei Kindern aber ruckzuck leer.'],
  ],
  Babynahrung: [
    [5, 'Der Mund geht sofort auf', 'Unser Sohn ist sonst sehr wählerisch, aber davon bleibt nichts übrig. Mir gefällt die kurze Zutatenliste.'],
    [4, 'Praktisch für unterwegs', 'Haben wir immer in der Wickeltasche. Schmeckt mild, ich habe selbst probiert.'],
    [3, 'Mal so, mal so', 'Zwilling eins liebt es, Zwilling zwei dreht den Kopf weg. Macht drei Sterne.'],
  ],
  'Tee & Kaffee': [
    [5, 'Meine liebste Tasse am Tag', 'Duftet schon beim Öffnen der Packung und schmeckt rund, überhaupt nicht bitter. Ich habe eine Packung mit ins Büro genommen, und nach einer Woche war sie leer. Seitdem bestelle ich für die Kolleginnen mit.'],
    [4, 'Lecker', 'Schmeckt auch ohne Zucker. Ich fülle alles in eine Dose um, dann bleibt das Aroma länger.'],
    [3, 'Mir zu mild', 'Für einen großen Becher muss ich fast die doppelte Menge nehmen.'],
  ],
  Ernährung: [
    [5, 'Schmeckt der ganzen Familie', 'Dass sich bei uns alle fünf einig sind, kommt selten vor. Die Zutatenliste ist kurz, der Geschmack richtig gut und der Preis fair. Ich nehme inzwischen immer gleich drei Packungen, damit es bis zum nächsten Einkauf reicht.'],
    [4, 'Gute Qualität', 'Geschmacklich top. Einen Stern Abzug, weil ich beim Öffnen jedes Mal kämpfe.'],
    [3, 'Kann man kaufen', 'Nicht schlecht, aber ich hatte mir etwas mehr Geschmack erhofft.'],
  ],
  Waschen: [
    [5, 'Auch bei 30 Grad sauber', 'Zwei Fußballkinder, jede Woche Trikots: Bisher ist alles wieder frisch geworden. Riecht sauber und nicht nach Parfüm.'],
    [4, 'Sehr ergiebig', 'Ich nehme weniger als angegeben und bin trotzdem zufrieden. Keine Rückstände auf dunkler Wäsche.'],
    [3, 'Für den Alltag', 'Bei normaler Wäsche gut, gegen alte Flecken kommt es nicht an.'],
  ],
  Haushalt: [
    [5, 'Spart mir das Schrubben', 'Ich war skeptisch, weil es so günstig ist. Aber es wird alles sauber, ohne dass die ganze Wohnung nach Chemie riecht.'],
    [4, 'Kaufe ich immer wieder', 'Tut zuverlässig, was es soll, und reicht lange. Die Verpackung könnte handlicher sein.'],
    [3, 'Durchschnitt', 'Für zwischendurch reicht es. Bei Hartnäckigem muss ich zweimal ran.'],
  ],
  'Tücher & Beutel': [
    [5, 'Stabiler als gedacht', 'Bisher ist nichts gerissen, und wir gehen nicht zimperlich damit um.'],
    [4, 'Gute Größe', 'Passt in unsere Küche und reicht eine ganze Weile.'],
    [3, 'Etwas dünn', 'Für den Preis in Ordnung, früher war das Material fester.'],
  ],
  Papier: [
    [5, 'Weich und reißfest', 'Fusselt nicht, kratzt nicht und reicht lange. Lasse ich mir jetzt immer mitliefern, dann muss ich nicht schleppen.'],
    [4, 'Gute Alternative', 'Kaum ein Unterschied zur teuren Marke. Schön wäre eine Verpackung ganz ohne Plastik.'],
    [3, 'Schnell aufgebraucht', 'Die Qualität passt, aber gefühlt war früher mehr drin.'],
  ],
  Licht: [
    [5, 'Gemütliches Licht', 'Sofort hell, flackert nicht und summt nicht. Hängt jetzt über dem Esstisch.'],
    [4, 'Wie die alte Glühbirne', 'Der Farbton ist schön warm. Zum Lesen dürfte sie etwas heller sein.'],
    [3, 'Nicht dimmbar', 'Hätte ich vorher lesen sollen. Im Flur tut sie es jetzt auch.'],
  ],
  Tier: [
    [5, 'Vom Chef persönlich abgenommen', 'Unser Vierbeiner ist bei allem Neuen misstrauisch, aber hier gab es keine Diskussion. Verträgt er seit Monaten bestens.'],
    [4, 'Gute Qualität', 'Kommt gut an und riecht nicht unangenehm. Eine größere Packung wäre schön.'],
    [3, 'Geteilte Meinung', 'Die eine ist zufrieden, der andere geht beleidigt weg. Tiere eben.'],
  ],
  'Kleintier & Vogel': [
    [5, 'Im Nu weggeputzt', 'Kaum ist nachgefüllt, sind alle da. Riecht frisch und staubt kaum.'],
    [4, 'Wird gern genommen', 'Gute Qualität, nur unten in der Packung sind immer ein paar Krümel.'],
    [3, 'Dauerte ein paar Tage', 'Wurde erst links liegen gelassen, inzwischen geht es.'],
  ],
};

/**
 * A function and not a constant, because the first text names the article's brand: with the brand
 * "Muster" it begins "Von Muster hatte ich schon einiges". Nothing else about the article is
 * looked at, so both texts must hold for nail polish as well as for cat food or light bulbs. Keep
 * words about scent, taste, skin or use out of them; such things belong in the table under a
 * category. The brand is put in as it stands, so the sentence around it has to work without an
 * article or an ending that depends on the name.
 */
const aboutAnything = ({ brand }: Article): readonly Opinion[] => [
  [
    5,
    'Klare Empfehlung',
    `Von ${brand} hatte ich schon einiges und wurde noch nie enttäuscht. Steht fest auf meiner Einkaufsliste.`,
  ],
  [
    4,
    'Preis und Leistung stimmen',
    'Im Markt war es ausverkauft, also online bestellt. Kam nach zwei Tagen gut verpackt an, und ich bin zufrieden.',
  ],
];

/**
 * Returns a new array on each call, so a caller may sort or shorten it without touching the table.
 * The opinions inside it are still the table's own tuples and are shared between all articles of a
 * category; they must not be changed. Articles with the same narrowest entry therefore get the
 * same first three texts, and only the brand in the fourth can tell them apart. The length matters
 * to others: the teaser in reviews.ts has room for five reviews, and the test wants at least five
 * from `getReviews` for an article with five or more ratings.
 */
export function getOpinions(article: Article) {
  // The copy is needed because `reverse` works in place: without it, the article itself would be
  // turned around, and recommendations.ts, which takes `categories[2]` for the leaf and
  // `categories[0]` for the root, would compare the wrong names. For the categories "Haare",
  // "Pflege", "Haarfarbe" the search meets "Haarfarbe" first and stops, although "Haare" has an
  // entry too. Names must match a key exactly, with umlauts and "&". If a category is renamed on
  // one side only, nothing fails; the article just falls back to a wider entry or to the general
  // opinions.
  const narrowest = [...article.categories].reverse().find(category => category in byCategory);
  // The opinions on the category come first, so that whoever takes only the first few gets the
  // fitting ones. The list as a whole is not sorted by stars: it runs 5, 4, 3, 5, 4, which
  // averages 21 / 5 = 4.2, or just 5, 4 without an entry. The inner `?? []` covers that second
  // case, since spreading undefined into an array would throw.
  return [...(byCategory[narrowest ?? ''] ?? []), ...aboutAnything(article)];
}
