import { useRef } from 'react';
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native';
import { QvImageView } from '@qv/core';
import { AngleDownIcon, AngleUpIcon, Pressable, Text, theme, useReducedMotion } from '@qv/design-system';
import type { CategoriesProvider } from '@qv/integration';
import { describeFolding } from './category-row';
import { GAP, useRowHeights } from './dimensions';
import { Fold } from './fold';
import { choose, type Root } from './root-categories';
import { AllProductsRow, FOLDING_TIME, SubCategory } from './sub-category';

const CLOSING_TIME = 200;

/** The host keeps pictures from the web; those of the app are drawn as they are. */
function Picture({ source }: { source: ImageSourcePropType }) {
  if (typeof source === 'object' && 'uri' in source && source.uri) {
    return <QvImageView uri={source.uri} resizeMode="cover" style={StyleSheet.absoluteFill} accessible={false} />;
  }
  return <Image source={source} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} accessible={false} />;
}

interface RootCategoryProps {
  root: Root;
  provider: CategoriesProvider;
  isExpanded: boolean;
  /** While another category fills the screen. */
  isCovered: boolean;
  /** Position of the open subcategory. */
  openSubCategory?: number;
  /** What an open category may take below its picture. */
  contentHeight: number;
  onToggle: () => void;
  onToggleSubCategory: (position: number) => void;
}

export function RootCategory({ root: { name, picture, category }, provider, isExpanded, isCovered, openSubCategory, contentHeight, onToggle, onToggleSubCategory }: RootCategoryProps) {
  const heights = useRowHeights();
  const isStill = useReducedMotion();
  const content = useRef<ScrollView>(null);
  const { subcategories = [] } = category;
  const unfolds = subcategories.length > 0 && !category.onCategoryClick;
  const Angle = isExpanded ? AngleUpIcon : AngleDownIcon;

  const toggleSubCategory = (position: number) => {
    onToggleSubCategory(position);
    if (position !== openSubCategory) content.current?.scrollTo({ y: 0, animated: !isStill });
  };

  return (
    // A screen reader must not lead to what the list can't scroll to.
    <View accessibilityRole="menu" aria-hidden={isCovered}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="menuitem" accessibilityLabel={name} {...describeFolding(unfolds ? isExpanded : undefined)}
          borderRadius={theme.radius.l.value} throttleDuration={300} onPress={() => choose(category, provider, onToggle)}
          style={[styles.surface, { height: heights.root - GAP }]}
        >
          <Picture source={picture} />
          <Text numberOfLines={2} size="xl" weight="medium" color="headline" style={styles.name}>{name}</Text>
        </Pressable>
        {unfolds && !isCovered && <View style={styles.badge}><Angle size={17} /></View>}
      </View>
      <Fold isOpen={isExpanded} height={contentHeight} closingTime={CLOSING_TIME}>
        <ScrollView ref={content} nestedScrollEnabled showsVerticalScrollIndicator={false}>
          <View style={styles.card}>
            {provider.onCategoryClick && (
              <Fold isOpen={openSubCategory === undefined} height={heights.row} openingTime={FOLDING_TIME} closingTime={FOLDING_TIME}>
                <AllProductsRow category={category} provider={provider} />
              </Fold>
            )}
            {subcategories.map((subcategory, position) => (
              <SubCategory
                // biome-ignore lint/suspicious/noArrayIndexKey: nothing but the position tells two of the same name apart
                key={position} category={subcategory} provider={provider} isExpanded={position === openSubCategory}
                isActive={openSubCategory === undefined || position === openSubCategory} onToggle={() => toggleSubCategory(position)}
              />
            ))}
          </View>
        </ScrollView>
      </Fold>
    </View>
  );
}

const BADGE_SIZE = 30;

const styles = StyleSheet.create({
  header: { marginBottom: GAP, zIndex: 1 },
  surface: { justifyContent: 'center', backgroundColor: theme.palette.color4.hex },
  picture: { width: '100%', height: '100%' },
  // The packs stand at the right.
  name: { width: '56%', paddingLeft: theme.dimension.spacing.spacingNext.m.value },
  badge: {
    position: 'absolute', bottom: -BADGE_SIZE / 2, left: '50%', marginLeft: -BADGE_SIZE / 2, width: BADGE_SIZE, height: BADGE_SIZE, borderRadius: BADGE_SIZE / 2,
    alignItems: 'center', justifyContent: 'center', backgroundColor: `${theme.palette.color5.hex}CC`, pointerEvents: 'none',
  },
  card: { borderRadius: theme.radius.l.value, overflow: 'hidden', backgroundColor: theme.palette.color5.hex },
});
