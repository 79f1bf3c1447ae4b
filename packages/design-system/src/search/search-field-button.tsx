/*
 * Fills the shared search bar with a button in place of an input. It passes no `hasValue`, so the
 * bar shows no clear mark and keeps its end for `SecondaryAction`, which stands beside the button
 * and takes its own presses.
 */
import { Pressable } from '../pressable/pressable';
import { Text } from '../text/text';
import { getTranslation } from '../texts/translations';
import { SearchFieldLayout, type SearchFieldLayoutProps, styles, useGapBehindWords } from './search-field-layout';

export interface SearchFieldButtonProps extends Pick<SearchFieldLayoutProps, 'SecondaryAction'> {
  onPress?: () => void;
  placeholder?: string;
  /**
   * Read out in place of the placeholder, which sighted customers see.
   */
  accessibilityLabel?: string;
}

/** Looks like an empty search field and opens the search elsewhere. */
export function SearchFieldButton({
  onPress,
  placeholder = getTranslation('ds.searchForm.placeholder'),
  accessibilityLabel = getTranslation('ds.searchForm.title'),
  SecondaryAction,
}: SearchFieldButtonProps) {
  // 15, or 0 where the bar lacks room, so it has to be asked for at each drawing and can't stand
  // in the fixed styles.
  const paddingRight = useGapBehindWords();
  return (
    <SearchFieldLayout SecondaryAction={SecondaryAction}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        containerStyle={styles.button}
        disableRipple
        onPress={onPress}
        style={[styles.buttonSurface, { paddingRight }]}
      >
        <Text style={styles.placeholder}>{placeholder}</Text>
      </Pressable>
    </SearchFieldLayout>
  );
}
