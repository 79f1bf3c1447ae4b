/*
 * Lists the footnotes registered with the nearest provider, each as a row of its symbol and the
 * content its own component function draws. The hook subscribes to the store, so the block is
 * drawn again when a footnote is added or renewed.
 */
import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { useFootnotes } from './footnotes-registry';

const { spacing } = theme.dimension;
const { spacingNext } = spacing;

/** The block at the end of a screen that explains the numbers beside its texts. */
export function Footnotes() {
  const footnotes = useFootnotes();
  // Drawing nothing also keeps the top border and the margin off a screen without footnotes.
  if (footnotes.length === 0) return null;
  return (
    <View style={styles.block} data-qvid="footnotes-container">
      {footnotes.map(({ ID, enumerationSymbol, getComponent }) => (
        <View key={String(ID)} style={styles.footnote}>
          <Text size="s" style={styles.symbol}>
            {enumerationSymbol}
          </Text>
          <View style={styles.text}>{getComponent()}</View>
        </View>
      ))}
    </View>
  );
}

/**
 * The text takes the width the symbol leaves, so longer texts wrap beside the symbol and not below
 * it.
 */
const styles = StyleSheet.create({
  block: {
    borderTopWidth: 1,
    borderTopColor: theme.palette.border.hex,
    marginTop: spacing.betweenModules.value,
    paddingHorizontal: spacingNext.m.value,
    paddingVertical: spacingNext.xs.value,
  },
  footnote: { flexDirection: 'row' },
  symbol: { marginRight: spacingNext.xs.value, lineHeight: theme.typography.lineHeight.xl.value },
  text: { flex: 1 },
});
