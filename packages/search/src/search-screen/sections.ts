import type { GuidedSearchLink, GuidedSearchResult } from '../guided-search/guided-search-result';

/** One row under the search field. */
export type Offer = { key: string } & ({ term: string } | { value: string } | { link: GuidedSearchLink });

const removeSuggestionsAlreadyInHistory = (suggestions: readonly { value: string }[], terms: readonly string[]) =>
  suggestions.filter(({ value }) => !terms.includes(value));

/** Recent searches, then suggestions, then links. */
export function getSections(
  query: string,
  terms: readonly string[],
  { suggestions = [], links = [] }: GuidedSearchResult,
) {
  // An emptied field loses its suggestions at once, not only with the next answer.
  const offered = query ? removeSuggestionsAlreadyInHistory(suggestions, terms) : [];
  const sections: { key: string; data: Offer[] }[] = [
    { key: 'history', data: terms.map(term => ({ key: `SearchHistory-HistoryItem-${term}`, term })) },
    { key: 'suggestions', data: offered.map(({ value }) => ({ key: `SearchHistory-SuggestionItem-${value}`, value })) },
    { key: 'links', data: links.map(link => ({ key: `SearchHistory-LinkItem-${link.title}`, link })) },
  ];
  return sections;
}
