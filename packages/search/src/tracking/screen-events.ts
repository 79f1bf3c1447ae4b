/*
 * Reports what the customer sees and presses around the search field: suggestions, links, banners
 * and history entries. The exported functions build a payload and pass it through `track` to
 * `trackUserAction`, which marks it for personalisation by default. A chosen suggestion may go to
 * `RNTrackingAPI` as an Algolia event as well.
 */
import { type AlgoliaEvent, AlgoliaEventTypes, RNTrackingAPI } from '@qv/integration';
import type { GuidedSearchBanner, GuidedSearchLink } from '../guided-search/guided-search-result';
import { trackUserAction } from './events';

const AlgoliaEventNamesSearch = { SUGGESTION_CLICKED: 'Suggestion Clicked' } as const;

const track = (trackingID: string, payload: object) => trackUserAction({ trackingID, payload });

/**
 * An empty `webLink` becomes undefined, and JSON then leaves the field out.
 */
const describeLink = ({ title, appLink, webLink }: GuidedSearchLink) => ({
  title,
  appLink,
  webLink: webLink || undefined,
});

export const trackSuggestionDisplayed = (term: string, suggestionCount: number, source: string) =>
  track('suggestionsDisplayed', { term, suggestionCount, source });

/**
 * An empty list is reported as well, with a `linksCount` of 0.
 */
export const trackGuidedSearchLinksDisplayed = (term: string, links: readonly GuidedSearchLink[]) =>
  track('linksInSuggestionsDisplayed', {
    term,
    linksCount: links.length,
    source: 'guided-search-links',
    links: links.map(describeLink),
  });

export function trackGuidedSearchLinkClicked({ link, term }: { link: GuidedSearchLink; term: string }) {
  const { title, webLink, appLink } = describeLink(link);
  track('linkInSuggestionsClicked', { term, title, webLink, appLink, source: 'guided-search-link' });
}

/**
 * A banner is described like a link, and its own `query` serves as the term.
 */
export const trackGuidedSearchBannerDisplayed = (banner: GuidedSearchBanner) =>
  track('bannerDisplayed', { term: banner.query, source: 'guided-search-banner', ...describeLink(banner) });

export const trackGuidedSearchBannerClicked = (banner: GuidedSearchBanner) =>
  track('bannerClicked', { term: banner.query, ...describeLink(banner), source: 'guided-search-banner' });

export const trackSearchTabAhead = (term: string, suggestion: string) => track('searchTabAhead', { term, suggestion });

export const trackSearchHistoryItemManuallyDeleted = (searchTerm: string) =>
  track('searchHistoryItemManuallyDeleted', { searchTerm });

/**
 * The suggestion's text itself serves as the object's id, and choosing it counts as a conversion,
 * not as a click.
 */
const createSuggestionClickEvent = (queryID: string, suggestion: string): AlgoliaEvent => ({
  eventType: AlgoliaEventTypes.CONVERSION,
  eventName: AlgoliaEventNamesSearch.SUGGESTION_CLICKED,
  queryID,
  objectIDs: [suggestion],
});

interface SuggestionClick {
  /** The text of the field before the press. */
  query: string;
  suggestion: string;
  source: 'suggestion' | 'history';
  queryID?: string;
}

/**
 * One press makes two user actions and at most one Algolia event.
 */
export function trackSuggestionClicked({ query, suggestion, source, queryID }: SuggestionClick) {
  track('suggestionClicked', { query, suggestion, source });
  // History entries are left out here, as are suggestions without a `queryID`. The provider in
  // `suggestion-tracking.ts` sends the list only if each entry has a known `eventType`.
  if (source === 'suggestion' && queryID) RNTrackingAPI.trackEvents([createSuggestionClickEvent(queryID, suggestion)]);
  // Tells the same press under other field names: with 'te' typed and 'tee' chosen, `inputValue`
  // is 'te' and `chosenSuggestion` is 'tee'.
  track('searchFieldSuggestions', { inputValue: query, chosenSuggestion: suggestion, source });
}
