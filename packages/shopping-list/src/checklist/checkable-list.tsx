/*
 * Splits one array of items into open rows and a collapsible section of done rows, both drawn with
 * the same row settings. A tick changes the item in the store; the new array comes back as a prop,
 * and the next split moves the row. Paging belongs to the open list, which also asks for more by
 * itself while it is short.
 */
import { Collapsible, SettlingCell, theme } from '@qv/design-system';
import { type ReactElement, useCallback, useEffect, useMemo, useState } from 'react';
import { FlatList, type ListRenderItem, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type Paging, toListProps } from '../screen/paging';
import { PAGESIZE } from '../service/items';
import type { ListedItem } from '../service/records';
import { trackShowDoneItems } from '../tracking/events';
import { CheckableProduct } from './checkable-product';
import { CheckedEmpty } from './empty-views';
import { useToggleChecked } from './use-toggle-checked';

const SECTION_HEADER_HEIGHT = 50;
/** Fills the tallest screen. */
const ENOUGH_ROWS = 20;

const keyOf = ({ id }: ListedItem) => String(id);

interface CheckableListProps extends Paging {
  listItems: readonly ListedItem[];
  /** Takes the place of the open items when there are none. */
  children: ReactElement;
}

export function CheckableList({ listItems, children, ...paging }: CheckableListProps) {
  const toggle = useToggleChecked();
  const { height } = useWindowDimensions();
  // The window's height serves until the first layout reports what this view really gets. With a
  // window of 600 and a measured 320, the done rows get min(300, 270) = 270.
  const [room, setRoom] = useState(height);
  // On a small phone, half the window would push the last row out of reach.
  const doneHeight = Math.min(height / 2, room - SECTION_HEADER_HEIGHT);
  const open = useMemo(() => listItems.filter(({ checked }) => !checked), [listItems]);
  const done = useMemo(() => listItems.filter(({ checked }) => checked), [listItems]);
  const { onScrolledToEnd } = paging;
  // A loaded page may be mostly ticked: 50 items with 45 done leave 5 open, and 5 < 20 asks for
  // more.
  const needsMore = open.length < ENOUGH_ROWS;
  // A list that can't be scrolled reports its end only when its length changes.
  useEffect(() => {
    // A new callback runs this again too, so a short list can ask more than once.
    if (needsMore) onScrolledToEnd?.();
  }, [needsMore, onScrolledToEnd]);
  // Stays the same function while toggle does, so the memoized rows have no reason to draw anew.
  const renderItem = useCallback<ListRenderItem<ListedItem>>(
    ({ item }) => <CheckableProduct item={item} toggle={toggle} />,
    [toggle],
  );
  const rows = {
    keyExtractor: keyOf,
    renderItem,
    CellRendererComponent: SettlingCell,
    contentContainerStyle: styles.content,
  };

  return (
    <View style={styles.fill} onLayout={event => setRoom(event.nativeEvent.layout.height)}>
      <FlatList
        {...rows}
        {...toListProps(paging)}
        testID="checkable-list-open"
        data={open}
        initialNumToRender={PAGESIZE}
        ListEmptyComponent={children}
        style={styles.fill}
      />
      <View style={styles.doneSection}>
        <Collapsible title={`Erledigt (${done.length})`} onClick={wasExpanded => wasExpanded || trackShowDoneItems()}>
          <View style={[styles.done, { height: doneHeight }]}>
            <FlatList {...rows} testID="checkable-list-done" data={done} ListEmptyComponent={CheckedEmpty} />
          </View>
        </Collapsible>
      </View>
    </View>
  );
}

const { background, border } = theme.palette;
const sectionPadding = theme.dimension.spacing.spacingNext.s.value;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  fill: { flex: 1 },
  doneSection: { borderTopWidth: 1, borderColor: border.hex, backgroundColor: background.hex },
  // The rows reach the edges of the section.
  done: { marginHorizontal: -sectionPadding, marginBottom: -sectionPadding },
});
