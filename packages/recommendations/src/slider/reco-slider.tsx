/*
 * Draws recommended articles as a row of tiles under an optional heading. Both exported sliders
 * hand their props to one shared component and differ only in the tile they look up and in how
 * many slides fit the view. View props that the component doesn't name itself, such as ref and
 * onLayout, land on the outer View, so a caller can measure the whole slider, while
 * onItemVisibilityChange goes to the inner one.
 */
import { cardShadow, Heading, Slider, TextSkeleton, theme } from '@qv/design-system';
import { getAlternativesTile, getRecommendationTile, type RecommendationTileProps } from '@qv/integration';
import type { ComponentType, Ref } from 'react';
import { Dimensions, StyleSheet, View, type ViewProps } from 'react-native';
import { keyExtractor, type RecommendationItem } from '../recommendation/recommendation';
import { getTileKey, toTileContext, trackRecommendationPressed } from '../recommendation/tracking';

export interface RecoSliderProps extends ViewProps {
  ref?: Ref<View>;
  headline?: string;
  products: readonly RecommendationItem[];
  /**
   * The index is the place in products, not a wob, so a listener has to look the article up in the
   * same list.
   */
  onItemVisibilityChange?: (index: number, isVisible: boolean) => void;
  isLoading?: boolean;
}
export type AlternativesRecoSliderProps = RecoSliderProps;

interface TileSliderProps extends RecoSliderProps {
  Tile: ComponentType<RecommendationTileProps> | undefined;
  slidesPerView: number;
}

function TileSlider({
  Tile,
  slidesPerView,
  headline,
  products,
  onItemVisibilityChange,
  isLoading,
  ...container
}: TileSliderProps) {
  // Without articles or a tile nothing is drawn, not even the heading; isLoading therefore shows
  // its skeleton only once products are there.
  if (products.length === 0 || !Tile) return null;
  const firstOf = (item: RecommendationItem) => products.find(({ wob }) => wob === item.wob) ?? item;
  return (
    <View {...container}>
      {headline ? (
        <View style={styles.header}>
          {isLoading ? <TextSkeleton fontSize="xl" /> : <Heading kind="primary">{headline}</Heading>}
        </View>
      ) : null}
      <Slider
        items={products}
        // A service may name an article twice.
        keyExtractor={(item, index) => (firstOf(item) === item ? keyExtractor(item) : `${item.wob}-${index}`)}
        renderItem={item => {
          // A repeated wob is drawn from its first entry: of three separate items with the wobs 7,
          // 8 and 7, the last gets the slide key 7-2 but the product of slide 0.
          const product = firstOf(item);
          return (
            <View style={styles.card}>
              <Tile
                key={getTileKey(product)}
                wob={Number(product.wob)}
                onPress={() => trackRecommendationPressed(product)}
                context={toTileContext(product)}
              />
            </View>
          );
        }}
        {...{ slidesPerView, onItemVisibilityChange }}
        styles={{ innerContainerStyle: styles.track }}
      />
    </View>
  );
}

/**
 * Read once when the module loads, so a later change of the window leaves the slide counts as they
 * are.
 */
const isNarrow = Dimensions.get('window').width <= 320;

/**
 * The tile is looked up at each render, not at import. With 2.2 slides a fifth of the third tile
 * shows at the edge.
 */
export const RecoSlider = (slider: RecoSliderProps) => (
  <TileSlider {...slider} Tile={getRecommendationTile()} slidesPerView={isNarrow ? 2 : 2.2} />
);

/** With wide tiles, one at a time. */
export const AlternativesRecoSlider = (slider: AlternativesRecoSliderProps) => (
  <TileSlider {...slider} Tile={getAlternativesTile()} slidesPerView={isNarrow ? 1 : 1.1} />
);

const { screenHorizontal, bottomH1, spacingNext } = theme.dimension.spacing;
/**
 * Each card keeps this margin above and below for its shadow. The header gives up the same amount,
 * so the distance from heading to card stays at bottomH1.
 */
const SHADOW_ROOM = spacingNext.xxs.value;

const styles = StyleSheet.create({
  header: { paddingHorizontal: screenHorizontal.value, marginBottom: bottomH1.value - SHADOW_ROOM },
  track: { paddingHorizontal: screenHorizontal.value, gap: spacingNext.xs.value },
  card: {
    flexGrow: 1,
    marginVertical: SHADOW_ROOM,
    borderRadius: theme.radius.s.value,
    backgroundColor: theme.palette.background.hex,
    ...cardShadow,
  },
});
