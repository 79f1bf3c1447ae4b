/*
 * Draws the offers under the search field as one list. getSections joins the recent terms with the
 * guided answer, and renderItem picks the fitting row for each offer. A chosen term or suggestion
 * goes up through the callbacks in the props, while a deletion goes straight to the history store.
 */
import { theme } from '@qv/design-system';
import { memo } from 'react';
import { KeyboardAvoidingView, Platform, SectionList, StyleSheet, View } from 'react-native';
import type { GuidedSearchResult } from '../guided-search/guided-search-result';
import { Link } from '../guided-search/link';
import { deleteHistoryItem } from '../history/history-store';
import { SearchHistoryItem } from '../history/search-history-item';
import { useSearchHistory } from '../history/use-search-history';
import { trackSearchHistoryItemManuallyDeleted } from '../tracking/screen-events';
import { SearchSuggestion } from './search-suggestion';
import { getSections, type Offer } from './sections';
import { useKeyboardPadding } from './use-keyboard-padding';

/** A usual list is drawn in one go; each section costs two cells beside its rows. */
const ALL_CELLS = 20;

interface SearchHistoryProps {
  query: string;
  answer: GuidedSearchResult;
  onSearchHistoryItemClick: (term: string) => void;
  onSubmitSuggestion: (value: string) => void;
  /**
   * Puts the value into the field without opening the results, unlike the two callbacks above.
   */
  onUpdateQuery: (value: string) => void;
}

/**
 * For a deletion by hand, which is tracked; a search without results removes its term by another
 * function of the store.
 */
function deleteSearchHistoryItem(term: string) {
  deleteHistoryItem(term);
  trackSearchHistoryItemManuallyDeleted(term);
}

/**
 * Null outside iOS, which leaves out the lines between sections too, as they are drawn by this
 * same component.
 */
const ItemSeparatorComponent = () => (Platform.OS === 'ios' ? <View style={styles.line} /> : null);

/** The list draws one before and one behind each section; one line between two is enough. */
const SectionSeparatorComponent = ({ leadingItem }: { leadingItem?: Offer }) =>
  leadingItem ? <ItemSeparatorComponent /> : null;

/** All that stands under the search field: recent searches, suggestions and links. */
export const SearchHistory = memo(
  ({ query, answer, onSearchHistoryItemClick, onSubmitSuggestion, onUpdateQuery }: SearchHistoryProps) => {
    // The terms follow the text as it stands, whereas the answer may still belong to an earlier
    // one.
    const terms = useSearchHistory({ searchInputValue: query });
    const keyboardHeight = useKeyboardPadding();

    // The fields tell the kind of an offer, and what has neither 'link' nor 'term' is taken for a
    // suggestion. A further kind needs its own check ahead of the last return.
    function renderItem({ item }: { item: Offer }) {
      if ('link' in item) return <Link link={item.link} query={query} />;
      if ('term' in item)
        return (
          <SearchHistoryItem
            term={item.term}
            query={query}
            onClick={onSearchHistoryItemClick}
            onDelete={deleteSearchHistoryItem}
          />
        );
      return (
        <SearchSuggestion
          suggestion={item.value}
          query={query}
          onSubmitSuggestion={onSubmitSuggestion}
          updateQuery={onUpdateQuery}
        />
      );
    }

    // Without 'handled' the first tap while the keyboard is up would just close it and not reach
    // the row. The bottom padding lets the last rows scroll clear of the keyboard.
    return (
      <KeyboardAvoidingView behavior={Platform.OS === 'ios' ? 'padding' : 'height'} style={styles.fill}>
        <SectionList
          sections={getSections(query, terms, answer)}
          renderItem={renderItem}
          initialNumToRender={ALL_CELLS}
          ItemSeparatorComponent={ItemSeparatorComponent}
          SectionSeparatorComponent={SectionSeparatorComponent}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{ paddingBottom: keyboardHeight }}
        />
      </KeyboardAvoidingView>
    );
  },
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  line: { height: 1, backgroundColor: theme.palette.backgroundAlternative.hex },
});
