/*
 * Shows one suggested term as a row with two presses: the row submits the suggestion, while its
 * arrow only hands it to updateQuery. Both pass it on in its own spelling; just the shown text and
 * the highlight are lowercased, so "Sha" still matches in "Shampoo".
 */
import { ArrowUpLeftIcon, HighlightedText, SearchIcon } from '@qv/design-system';
import { memo } from 'react';
import { t } from '../texts/screen/translations';
import { Row } from './row';

interface SearchSuggestionProps {
  suggestion: string;
  query: string;
  onSubmitSuggestion: (suggestion: string) => void;
  updateQuery: (suggestion: string) => void;
}

/**
 * memo compares the props shallowly, so a row skips rendering only while both callbacks keep their
 * identity.
 */
export const SearchSuggestion = memo(
  ({ suggestion, query, onSubmitSuggestion, updateQuery }: SearchSuggestionProps) => (
    <Row
      Icon={SearchIcon}
      label={t('search.suggestions.a11y.item', { suggestion })}
      onPress={() => onSubmitSuggestion(suggestion)}
      action={{
        Icon: ArrowUpLeftIcon,
        label: t('search.suggestions.a11y.action', { suggestion }),
        onPress: () => updateQuery(suggestion),
      }}
    >
      <HighlightedText text={suggestion.toLowerCase()} highlight={query.toLowerCase()} />
    </Row>
  ),
);
