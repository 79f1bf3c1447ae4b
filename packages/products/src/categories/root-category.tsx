/*
 * Draws one root category: a picture to press and, folded below it, a scrolling list of its
 * subcategories. It keeps no state about what is open; the parent passes that in and is told of
 * presses through the two toggle callbacks. When a subcategory opens, the row for all products
 * folds away while the list moves to its start, both with the same time and curve.
 */
import { QvImageView } from '@qv/core';
import { AngleDownIcon, AngleUpIcon, NarrowColumn, Pressable, Text, theme, useReducedMotion } from '@qv/design-system';
import type { CategoriesProvider } from '@qv/integration';
import { useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Image,
  type ImageSourcePropType,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { describeFolding } from './category-row';
import { GAP, useRowHeights } from './dimensions';
import { Fold, foldingCurve } from './fold';
import { choose, type Root } from './root-categories';
import { AllProductsRow, FOLDING_TIME, SubCategory } from './sub-category';

const CLOSING_TIME = 200;

/** The host keeps pictures from the web; those of the app are drawn as they are. */
function Picture({ source }: { source: ImageSourcePropType }) {
  // Bundled pictures are numbers and a list of sources has no `uri` of its own, so both fall
  // through to `Image`, as does a source whose `uri` is empty.
  if (typeof source === 'object' && 'uri' in source && source.uri) {
    return <QvImageView uri={source.uri} resizeMode="cover" style={StyleSheet.absoluteFill} accessible={false} />;
  }
  return (
    <Image source={source} resizeMode="cover" style={[StyleSheet.absoluteFill, styles.picture]} accessible={false} />
  );
}

/** An opened subcategory moves to the top in one go: the list jumps there, and its content makes up for it while the neighbours fold. */
function useOpenedOnTop(openSubCategory?: number) {
  const isStill = useReducedMotion();
  const list = useRef<ScrollView>(null);
  // A ref rather than state, because scrolling must not render the category again.
  const scrolled = useRef(0);
  const [translateY] = useState(() => new Animated.Value(0));

  // Runs before the screen is painted, so that the jump of the list and the shift that hides it
  // appear together; a later effect could let the jump show.
  useLayoutEffect(() => {
    // A list that already stands at its start has nothing to make up for, and closing a
    // subcategory leaves the list where it is.
    if (openSubCategory === undefined || scrolled.current === 0) return;
    // Scrolled by 240, the content is drawn 240 higher while the list jumps to 0, so at first
    // nothing seems to move. The shift then runs from -240 to 0.
    translateY.setValue(-scrolled.current);
    list.current?.scrollTo({ y: 0, animated: false });
    const motion = Animated.timing(translateY, {
      toValue: 0,
      duration: isStill ? 0 : FOLDING_TIME,
      easing: foldingCurve,
      useNativeDriver: false,
    });
    motion.start();
    // Closing the subcategory midway must also clear the shift, or the rows would stay displaced.
    return () => {
      motion.stop();
      translateY.setValue(0);
    };
  }, [openSubCategory, isStill, translateY]);

  // The effect above reads the last position reported here, so `onScroll` has to be attached to
  // the same `ScrollView` as `list`.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
  };
  return { list, onScroll, contentStyle: { transform: [{ translateY }] } };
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

/**
 * `openSubCategory` decides how the list looks: `undefined` makes all rows active and shows the
 * one for all products, while 2 leaves only the third row active. Positions identify the rows,
 * since names may repeat. The outer `Fold` has no opening time, so its content is there at once,
 * and it drops its rows once it has closed.
 */
export function RootCategory({
  root: { name, picture, category },
  provider,
  isExpanded,
  isCovered,
  openSubCategory,
  contentHeight,
  onToggle,
  onToggleSubCategory,
}: RootCategoryProps) {
  const heights = useRowHeights();
  const { list, onScroll, contentStyle } = useOpenedOnTop(openSubCategory);
  const { subcategories = [] } = category;
  // Follows the order of cases in `choose`: a category's own action comes first, and an empty list
  // doesn't unfold. The badge and the folding hint thus appear only where a press really calls
  // `onToggle`.
  const unfolds = subcategories.length > 0 && !category.onCategoryClick;
  const Angle = isExpanded ? AngleUpIcon : AngleDownIcon;

  return (
    // A screen reader must not lead to what the list can't scroll to.
    <View accessibilityRole="menu" aria-hidden={isCovered}>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="menuitem"
          accessibilityLabel={name}
          {...describeFolding(unfolds ? isExpanded : undefined)}
          borderRadius={theme.radius.l.value}
          throttleDuration={300}
          onPress={() => choose(category, provider, onToggle)}
          style={[styles.surface, { height: heights.root - GAP }]}
        >
          <Picture source={picture} />
          <NarrowColumn>
            <Text numberOfLines={2} size="xl" weight="medium" color="headline" style={styles.name}>
              {name}
            </Text>
          </NarrowColumn>
        </Pressable>
        {unfolds && !isCovered && (
          <View style={styles.badge}>
            <Angle size={17} />
          </View>
        )}
      </View>
      <Fold isOpen={isExpanded} height={contentHeight} closingTime={CLOSING_TIME}>
        <ScrollView
          ref={list}
          onScroll={onScroll}
          scrollEventThrottle={16}
          nestedScrollEnabled
          showsVerticalScrollIndicator={false}
        >
          <Animated.View style={[styles.card, contentStyle]}>
            {provider.onCategoryClick && (
              <Fold
                isOpen={openSubCategory === undefined}
                height={heights.row}
                openingTime={FOLDING_TIME}
                closingTime={FOLDING_TIME}
              >
                <AllProductsRow category={category} provider={provider} />
              </Fold>
            )}
            {subcategories.map((subcategory, position) => (
              <SubCategory
                // biome-ignore lint/suspicious/noArrayIndexKey: nothing but the position tells two of the same name apart
                key={position}
                category={subcategory}
                provider={provider}
                isExpanded={position === openSubCategory}
                isActive={openSubCategory === undefined || position === openSubCategory}
                onToggle={() => onToggleSubCategory(position)}
              />
            ))}
          </Animated.View>
        </ScrollView>
      </Fold>
    </View>
  );
}

/**
 * Half of the badge hangs below the picture: with 30 it sits 15 beneath the edge, and the negative
 * left margin of 15 centres it. The header's `zIndex` keeps that lower half above the unfolded
 * content, and presses on the badge pass through to what lies under it.
 */
const BADGE_SIZE = 30;

const styles = StyleSheet.create({
  header: { marginBottom: GAP, zIndex: 1 },
  surface: { justifyContent: 'center', backgroundColor: theme.palette.color4.hex },
  picture: { width: '100%', height: '100%' },
  // The packs stand at the right.
  name: { width: '60%', paddingLeft: theme.dimension.spacing.spacingNext.m.value },
  badge: {
    position: 'absolute',
    bottom: -BADGE_SIZE / 2,
    left: '50%',
    marginLeft: -BADGE_SIZE / 2,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    borderRadius: BADGE_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${theme.palette.color5.hex}CC`,
    pointerEvents: 'none',
  },
  card: { borderRadius: theme.radius.l.value, overflow: 'hidden', backgroundColor: theme.palette.color5.hex },
});
