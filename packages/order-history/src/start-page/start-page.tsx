/*
 * Draws the heading and the slider as two rows of a list and reports which tiles the customer has
 * seen. Two signals meet in one `watchSightings`: the slider tells which tile is in view, the
 * outer list whether the slider's row is.
 */
import { useAskAgain } from '@qv/core';
import { Heading, theme, useLatest } from '@qv/design-system';
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, type ViewToken } from 'react-native';
import { useNewDayOnReturn } from '../status/today';
import { t } from '../texts/translations';
import type { StartPageOrders } from './fetch-start-page';
import { type SliderItem, TEASER } from './items';
import { OrderSlider } from './order-slider';
import { watchSightings } from './sightings';

const rows = ['heading', 'slider'];
/**
 * A row counts once 84 percent of it has stayed in view for 300 ms; a slider half scrolled in does
 * not.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 84, minimumViewTime: 300, waitForInteraction: true };

/** A list inside the page's list, because that is told which of its rows the page shows. */
export function StartPage({ orders, isCopy = false, reload }: StartPageOrders & { reload: () => void }) {
  useAskAgain(isCopy, reload, 'orders on the start page');
  useNewDayOnReturn();
  // The teaser comes last, so with five orders its index is 5.
  const items = useMemo((): SliderItem[] => [...orders, TEASER], [orders]);
  // The watcher remembers which tile and row are in view. A new one at each render would forget
  // that, so it changes only with the items.
  const sightings = useMemo(() => watchSightings(items), [items]);
  // `reportRows` is made at the first render and would hold on to that render's watcher; through
  // the ref it reaches the current one.
  const newest = useLatest(sightings);
  // A list takes one function for good.
  const [reportRows] = useState(() => ({ viewableItems }: { viewableItems: ViewToken<string>[] }) => {
    // The heading's row is ignored: only the slider's presence matters.
    newest.current.onSection(viewableItems.some(({ item }) => item === 'slider'));
  });

  return (
    <FlatList
      data={rows}
      keyExtractor={row => row}
      renderItem={({ item }) =>
        item === 'slider' ? (
          <OrderSlider items={items} onItemVisibilityChange={sightings.onTile} />
        ) : (
          <Heading style={styles.heading}>{t('startPage.heading')}</Heading>
        )
      }
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={reportRows}
    />
  );
}

const { bottomH1, screenHorizontal } = theme.dimension.spacing;
const styles = StyleSheet.create({
  heading: { marginBottom: bottomH1.value, marginHorizontal: screenHorizontal.value },
});
