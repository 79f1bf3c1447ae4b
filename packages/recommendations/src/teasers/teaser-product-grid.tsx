/*
 * Draws a fixed number of equal cells in a row: pictures first, then the arrow, then bare cells if
 * the pictures run short. The wobs pass through a filter before TeaserImageView draws them, and
 * until it answers the arrow stands in the first cell.
 */
import { useLoad } from '@qv/core';
import { ArrowRightIcon, theme } from '@qv/design-system';
import { filterExistingWobs } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { TeaserImageView } from './teaser-image-view';

export const TEST_ID = 'predictive-shopping-teaser-images-test-id';
export const ARROW_TEST_ID = 'predictive-shopping-teaser-images-arrow-test-id';
export const getItemTestID = (index: number) => `${TEST_ID}-item-${index}`;

/** Those of the articles that have a picture to show; none until that is known. */
const useExistingWobs = (wobs: readonly number[]) =>
  useLoad(() => filterExistingWobs(wobs, { hasImage: true }), [wobs.join()]).data ?? [];

interface TeaserProductGridProps {
  wobs: readonly number[];
  /** The arrow counts as one. */
  numberOfDisplayedProducts: number;
}

/** A row of pictures that ends in an arrow. */
export function TeaserProductGrid({ wobs, numberOfDisplayedProducts }: TeaserProductGridProps) {
  // One cell is kept for the arrow: with four cells and five wobs that all have pictures, only the
  // first three are shown.
  const shown = useExistingWobs(wobs).slice(0, numberOfDisplayedProducts - 1);
  // Past the end of shown the wob is undefined. With four cells and one picture, cell 1 takes the
  // arrow, while 2 and 3 stay bare but keep their width. The cell keys below contain the whole
  // list, so a changed list mounts all pictures afresh.
  const cells = Array.from({ length: numberOfDisplayedProducts }, (_, index) => ({ index, wob: shown[index] }));
  return (
    // The card is read by its words.
    <View
      testID={TEST_ID}
      style={styles.row}
      importantForAccessibility="no-hide-descendants"
      accessibilityElementsHidden
    >
      {cells.map(({ index, wob }) => (
        <View
          key={`${index}-${JSON.stringify(wobs)}`}
          testID={getItemTestID(index)}
          style={[styles.cell, index <= shown.length && styles.circle]}
        >
          {wob !== undefined && <TeaserImageView wob={wob} />}
          {index === shown.length && <ArrowRightIcon testID={ARROW_TEST_ID} size={28} />}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: theme.dimension.spacing.spacingNext.s.value },
  cell: { flex: 1, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  circle: { borderRadius: 999, overflow: 'hidden', backgroundColor: theme.palette.color9.hex },
});
