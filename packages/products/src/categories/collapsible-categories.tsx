import { onHostEvent } from '@qv/core';
import { theme, useReducedMotion } from '@qv/design-system';
import type { CategoriesProvider } from '@qv/integration';
import { useEffect, useState } from 'react';
import { BackHandler, StyleSheet, View } from 'react-native';
import { GAP, useRowHeights } from './dimensions';
import { getRoots } from './root-categories';
import { RootCategory } from './root-category';
import { useVisibility } from './visibility';

export interface CollapsibleCategoriesProps {
  provider: CategoriesProvider;
  initialCategory?: string;
  /** Height of the part of the screen that scrolls. */
  scrollViewHeight: number;
  scrollTo: (target: { y: number; animated?: boolean }) => void;
  /** An open category fills the screen: the list behind it must not scroll. */
  onCover: (isCovered: boolean) => void;
}

interface Opened {
  root?: string;
  subCategory?: number;
}

/** The pictures of one provider, of which one at a time unfolds. */
export function CollapsibleCategories({
  provider,
  initialCategory,
  scrollViewHeight,
  scrollTo,
  onCover,
}: CollapsibleCategoriesProps) {
  const heights = useRowHeights();
  const isStill = useReducedMotion();
  const isVisible = useVisibility();
  const [opened, setOpened] = useState<Opened>({ root: initialCategory });
  const [top, setTop] = useState<number>();

  const roots = getRoots(provider);
  const position = roots.findIndex(({ id }) => id === opened.root);
  const isOpen = position >= 0;
  const target = isOpen && top !== undefined ? top + position * heights.root - GAP : undefined;

  useEffect(() => {
    if (!isOpen) return;
    onCover(true);
    return () => onCover(false);
  }, [isOpen, onCover]);

  useEffect(() => {
    if (target === undefined) return;
    // The list can scroll that far once the category has grown.
    const timer = setTimeout(() => scrollTo({ y: target, animated: !isStill }));
    return () => clearTimeout(timer);
  }, [target, scrollTo, isStill]);

  useEffect(() => onHostEvent('TabBarEventHandler', 'collapseCategories', () => setOpened({})), []);

  useEffect(() => {
    const goBack = () => {
      if (!isVisible || !isOpen) return false;
      if (opened.subCategory !== undefined) {
        setOpened({ root: opened.root });
        return true;
      }
      // Whoever came for this category goes back to where they came from.
      if (initialCategory) return false;
      setOpened({});
      return true;
    };
    const listener = BackHandler.addEventListener('hardwareBackPress', goBack);
    return () => listener.remove();
  }, [isVisible, isOpen, opened, initialCategory]);

  return (
    <View onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)} style={styles.list}>
      {roots.map((root, index) => {
        const isExpanded = index === position;
        return (
          // Each one lies above the next, which its badge reaches into.
          <View key={root.id} style={{ zIndex: roots.length - index }}>
            <RootCategory
              root={root}
              provider={provider}
              isExpanded={isExpanded}
              isCovered={isOpen && !isExpanded}
              openSubCategory={isExpanded ? opened.subCategory : undefined}
              contentHeight={Math.max(0, scrollViewHeight - heights.root - GAP)}
              onToggle={() => setOpened(isExpanded ? {} : { root: root.id })}
              onToggleSubCategory={subCategory =>
                setOpened({ root: root.id, subCategory: subCategory === opened.subCategory ? undefined : subCategory })
              }
            />
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: theme.dimension.spacing.screenHorizontal.value } });
