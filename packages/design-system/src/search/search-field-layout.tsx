import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CrossCircleIcon, SearchIcon } from '../icons/glyphs';
import { Pressable } from '../pressable/pressable';
import { NarrowColumn, useLacksRoomFor } from '../text/room';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';

const INPUT_HEIGHT = 45;
const ICON_HEIGHT = 22.5;
const BAR_PADDING = 15;
const BEHIND_ICON = 10;

export interface SearchFieldLayoutProps {
  children?: ReactNode;
  hasValue?: boolean;
  onClear?: () => void;
  /** Shown at the end while there is nothing to clear. */
  SecondaryAction?: ComponentType;
}

/** The bar that all search fields share: a magnifier, the field, and one action at the end. */
export function SearchFieldLayout({ children, hasValue = false, onClear, SecondaryAction }: SearchFieldLayoutProps) {
  return (
    <View testID="search-bar" style={styles.searchForm}>
      <View style={styles.inputContainer}>
        <View style={styles.iconContainer}>
          <SearchIcon width={ICON_HEIGHT} height={ICON_HEIGHT} color={theme.palette.color2.hex} />
        </View>
        <NarrowColumn>{children}</NarrowColumn>
        {hasValue && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={getTranslation('ds.searchForm.clear')}
            hitSlop={theme.dimension.spacing.spacingNext.xs.value}
            onPress={onClear}
            style={[styles.iconContainer, styles.actionContainer]}
          >
            <CrossCircleIcon width={ICON_HEIGHT} height={ICON_HEIGHT} color={theme.palette.color10.hex} />
          </Pressable>
        )}
        {!hasValue && SecondaryAction && (
          <View style={[styles.iconContainer, styles.actionContainer]}>
            <SecondaryAction />
          </View>
        )}
      </View>
    </View>
  );
}

/** The gap behind the words, which they get for themselves where the bar is tight. */
export const useGapBehindWords = () => (useLacksRoomFor('threeColumns') ? 0 : 15);

const words = {
  color: theme.palette.color2.hex,
  fontSize: theme.typography.fontSize.xl.value,
  fontFamily: theme.typography.fontFamily.medium,
};

export const styles = StyleSheet.create({
  searchForm: { padding: theme.dimension.spacing.spacingNext.xs.value },
  // Heights are the least ones: large type makes the bar grow.
  inputContainer: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: INPUT_HEIGHT,
    paddingHorizontal: BAR_PADDING,
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: theme.palette.color4.hex,
  },
  iconContainer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: INPUT_HEIGHT },
  actionContainer: { width: INPUT_HEIGHT, justifyContent: 'flex-end' },
  input: {
    flex: 1,
    minWidth: 0,
    justifyContent: 'center',
    minHeight: INPUT_HEIGHT,
    marginLeft: BEHIND_ICON,
    paddingVertical: 0,
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...words,
  },
  // The button reaches over the magnifier: whoever taps it wants to search as well.
  button: { flex: 1, marginLeft: -ICON_HEIGHT - BAR_PADDING },
  buttonSurface: {
    justifyContent: 'center',
    minHeight: INPUT_HEIGHT,
    paddingLeft: ICON_HEIGHT + BAR_PADDING + BEHIND_ICON,
  },
  placeholder: { paddingVertical: 4, ...words },
});
