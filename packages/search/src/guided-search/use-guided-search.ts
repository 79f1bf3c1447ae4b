import { createLoader, Debounce, subscribeSession } from '@qv/core';
import { useLatest } from '@qv/design-system';
import { useCallback, useEffect, useRef, useState } from 'react';
import { trackGuidedSearchLinksDisplayed, trackSuggestionDisplayed } from '../tracking/screen-events';
import type { GuidedSearchResult } from './guided-search-result';
import { loadGuidedSearchData } from './load-guided-search';

const PAUSE_IN_TYPING = 200;

/** An answer with the text that it was asked for: the field may have changed since. */
type Answer = GuidedSearchResult & { query?: string };

const ask = async (query: string): Promise<Answer> => ({ ...(await loadGuidedSearchData({ query })), query });

function trackDisplayed(query: string, { suggestions, links }: GuidedSearchResult) {
  if (query && suggestions?.length) trackSuggestionDisplayed(query, suggestions.length, 'algolia');
  if (links?.length) trackGuidedSearchLinksDisplayed(query, links);
}

/** Requests never overlap: what is typed during one is asked for when that ends. A failed one changes nothing. */
function followTyping(getQuery: () => string, show: (answer: Answer) => void) {
  const pause = new Debounce();
  let isLoading = false;
  let isOutdated = false;
  let asked = '';
  const loader = createLoader({
    load() {
      asked = getQuery();
      return ask(asked);
    },
    onResult(answer) {
      show(answer);
      trackDisplayed(getQuery(), answer);
      end();
    },
    onError: () => end(),
  });
  function reload() {
    isOutdated = isLoading && getQuery() !== asked;
    if (isLoading) return;
    isLoading = true;
    loader.start();
  }
  function end() {
    isLoading = false;
    if (isOutdated) reload();
  }
  const reloadAfterPause = () => pause.exec(reload, PAUSE_IN_TYPING);
  // Suggestions can be personal, and links belong to a country.
  const endSubscription = subscribeSession(() => {
    show({});
    reloadAfterPause();
  });
  return {
    reloadAfterPause,
    stop() {
      clearTimeout(pause.timeout);
      endSubscription();
      loader.stop();
    },
  };
}

/** What the service offers for the text of a field; `reloadAfterPause` is for every change that the customer makes. */
export function useGuidedSearch(query: string) {
  const [answer, setAnswer] = useState<Answer>({});
  const latestQuery = useLatest(query);
  const typing = useRef<ReturnType<typeof followTyping>>(undefined);
  useEffect(() => {
    typing.current = followTyping(() => latestQuery.current, setAnswer);
    return typing.current.stop;
  }, [latestQuery]);
  const reloadAfterPause = useCallback(() => typing.current?.reloadAfterPause(), []);
  return { answer, reloadAfterPause };
}
