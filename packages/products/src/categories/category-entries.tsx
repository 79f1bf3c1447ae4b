/*
 * Draws what the providers in `CategoriesStore` offer, in the store's order, inside one scrolling
 * list. The list hands its measured height down to the entries, and they call back to scroll it or
 * to lock it while a category covers the screen. Placeholders take the place of the list while the
 * store says that it is loading.
 */
import { ErrorBoundary, useReloadOnReturn } from '@qv/core';
import { theme } from '@qv/design-system';
import { getComposingModule } from '@qv/integration';
import { type ComponentType, useCallback, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Skeleton } from '../skeleton/skeleton';
import { CategoriesStore } from './categories-store';
import { CollapsibleCategories, type CollapsibleCategoriesProps } from './collapsible-categories';
import { GAP, LIST_PADDING, ROOT_CATEGORY_HEIGHT } from './dimensions';

/**
 * These serve only as keys; rows that don't fit on the screen are cut off by the container.
 */
const rows = ['1', '2', '3', '4', '5', '6', '7', '8'];

/** Has the measures of what comes, so that nothing moves when it does. */
function Placeholders({ withSearch }: { withSearch: boolean }) {
  const backgroundColor = theme.palette.color4.hex;
  return (
    <View style={styles.placeholders}>
      {withSearch && (
        <Skeleton width="100%" height={50} backgroundColor={backgroundColor} styles={styles.searchPlaceholder} />
      )}
      {rows.map(row => (
        <Skeleton
          key={row}
          width="100%"
          height={ROOT_CATEGORY_HEIGHT - GAP}
          backgroundColor={backgroundColor}
          styles={styles.rowPlaceholder}
        />
      ))}
    </View>
  );
}

/**
 * A component of its own, so that the reload hook runs once per provider and an error thrown by
 * `renderCustomEntry` arises inside the surrounding `ErrorBoundary`.
 */
function Entry(props: CollapsibleCategoriesProps) {
  const { provider, scrollTo } = props;
  useReloadOnReturn(
    () => provider.loadedAt,
    () => provider.onReload?.(),
  );
  return provider.renderCustomEntry ? provider.renderCustomEntry({ scrollTo }) : <CollapsibleCategories {...props} />;
}

/** Everything that features offer on the categories screen, in one list below the search field. */
export function CategoryEntries({ initialCategory }: { initialCategory?: string }) {
  const { categoriesProviders, isLoading } = CategoriesStore();
  const list = useRef<ScrollView>(null);
  // Stands in until the first layout reports the real height, so that a category unfolded from the
  // start has room at once. At normal type size it would get 600 - 90 - `GAP`.
  const [scrollViewHeight, setScrollViewHeight] = useState(600);
  // Locks the list against fingers and the tap on the status bar; `scrollTo` still works, which an
  // opening category needs to bring itself to the top.
  const [isCovered, setIsCovered] = useState(false);
  // Must keep its identity: the entries' scroll effect depends on it and would start its timer
  // again with each render.
  const scrollTo = useCallback((target: { y: number; animated?: boolean }) => list.current?.scrollTo(target), []);

  // The search module is optional; without it both the field and its placeholder are left out.
  const SearchField = getComposingModule('NavigateToSearchFakeInput')?.renderComponent as ComponentType | undefined;
  if (isLoading) return <Placeholders withSearch={Boolean(SearchField)} />;
  return (
    <>
      {SearchField && (
        <View style={styles.search}>
          <SearchField />
        </View>
      )}
      <ScrollView
        ref={list}
        scrollEnabled={!isCovered}
        scrollsToTop={!isCovered}
        onLayout={({ nativeEvent }) => setScrollViewHeight(nativeEvent.layout.height)}
        style={styles.list}
        contentContainerStyle={styles.entries}
      >
        {categoriesProviders.map(provider => (
          <ErrorBoundary key={provider.ID}>
            <Entry
              provider={provider}
              initialCategory={initialCategory}
              scrollViewHeight={scrollViewHeight}
              scrollTo={scrollTo}
              onCover={setIsCovered}
            />
          </ErrorBoundary>
        ))}
      </ScrollView>
    </>
  );
}

const { screenHorizontal } = theme.dimension.spacing;

const styles = StyleSheet.create({
  placeholders: {
    flex: 1,
    overflow: 'hidden',
    gap: GAP,
    paddingTop: LIST_PADDING,
    paddingHorizontal: screenHorizontal.value,
  },
  searchPlaceholder: { marginTop: GAP - LIST_PADDING, marginBottom: GAP, borderRadius: theme.radius.xl.value },
  rowPlaceholder: { borderRadius: theme.radius.l.value },
  search: { backgroundColor: theme.palette.color5.hex, borderBottomWidth: 1, borderColor: theme.palette.border.hex },
  list: { flex: 1 },
  entries: { paddingTop: LIST_PADDING, paddingBottom: theme.dimension.spacing.betweenModules.value },
});
