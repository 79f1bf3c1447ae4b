/*
 * Answers a half-typed query with suggested words, links and banners. guide simplifies the typed
 * text once and compares it with the words of the topics and, through suggest, with brands and
 * article names. Suggestions are taken from entries that findEntries returns, so they follow the
 * assortment of the country.
 */
import { type Backdrop, sceneUrl, urlTemplate } from '../../pictures';
import { findEntries, simplify } from './entries';
import { findRelatedTags } from './search';

const link = (title: string, queryText: string) => ({ title, appLink: `qvLink://searchresult/${queryText}` });
const scene = (ground: Backdrop, ...wobs: number[]) =>
  urlTemplate(sceneUrl({ ground, format: 'search', articles: wobs.map(wob => ({ wob })) }));

/** Links show while their word is being typed, the banner once it is complete. */
const topics = [
  {
    word: 'shampoo',
    links: [
      link('Alles für Deine Haare', 'filters=allCategories.id:010000'),
      link('Markenwelt lindhag', 'filters=brandName:lindhag'),
    ],
    banner: {
      ...link('Ganz ohne Flasche', 'queryTerms=fest filters=allCategories.id:010100'),
      cta: 'Feste Pflege entdecken',
      webLink: 'https://www.qv.example/feste-pflege',
      imageUrlTemplate: scene('sage', 285641, 911726),
    },
  },
  {
    word: 'windeln',
    links: [link('Markenwelt murmelo', 'filters=brandName:murmelo')],
    banner: {
      ...link('Sanft zu kleiner Haut', 'filters=allCategories.id:050200'),
      cta: 'Zur Babypflege',
      imageUrlTemplate: scene('sky', 832094, 326055),
    },
  },
  { word: 'angebote', links: [link('Alle Preissenkungen', 'filters=isSellout:true')] },
];

/** The shop's words that begin with the typed text, the most frequent first; then the first of them with its tags. */
function suggest(country: string, typed: string) {
  // Only the first word is looked up; the rest counts in the last filter. For "shampoo fe", the
  // phrase "shampoo fest" stays if that tag narrows the shampoos.
  const [firstWord = ''] = typed.split(' ');
  // findEntries also hits in the middle of a word, so the beginning is checked again here. The
  // words keep their accents for display and lose them only for the comparison.
  const words = findEntries(country, firstWord)
    .flatMap(({ article }) => [article.brand, ...article.name.toLowerCase().split(/[ -]/)])
    .filter(word => word.length > 2 && simplify(word).startsWith(firstWord));
  const count = (word: string) => words.filter(other => other === word).length;
  // Duplicates are still in words when count looks, which is what makes the frequency; equal
  // counts keep the order of the shelf.
  const [best, ...others] = [...new Set(words)].sort((a, b) => count(b) - count(a));
  if (!best) return [];
  const phrases = findRelatedTags(findEntries(country, best)).map(tag => `${best} ${tag}`);
  return [best, ...others, ...phrases].filter(value => simplify(value).startsWith(typed));
}

export function guide(country: string, parameters: URLSearchParams) {
  const typed = simplify(parameters.get('query') ?? '').trim();
  // From the third letter on: "sha" brings the links for shampoo, "sh" doesn't.
  const matching = topics.filter(({ word }) => typed.length > 2 && word.startsWith(typed));
  return {
    suggestions: (typed ? suggest(country, typed) : [])
      .slice(0, Number(parameters.get('pageSize')) || 5)
      .map(value => ({ value })),
    links: matching.flatMap(({ links }) => links),
    banners: matching.flatMap(({ word, banner }) => (word === typed && banner) || []),
    metaData: { suggestionsQueryID: `suggestions-${country}-${encodeURIComponent(typed)}` },
  };
}
