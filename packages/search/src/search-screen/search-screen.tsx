/*
 * Holds the text of the search field and turns it into offers and navigation. Typing changes the
 * text at once and asks for a new answer after a pause. A submit, a suggestion and a recent term
 * all end in navigateToOverviewPage, which writes the history and opens the results. The answer
 * can lag behind the text, so its banners go along just when both belong together.
 */
import { LauncherParams, Navigator, Screen, type ScreenPayloads, type ScreenProps } from '@qv/core';
import { SearchField, theme } from '@qv/design-system';
import { memo, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useGuidedSearch } from '../guided-search/use-guided-search';
import { updateSearchHistory } from '../history/history-store';
import { NavigateToScannerButton } from '../search-field/navigate-to-search-fake-input';
import { t } from '../texts/screen/translations';
import { trackSearchTabAhead, trackSuggestionClicked } from '../tracking/screen-events';
import { SearchHistory } from './search-history';

type Banners = Pick<ScreenPayloads['ProductSearchResultLauncher'], 'modules' | 'reloadModules'>;

const SearchScreen = memo(() => {
  const [query, setQuery] = useState('');
  const { answer, reloadAfterPause } = useGuidedSearch(query);
  // The inner function is the effect's cleanup, so the keyboard closes when the screen goes, not
  // when it comes.
  useEffect(() => () => Keyboard.dismiss(), []);

  function updateQueryAndFetchSuggestions(text: string) {
    setQuery(text);
    reloadAfterPause();
  }

  function navigateToOverviewPage(text: string, banners: Banners) {
    const search = { query: text.trim() };
    // Blanks alone trim to '' and are neither saved nor opened; ' Shampoo ' is saved, shown and
    // searched for as 'Shampoo'.
    if (!search.query) return;
    updateSearchHistory(search.query);
    setQuery(search.query);
    Navigator.navigateTo(
      'ProductSearchResultLauncher',
      new LauncherParams(t('search.title', search), { ...search, ...banners }),
    );
  }

  function submitOffer(suggestion: string, source: 'suggestion' | 'history') {
    // Here query is still the typed text, since setQuery takes effect with the next render:
    // 'shampoo' is reported along with the chosen 'Shampoo Bar'.
    trackSuggestionClicked({ query, suggestion, source, queryID: answer.suggestionsQueryID });
    // navigateToOverviewPage sets the text as well but asks for nothing, so the request for new
    // offers has to start here.
    updateQueryAndFetchSuggestions(suggestion);
    // The banners at hand belong to what was typed.
    navigateToOverviewPage(suggestion, { reloadModules: true });
  }

  function onSubmitEditing() {
    // Both texts are trimmed before they are compared, so blanks around a word don't make its
    // banners outdated.
    const { modules = [] } = answer;
    // The banners of an earlier text don't belong above these results.
    const areOutdated = modules.length > 0 && answer.query?.trim() !== query.trim();
    navigateToOverviewPage(query, areOutdated ? { reloadModules: true } : { modules });
  }

  const onSubmitSuggestion = (value: string) => submitOffer(value, 'suggestion');
  const onSubmitHistoryEntry = (term: string) => submitOffer(term, 'history');

  // Leaves the history alone and opens nothing, so the user can go on typing.
  function onUpdateQuery(suggestion: string) {
    trackSearchTabAhead(query, suggestion);
    updateQueryAndFetchSuggestions(suggestion);
  }

  return (
    <View style={styles.page}>
      <Screen>
        <SearchField
          autoFocus
          value={query}
          onChange={updateQueryAndFetchSuggestions}
          onSubmit={onSubmitEditing}
          SecondaryAction={NavigateToScannerButton}
        />
        <SearchHistory
          query={query}
          answer={answer}
          onSearchHistoryItemClick={onSubmitHistoryEntry}
          onSubmitSuggestion={onSubmitSuggestion}
          onUpdateQuery={onUpdateQuery}
        />
      </Screen>
    </View>
  );
});

/** Empty while the host names another screen as the last one shown, so that the field raises no keyboard. */
export const SearchLauncher = ({ lastDisplayedComponent }: ScreenProps<'ProductSearchLauncher'>) =>
  lastDisplayedComponent && lastDisplayedComponent !== 'ProductSearchLauncher' ? <View /> : <SearchScreen />;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.palette.background.hex } });
