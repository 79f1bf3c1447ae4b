/*
 * Draws a suggested word that a press adds to the search of the surrounding grid, or takes away
 * again. The press builds a new query from the grid's first query and the words chosen so far,
 * applies it, and then remembers the choice under the grid's query key.
 */
import { trackUserEvent } from '@qv/core';
import { CrossIcon, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { TAG_HIT_SLOP, TagView } from '../filters/pills/tag-view';
import { useQueryKey } from '../query/query-key';
import { addRelatedTag, getRelatedTags, removeRelatedTag } from '../query/related-tags-store';
import { TAG_SEARCH_TYPE_CONTEXT_SEARCH } from '../query/search-tags';
import { getProductSearchStore } from '../results/search-stores';
import { t } from '../texts/results/translations';
import { getTaggedQuery, type TagAction } from './tag-rules';

/**
 * Pairs each action with its store function and its event, so that the two can't diverge.
 */
const ACTIONS = {
  add: { remember: addRelatedTag, event: 'relatedTagAdded' },
  remove: { remember: removeRelatedTag, event: 'relatedTagRemoved' },
};

function updateTag(queryKey: string, tag: string, action: TagAction) {
  const { initialQueryData, queryData, applyQueryData } = getProductSearchStore(queryKey);
  // Starts from the first query, because the current one already contains the added words. The
  // list is the one before this press; the action tells what happens to the tag. With "oil" and
  // "a" chosen, adding "b" gives "oil b a".
  const query = getTaggedQuery(initialQueryData.query, getRelatedTags(queryKey), tag, action);
  // Spreading the current query data keeps filters and sort order; just the text is replaced.
  applyQueryData({
    updatedQueryData: { ...queryData, query },
    tags: [TAG_SEARCH_TYPE_CONTEXT_SEARCH],
    shouldSetLoadingState: true,
  });
  // Has to follow the building of the query, which expects the words without this change.
  ACTIONS[action].remember(queryKey, tag);
  trackUserEvent(ACTIONS[action].event, { tag, query: initialQueryData.query });
}

/**
 * The word is shown as it came but trimmed for the search and the store, so removing it finds the
 * same entry.
 */
export function RelatedTag({ tag, selected }: { tag: string; selected: boolean }) {
  const queryKey = useQueryKey();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t(selected ? 'related-tags.tag-selected' : 'related-tags.tag', { tag })}
      borderRadius={30}
      hitSlop={TAG_HIT_SLOP}
      onPress={() => updateTag(queryKey, tag.trim(), selected ? 'remove' : 'add')}
    >
      <TagView selected={selected}>
        {!selected && <Text weight="bold">+</Text>}
        <Text color={selected ? 'color2' : 'color3'}>{tag}</Text>
        {selected && <CrossIcon size={16} />}
      </TagView>
    </Pressable>
  );
}

/**
 * A known word is shown in a muted colour; an empty text, the placeholder during a load, becomes a
 * grey bar.
 */
export const TagSkeleton = ({ tag }: { tag: string }) => (
  <TagView styles={styles.waiting}>{tag ? <Text color="color10">{tag}</Text> : <View style={styles.word} />}</TagView>
);

const grey = theme.palette.inactive.hex;
const styles = StyleSheet.create({
  waiting: { borderColor: grey },
  word: { width: 60, height: 15, opacity: 0.3, borderRadius: theme.radius.s.value, backgroundColor: grey },
});
