/*
 * Shows the alternatives to a product as a horizontal strip of pictures, of which one is selected.
 * The model supplies the list; the selection lives in the parent, which gets a pressed picture
 * back through setSelectedAlternative. While loading, or with nothing to choose from, a box of the
 * same minimum height takes the strip's place.
 */
import { Loading, Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { createComparator } from '../../recommendation/create-comparator';
import { keyExtractor, type RecommendationItem } from '../../recommendation/recommendation';
import { trackRecommendationSeen } from '../../recommendation/tracking';
import { t } from '../../texts/translations';
import { AlternativeProductsItem } from './alternative-products-item';
import { useAlternativesSliderModel } from './alternatives-slider-model';

interface AlternativesSliderProps {
  product: RecommendationItem;
  selectedAlternative: RecommendationItem;
  setSelectedAlternative: (alternative: RecommendationItem) => void;
}

const Waiting = () => (
  <View testID="product-recommendation-myproducts-alternatives-loading-spinner">
    <Loading style={styles.spinner} />
  </View>
);

const NoAlternatives = () => (
  <Text testID="no-alternatives-info" color="color2" textAlign="center">
    {t('recoApp.myProducts.alternatives.empty')}
  </Text>
);

function Strip({ product, selectedAlternative, setSelectedAlternative }: AlternativesSliderProps) {
  const { alternatives, shouldRender, isLoading } = useAlternativesSliderModel(product);
  // False while loading, after an error and when the product has no alternatives. Only isLoading
  // tells the first case apart, so a failed load shows the same text as an empty answer.
  if (!shouldRender) {
    return (
      <View testID="product-recommendation-myproducts-alternatives-loading-info" style={[styles.strip, styles.info]}>
        {isLoading ? <Waiting /> : <NoAlternatives />}
      </View>
    );
  }

  // Runs for the original product too, as it is the first picture: pressing it is how the customer
  // goes back.
  function choose(alternative: RecommendationItem) {
    setSelectedAlternative(alternative);
    trackRecommendationSeen(alternative);
  }
  return (
    <View style={styles.strip}>
      <Text accessibilityRole="header" color="color2" weight="medium" lineHeight={40} textAlign="center">
        {t('recoApp.myProducts.alternatives.title')}
      </Text>
      <FlatList
        horizontal
        scrollsToTop={false}
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        data={alternatives}
        keyExtractor={keyExtractor}
        renderItem={({ item }) => (
          <AlternativeProductsItem
            wob={Number(item.wob)}
            active={item.wob === selectedAlternative.wob}
            onPress={() => choose(item)}
          />
        )}
        contentContainerStyle={styles.pictures}
      />
    </View>
  );
}

/**
 * Only the two wobs are compared. A new setSelectedAlternative alone doesn't redraw the strip, so
 * callers must pass one that stays valid, such as a state setter.
 */
export const AlternativesSliderView = memo(
  Strip,
  createComparator(({ product, selectedAlternative }) => [product.wob, selectedAlternative.wob]),
);

const { l, s, xs } = theme.dimension.spacing.spacingNext;
/**
 * The title's 40, the picture's 107.7 and its border's 3 make 150.7, which leaves 12.3 of the 163
 * for the padding below. Changing one of these sizes means adjusting the minimum height.
 */
const styles = StyleSheet.create({
  // As high as with pictures, so that the rows below stay where they are when the answer comes.
  strip: { minHeight: 163, backgroundColor: theme.palette.color4.hex },
  info: { alignItems: 'center', justifyContent: 'center', padding: l.value },
  spinner: { backgroundColor: 'transparent' },
  pictures: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: xs.value,
    paddingHorizontal: s.value,
    paddingBottom: s.value,
  },
});
