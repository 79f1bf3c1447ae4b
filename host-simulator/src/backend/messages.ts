/*
 * Puts together the messages for the app's start from fixed texts and a few that depend on the
 * customer. The app says in the query what it knows of the customer, and those flags choose
 * between the variants; the advertisements depend on who is logged in. The fixed messages are
 * built once when the module loads and shared by all answers, so they must not be changed in
 * place.
 */
import { customers } from '../host/customers';
import { getLoyaltyName } from '../host/navigation';
import { illustrationUrl, sceneUrl, sealUrl } from '../pictures';
import { inLocalMoney } from './products/prices';
import type { Routes, ServiceRequest } from './routes';

/**
 * The reasons for hiding are empty unless given. Here the survey alone has one, and it is still
 * sent with the others.
 */
const message = (
  id: string,
  headline: string,
  subHeadline: string,
  linkTarget: string,
  imageUrl: string,
  hiddenReasons: string[] = [],
) => ({ id, type: 'ProgramTeaser', hiddenReasons, data: { headline, subHeadline, imageUrl, linkTarget } });

/**
 * A hundred points are worth one euro: 1234 points read '1.234 Punkte' and '12,34 €'. toFixed
 * writes a point, hence the replacement by a comma. A customer without points gets 0.
 */
const points = (count = 0) =>
  message(
    'payback-points',
    `Du hast ${count.toLocaleString('de')} Punkte`,
    `Löse sie beim nächsten Einkauf ein: Das sind ${(count / 100).toFixed(2).replace('.', ',')} € weniger.`,
    'qvLink://payback',
    sealUrl('Punkte', 'star'),
  );
/**
 * Takes the programme's name as a parameter because it depends on the locale, so this message
 * can't be a constant like those below.
 */
const connectCard = (programme: string) =>
  message(
    'payback-connect',
    `Punkte sammeln mit ${programme}`,
    'Verbinde Deine Karte, dann zählt jeder Einkauf.',
    'qvLink://payback',
    illustrationUrl('no-card'),
  );
const family = message(
  'lumeno-gift',
  'lumeno: Dein Geschenk wartet',
  'Zum Geburtstag Deines Kindes haben wir eine Überraschung für Euch.',
  'qvLink://lumeno',
  sealUrl('lumeno', 'sun'),
);
const coupons = message(
  'coupons-end',
  'Deine Coupons gelten noch 3 Tage',
  '20\u00a0% auf Haarpflege und 10\u00a0% auf Tee',
  'qv://couponslist',
  sealUrl('coupon', 'heart'),
);
const notifications = message(
  'notifications',
  'Nichts mehr verpassen',
  'Schalte Mitteilungen ein, dann sagen wir Dir Bescheid, wenn Dein Paket da ist.',
  'qvLink://appSettings',
  illustrationUrl('no-messages'),
);
const survey = message(
  'survey',
  'Wie war Dein letzter Einkauf?',
  'Drei Fragen, eine Minute',
  'qvLink://loggedin/https://www.qv.example/umfrage',
  illustrationUrl('customer-service'),
  ['already answered'],
);
const newCare = message(
  'new-care',
  'Neu im Regal: feste Pflege',
  'Shampoo und Spülung ganz ohne Flasche',
  'qvLink://loggedin/https://www.qv.example/feste-pflege',
  sceneUrl({ ground: 'sage', format: 'square', articles: [{ wob: 285641 }, { wob: 911726 }] }),
);
const petFood = message(
  'pet-food',
  'Nachschub für den Napf',
  '15 % auf Tiernahrung, nur diese Woche',
  'qv://couponslist',
  sceneUrl({ ground: 'honey', format: 'square', articles: [{ wob: 333598 }, { wob: 1100262 }] }),
);

function messagesFor({ query, customer, locale }: ServiceRequest) {
  // Without a customer there are no lists at all, not empty ones.
  if (!customer) return {};
  // Counts nothing but the exact text 'true'; a missing flag or '1' is false.
  const isSet = (name: string) => query.get(name) === 'true';
  return {
    programMessages: [
      isSet('hasPB') ? inLocalMoney(points(customer.points), locale) : connectCard(getLoyaltyName({ locale })),
      ...(isSet('hasLQ') ? [family] : []),
      survey,
    ],
    transactionalMessages: isSet('hasPOI') ? [] : [notifications],
    advertisementMessages: customer.id === customers.bela.id ? [petFood] : [coupons, newCare],
  };
}

/** Messages that follow from what the app tells of the customer. */
export const messageService = (): Routes => ({
  'GET /messages/public/:country/messages': messagesFor,
  'POST /messages/public/:country/events': {},
});
