/*
 * Fixes how a search input behaves and leaves text and events to the caller. The caller's props
 * are spread first, so the settings after them win, a passed `style` included. Placeholder and
 * label fall back to the translations when they are undefined.
 */
import { type Ref, use } from 'react';
import { TextInput, type TextInputProps } from 'react-native';
import { LargestFontScale } from '../text/room';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';
import { styles, useGapBehindWords } from './search-field-layout';

/** The text input of every search: typed words stay as they are, and the keyboard stays open after a search. */
export function SearchInput({
  placeholder = getTranslation('ds.searchForm.placeholder'),
  accessibilityLabel = getTranslation('ds.searchForm.title'),
  ...props
}: TextInputProps & { ref?: Ref<TextInput> }) {
  const largestFontScale = use(LargestFontScale);
  // Laid over `styles.input`, so this margin wins over one set there.
  const marginRight = useGapBehindWords();
  return (
    <TextInput
      {...props}
      accessibilityLabel={accessibilityLabel}
      autoCapitalize="none"
      autoCorrect={false}
      enablesReturnKeyAutomatically
      maxFontSizeMultiplier={largestFontScale}
      placeholder={placeholder}
      placeholderTextColor={theme.palette.color10.hex}
      returnKeyType="search"
      style={[styles.input, { marginRight }]}
      submitBehavior="submit"
    />
  );
}
