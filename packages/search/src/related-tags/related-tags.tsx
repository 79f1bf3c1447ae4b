/*
 * Draws the horizontal row of search tags for the grid around it. Query and loading state come
 * from the search store, the selected tags from their own store under the same query key, and
 * getShownTags merges them with the suggestions into one list. While loading, each entry is drawn
 * as a skeleton, otherwise as a tag that is marked if it is selected. Tags that come into view are
 * reported for tracking.
 */
import { trackSystemEvent } from '@qv/core';
import { theme } from '@qv/design-system';
import { useEffect, useRef, useState } from 'react';
import { FlatList, Platform, StyleSheet, type ViewToken } from 'react-native';
import { useQueryKey } from '../query/query-key';
import { getRelatedTags, normalize, useRelatedTagsStore } from '../query/related-tags-store';
import { useProductSearchStore } from '../results/search-stores';
import { RelatedTag, TagSkeleton } from './related-tag';
import { getShownTags } from './tag-rules';

interface RelatedTagsProps {
  relatedTags?: readonly string[];
  isFilterActive: boolean;
}

/**
 * A tag counts as seen once 90 percent of it is visible, so one that is cut off at the edge of the
 * screen is not reported.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 90 };

const createSeenReport =
  (query?: string) =>
  ({ viewableItems }: { viewableItems: ViewToken<string>[] }) => {
    // The list also calls this when tags leave the view, and the remaining list can then be empty.
    if (viewableItems.length > 0)
      trackSystemEvent('relatedTagsSeen', { tags: viewableItems.map(({ item }) => item), query });
  };

/** Words that narrow the search: those that the customer has added, then those that the service suggests. */
export function RelatedTags({ relatedTags, isFilterActive }: RelatedTagsProps) {
  const query = useProductSearchStore(({ queryData }) => queryData.query);
  const isLoading = useProductSearchStore(({ productSearchResponse }) => productSearchResponse?.isLoading ?? false);
  const queryKey = useQueryKey();
  const selected = useRelatedTagsStore(all => getRelatedTags(queryKey, all));
  const tags = getShownTags({ selected, suggested: relatedTags, isFilterActive, isLoading });
  // The list refuses another handler once it stands.
  const [reportSeen] = useState(() => createSeenReport(query));

  const list = useRef<FlatList<string>>(null);
  // Without a dependency list this runs after each render. A row of placeholders holds only empty
  // texts, so some(Boolean) is false and it is not scrolled.
  useEffect(() => {
    // Android keeps its offset when the words change, which would hide the one that was just added.
    if (Platform.OS === 'android' && tags.some(Boolean)) list.current?.scrollToOffset({ offset: 0 });
  });

  // This return has to stay below all hooks, because React needs the same hooks in the same order
  // on each render.
  if (tags.length === 0) return null;
  const isSelected = (tag: string) => selected.some(other => normalize(other) === normalize(tag));
  // Indexes serve as keys because the placeholders are equal texts, which would collide as keys of
  // their own.
  return (
    <FlatList
      ref={list}
      horizontal
      data={tags}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) =>
        isLoading ? <TagSkeleton tag={item} /> : <RelatedTag tag={item} selected={isSelected(item)} />
      }
      scrollEnabled={tags.length > 1}
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={reportSeen}
      style={styles.row}
      contentContainerStyle={styles.tags}
    />
  );
}

const { screenHorizontal, spacingNext } = theme.dimension.spacing;
/**
 * A horizontal list grows along its parent by default; flexGrow 0 keeps the row at the height of
 * its tags.
 */
const styles = StyleSheet.create({
  row: { flexGrow: 0, marginBottom: spacingNext.xs.value },
  tags: { gap: spacingNext.xs.value, paddingHorizontal: screenHorizontal.value },
});
