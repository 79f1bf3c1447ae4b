/*
 * Lays the interests out three to a row, by rising order, and marks those whose key is in
 * selectedInterests.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { CustomerInterest, InterestKey } from '../service/interests';
import { IconCheckbox } from './icon-checkbox';

interface InterestsListProps {
  interests: readonly CustomerInterest[];
  selectedInterests: readonly InterestKey[];
  onPress: (key: InterestKey) => void;
  disabled?: boolean;
}

/**
 * Sorts a copy, since sort works in place and would reorder the caller's list. The remaining
 * props, onPress and disabled, go to the tiles unchanged.
 */
export function InterestsList({ interests, selectedInterests, ...tile }: InterestsListProps) {
  return (
    <View style={styles.grid}>
      {[...interests]
        .sort((a, b) => a.order - b.order)
        .map(({ key }) => (
          <View key={key} style={styles.cell}>
            <IconCheckbox name={key} selected={selectedInterests.includes(key)} {...tile} />
          </View>
        ))}
    </View>
  );
}

/**
 * Has to match the side margin of the picture in IconCheckbox, which the grid's negative margin
 * cancels out.
 */
const { xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  // The outer pictures line up with the texts around them.
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -xs.value },
  cell: { width: `${100 / 3}%`, paddingVertical: xs.value },
});
