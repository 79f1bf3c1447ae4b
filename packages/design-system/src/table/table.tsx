import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useFontScale } from '../text/room';
import { Text } from '../text/text';
import { theme } from '../theme/theme';
import { columnLetters } from './column-widths';

export interface TableProps {
  /** Rows of cell texts; the first row is the header. */
  data: readonly (readonly string[])[];
  /** Keeps the first column in view while the table scrolls sideways. */
  stickyColumn?: boolean;
}

export function Table({ data, stickyColumn = false }: TableProps) {
  const fontScale = useFontScale();
  const [{ scrolled, onScroll }] = useState(() => {
    const x = new Animated.Value(0);
    return {
      scrolled: x,
      onScroll: Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver: true }),
    };
  });
  const widths = columnLetters(data).map(letters => (letters + 1) * LETTER_WIDTH * fontScale + 2 * spacingNext.s.value);

  return (
    <Animated.ScrollView
      horizontal
      scrollsToTop={false}
      bounces={false}
      onScroll={onScroll}
      scrollEventThrottle={16}
      contentContainerStyle={styles.content}
    >
      <View role="table" style={styles.table}>
        {data.map((row, rowIndex) => {
          const isHeader = rowIndex === 0;
          const ground = isHeader ? styles.header : styles.body;
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a table's rows and cells have nothing but their place, and equal texts are common.
            <View key={rowIndex} role="row" style={[styles.row, ground]}>
              {widths.map((width, column) => (
                <Animated.View
                  // biome-ignore lint/suspicious/noArrayIndexKey: as above.
                  key={column}
                  role={isHeader ? 'columnheader' : 'cell'}
                  style={[
                    styles.cell,
                    ground,
                    { flexBasis: width },
                    stickyColumn && column === 0 && [styles.sticky, { transform: [{ translateX: scrolled }] }],
                  ]}
                >
                  <Text size="s" weight={isHeader ? 'medium' : 'normal'} lineHeight={18}>
                    {row[column]}
                  </Text>
                </Animated.View>
              ))}
            </View>
          );
        })}
      </View>
    </Animated.ScrollView>
  );
}

/** An average letter in the table's font size; one more leaves room for wide ones. */
const LETTER_WIDTH = 7.5;
const {
  palette,
  dimension: {
    spacing: { spacingNext },
  },
} = theme;

const styles = StyleSheet.create({
  content: { minWidth: '100%' },
  table: { flexGrow: 1 },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: palette.border.hex },
  header: { backgroundColor: palette.backgroundInfo.hex },
  body: { backgroundColor: palette.background.hex },
  cell: { flexGrow: 1, flexShrink: 0, justifyContent: 'center', padding: spacingNext.s.value },
  sticky: { zIndex: 1, borderRightWidth: 1, borderColor: palette.border.hex },
});
