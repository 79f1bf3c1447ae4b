/*
 * Shows messages side by side and reports which ones are seen. The horizontal list is the only row
 * of a vertical one: the inner list tells of cards that come in from the side, the outer one of
 * the row itself. The two callbacks share lastSeen, through which the row knows which card to
 * report.
 */
import { theme } from '@qv/design-system';
import { useCallback, useRef } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, type ViewToken } from 'react-native';
import { ListItemMessage, messageListStyle } from './list-item-message';
import { getNewlyViewableKeys, keyOfMessage, type MessageListProps } from './message-list';

/**
 * A card counts once half of it has been in view for 200 milliseconds, so cards that rush past are
 * left out. The object lives outside the component because a list does not accept a changed
 * configuration.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 50, minimumViewTime: 200 };
const onlyRow = ['slider'];

export function MessageSlider({ messages, onSeen, onPress }: MessageListProps) {
  // Leaves room for the margins on both sides and for the edge of the next card. With a window of
  // 390 and a margin of 16 the card is 342 wide, and 16 of the next one show.
  const width = useWindowDimensions().width - 3 * margin;
  const lastSeen = useRef<string>(undefined);

  const onCardsChanged = useCallback(
    (report: { changed: ViewToken[] }) => {
      const keys = getNewlyViewableKeys(report);
      if (keys.length === 0) return;
      // If several cards come into view together, the last one stands for the row later.
      lastSeen.current = keys.at(-1);
      onSeen(keys);
    },
    [onSeen],
  );
  // The slider itself only knows what is in view from side to side: a card counts again when its row comes into view.
  const onRowChanged = useCallback(
    (report: { changed: ViewToken[] }) => {
      // Until a card has been reported there is nothing to repeat, so the row alone reports
      // nothing.
      if (lastSeen.current !== undefined && getNewlyViewableKeys(report).length > 0) onSeen([lastSeen.current]);
    },
    [onSeen],
  );

  const slider = (
    <FlatList
      horizontal
      scrollsToTop={false}
      data={messages}
      keyExtractor={keyOfMessage}
      onViewableItemsChanged={onCardsChanged}
      viewabilityConfig={viewabilityConfig}
      showsHorizontalScrollIndicator={false}
      renderItem={({ item, index }) => (
        <ListItemMessage
          messageData={item}
          onPress={onPress}
          style={[styles.slide, index === 0 && styles.first, { width }]}
        />
      )}
    />
  );
  return (
    <FlatList
      data={onlyRow}
      keyExtractor={row => row}
      onViewableItemsChanged={onRowChanged}
      renderItem={() => slider}
      style={messageListStyle}
    />
  );
}

const margin = theme.dimension.spacing.screenHorizontal.value;

const styles = StyleSheet.create({
  slide: { marginRight: margin },
  first: { marginLeft: margin },
});
