/*
 * Draws one recent search as a row: a press on it hands the term to onClick, the cross hands it to
 * onDelete. Because of memo, the callbacks should keep their identity between renders, or the row
 * is drawn again.
 */
import { ClockIcon, CrossCircleIcon, CrossIcon, HighlightedText } from '@qv/design-system';
import { memo } from 'react';
import { Platform } from 'react-native';
import { Row } from '../search-screen/row';
import { t } from '../texts/screen/translations';

interface SearchHistoryItemProps {
  term: string;
  /**
   * May contain capitals; it is lowered for the highlight because terms are kept in lower case.
   */
  query: string;
  onClick: (term: string) => void;
  onDelete: (term: string) => void;
}

export const SearchHistoryItem = memo(({ term, query, onClick, onDelete }: SearchHistoryItemProps) => (
  <Row
    Icon={ClockIcon}
    label={t('search.history.a11y.item', { term })}
    onPress={() => onClick(term)}
    action={{
      Icon: Platform.OS === 'ios' ? CrossCircleIcon : CrossIcon,
      label: t('search.history.a11y.action', { term }),
      onPress: () => onDelete(term),
      throttleDuration: 10,
    }}
  >
    <HighlightedText text={term} highlight={query.toLowerCase()} />
  </Row>
));
