/*
 * Holds the hand-written reviews of a single article, with small builders for the blocks that
 * recur in them. Each builder returns an object in the shape in which it is sent, as reviews.ts
 * spreads a review's `blocks` unchanged between the recommendation and the vote counts. The twelve
 * ratings add up to 52, and 52 / 12 is 4.33; a single star less would make it 51 / 12 = 4.25, so a
 * changed or added review has to keep the average in mind.
 */
import { brandLogoUrl } from '../../pictures';
import type { WrittenReview } from './written-review';

/**
 * The same number is written out in a sample shopper's newest receipt and in the chosen
 * alternatives in recommendations.ts. Those places don't import this constant, so a new number has
 * to be entered there as well.
 */
export const OAT_SHAMPOO = 649007;

/**
 * Tells who wrote the review: `hair('lockig', '25 bis 34')` shows curly hair and an age group.
 * This `age` is that of the writer, whereas the `age` of a review says how long ago it was
 * written. Unlike the recommendation in reviews.ts, which uses the same module, it has no icon but
 * a title for each entry.
 */
const hair = (kind: string, age: string) => ({
  iconLabelModule: {
    data: [
      { title: 'Haartyp', label: kind },
      { title: 'Alter', label: age },
    ],
  },
});

/**
 * The marks go by position, and as all three are numbers, a swapped pair goes unnoticed: `marks(4,
 * 2, 3)` means care 4, value for money 2, scent 3. The first two are bars on which more is better.
 * The scent is a slider from faint to strong, so a 1 there is no bad mark. Its spoken label
 * repeats the ends of the scale in words and must change along with `maxValue`, `minLabel` and
 * `maxLabel`.
 */
const marks = (care: number, value: number, scent: number) => ({
  secondaryRatingsModule: [
    { bar: { title: 'Pflegewirkung', value: care, maxValue: 5 } },
    { bar: { title: 'Preis-Leistung', value, maxValue: 5 } },
    {
      slider: {
        title: 'Duft',
        value: scent,
        maxValue: 5,
        minLabel: 'dezent',
        maxLabel: 'intensiv',
        accessibilityLabel: `Duft: ${scent} auf einer Skala von 1, dezent, bis 5, intensiv`,
      },
    },
  ],
});

/**
 * The date is plain text like a review's `age`, and nothing compares the two. Whoever writes an
 * answer must make it younger than its review, as with "vor 2 Wochen" under a review from "vor 3
 * Wochen".
 */
const answer = (responseDate: string, responseText: string) => ({
  responses: [{ responderHeading: 'Antwort von lindhag', responseDate, responseText }],
});

/** The article that has everything: more than a page of reviews with photos, and every kind of block. They average 4.3. */
// biome-ignore format: a review's facts on one line, its text on the next
export const oatShampooReviews: readonly WrittenReview[] = [
  {
    author: 'Marlene', age: 'vor 3 Tagen', rating: 5, title: 'Endlich Ruhe auf der Kopfhaut', photoCount: 1, votes: [12, 3],
    text: 'Meine Kopfhaut juckt nicht mehr, und die Haare sind weich wie lange nicht. Ich habe im Winter wirklich alles durchprobiert, auch die teuren Sachen aus der Apotheke. Nach zwei Wochen mit diesem Shampoo war das Spannen weg. Eine haselnussgroße Menge reicht für schulterlanges Haar, und es riecht ganz leicht nach warmem Porridge. Mein Mann benutzt es inzwischen heimlich mit.',
    blocks: [hair('fein, trocken', '35 bis 44'), marks(5, 4, 2)],
  },
  {
    author: 'Lockenkopf_Jule', age: 'vor 6 Tagen', rating: 4, title: 'Gut für Locken, aber bitte mit Spülung', photoCount: 2, votes: [8, 0], isIncentivized: true,
    text: 'Ich durfte das Shampoo vier Wochen testen. Es reinigt mild, schäumt trotzdem ordentlich und meine Locken springen danach schön. Ohne Spülung komme ich mit dem Kamm allerdings nicht durch, deshalb ein Stern weniger. Auf dem zweiten Foto seht ihr die Rückseite.',
    blocks: [hair('lockig', '25 bis 34'), marks(4, 4, 2)],
  },
  {
    author: 'Tobias K.', age: 'vor 2 Wochen', rating: 5, title: 'Macht, was es soll', photoCount: 1, votes: [4, 1],
    text: 'Haare sauber, nichts juckt, riecht nicht nach Obstsalat. Mehr will ich gar nicht.',
  },
  {
    author: 'Sabine62', age: 'vor 3 Wochen', rating: 2, title: 'Der Deckel ist eine Zumutung', photoCount: 3, votes: [21, 2],
    text: 'Am Inhalt habe ich nichts auszusetzen. Aber mit nassen Händen bekomme ich den Deckel kaum auf, und bei der zweiten Flasche ist er nach einer Woche abgebrochen. Seitdem steht sie offen in der Dusche. Schade, so kaufe ich es nicht noch einmal.',
    blocks: [marks(4, 2, 3), answer('vor 2 Wochen', 'Liebe Sabine, das tut uns leid. Wir haben das Scharnier inzwischen verstärkt. Schreib uns gern, dann schicken wir Dir eine neue Flasche.')],
  },
  {
    author: 'Elif', age: 'vor einem Monat', rating: 5, title: 'Für die ganze Familie', photoCount: 1, votes: [6, 0],
    text: 'Wir sind zu viert und haben jetzt nur noch eine Flasche in der Dusche stehen. Sogar unsere Große (13) meckert nicht.',
    blocks: [{ syndicationModule: { src: brandLogoUrl({ brand: 'lindhag', colours: 'oat', sign: 'grain' }), label: 'Ursprünglich veröffentlicht bei lindhag' } }],
  },
  {
    author: 'nordlicht', age: 'vor einem Monat', rating: 4, title: 'Schöner Glanz', photoCount: 1, votes: [2, 0],
    text: 'Die Haare glänzen und fliegen weniger, auch unter der Mütze. Könnte etwas dickflüssiger sein, mir läuft immer was durch die Finger.',
    blocks: [hair('glatt', '45 bis 54')],
  },
  {
    author: 'Katharina W.', age: 'vor 2 Monaten', rating: 5, title: 'Schon die fünfte Flasche', photoCount: 2, votes: [9, 1],
    text: 'Nach der Schwangerschaft waren meine Haare strohig und ich habe kaum einen Duft vertragen. Das hier ging von Anfang an. Mittlerweile kaufe ich den Nachfüllbeutel dazu, das spart Geld und Müll.',
    blocks: [marks(5, 5, 1)],
  },
  {
    author: 'Pia', age: 'vor 3 Monaten', rating: 3, title: 'Für mich zu reichhaltig', photoCount: 1, votes: [7, 4],
    text: 'Am ersten Tag toll, am zweiten hängt der Ansatz. Wer trockene Haare hat, wird es mögen. Ich habe es meiner Schwester weitergegeben.',
    blocks: [hair('schnell fettend', '18 bis 24')],
  },
  {
    author: 'Opa Heinz', age: 'vor 4 Monaten', rating: 5, title: 'Von der Enkelin empfohlen', photoCount: 1, votes: [15, 0],
    text: 'Viel Haar ist nicht mehr da, aber das wenige ist jetzt bestens gepflegt. Brennt auch nicht in den Augen.',
  },
  {
    author: 'Svenja', age: 'vor 6 Monaten', rating: 5, title: 'Nach dem Schwimmen perfekt', photoCount: 1, votes: [3, 0],
    text: 'Dreimal die Woche Chlorwasser, und die Spitzen sehen trotzdem gut aus. In der Sporttasche ist bisher nichts ausgelaufen.',
  },
  {
    author: 'Mo', age: 'vor 8 Monaten', rating: 4, title: 'Mild und ergiebig', photoCount: 2, votes: [1, 0],
    text: 'Eine Flasche hält bei mir gut zwei Monate. Der Duft dürfte ruhig etwas länger im Haar bleiben.',
    blocks: [marks(4, 5, 1)],
  },
  {
    author: 'Annegret', age: 'vor einem Jahr', rating: 5, title: 'Bitte nie die Rezeptur ändern!', photoCount: 1, votes: [18, 1],
    text: 'Seit meine Haare grau sind, waren sie störrisch wie Draht. Jetzt liegen sie wieder, und meine Friseurin hat gefragt, was ich anders mache.',
  },
];
