/*
 * Shows messages one below the other under an optional heading. The list reports what comes into
 * view, the report is turned into message ids, and these go to onSeen. That works because the
 * list's keys are the ids themselves.
 */
import { getTranslation } from '@qv/core';
import { Heading, theme } from '@qv/design-system';
import { useCallback } from 'react';
import { FlatList, StyleSheet, View, type ViewToken } from 'react-native';
import { ListItemMessage, messageListStyle } from './list-item-message';
import { getNewlyViewableKeys, keyOfMessage, type MessageListProps } from './message-list';

export function MessageItem({ messages, headline, onSeen, onPress }: MessageListProps) {
  // A FlatList does not accept another onViewableItemsChanged once it is mounted, so onSeen must
  // keep its identity, which Messages sees to. A report of cards that only went out of view passes
  // on an empty list.
  const onViewableItemsChanged = useCallback(
    (report: { changed: ViewToken[] }) => onSeen(getNewlyViewableKeys(report)),
    [onSeen],
  );
  return (
    <View>
      {!!headline && <Heading style={styles.headline}>{getTranslation(headline, 'startpage')}</Heading>}
      {/* A list because only lists know what is in view, also those inside another list. */}
      <FlatList
        data={messages}
        keyExtractor={keyOfMessage}
        onViewableItemsChanged={onViewableItemsChanged}
        style={messageListStyle}
        renderItem={({ item }) => <ListItemMessage messageData={item} onPress={onPress} style={styles.card} />}
      />
    </View>
  );
}

const { bottomH1, screenHorizontal } = theme.dimension.spacing;

const styles = StyleSheet.create({
  headline: { marginBottom: bottomH1.value, marginHorizontal: screenHorizontal.value },
  card: { marginHorizontal: screenHorizontal.value },
});
