/*
 * Draws one row of a review: an optional icon, and beside it lines of an optional title and a bold
 * label.
 */
import { CheckCircleIcon, CrossCircleIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { IconLabel } from '../review';

/**
 * Without an icon the lines start at the left edge. An icon name other than the two known ones
 * draws nothing, but still takes up its column of 30.
 */
export function IconLabelModule({ icon, data }: IconLabel) {
  return (
    <View style={styles.row}>
      {icon ? (
        <View style={styles.icon}>
          {icon === 'isRecommended' && <CheckCircleIcon color={theme.palette.success.hex} />}
          {icon === 'isNotRecommended' && <CrossCircleIcon color={theme.palette.error.hex} />}
        </View>
      ) : null}
      <View style={styles.lines}>
        {data.map(({ title, label }, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the lines have no ids, and never change places
          <View key={position} style={styles.line}>
            {title ? <Text>{title}:</Text> : null}
            <Text weight="bold" flexShrink={1}>
              {label}
            </Text>
          </View>
        ))}
      </View>
    </View>
  );
}

const { xxs } = theme.dimension.spacing.spacingNext;

/**
 * `lines` fills the width beside the icon, and a label that finds no room next to its title wraps
 * below it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 30 },
  lines: { flex: 1, gap: xxs.value },
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: xxs.value },
});
