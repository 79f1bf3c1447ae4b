/*
 * Lays out the upper part of a product page from the view model's fields. Brand and headline share
 * a tighter inner group, and the rating, energy label, key features and variants follow below. A
 * field that is absent leaves no element behind, so the gap between blocks doesn't double.
 * Embeddings registered for the rating get the API product and the scroll callback through their
 * error boundary.
 */
import { Heading, Text, theme } from '@qv/design-system';
import { getScrollableDetailEmbedding } from '@qv/integration';
import { StyleSheet, View } from 'react-native';
import { withErrorBoundary } from '../../embeddings/error-boundary';
import { EnergyLabelView } from '../../energy-label/energy-label-view';
import { useT } from '../../texts/translations';
import { KeyFeaturesView } from '../descriptions/key-features-view';
import { DetailVariantsView } from '../variants/detail-variants-view';
import type { DetailPageViewModel } from '../view-model';

/**
 * The double negation matters for an empty string: on its own it would be the result of the
 * condition and end up as bare text outside a Text, which React Native doesn't allow.
 */
function HeadlineView({ brand, headline, subHeadline }: DetailPageViewModel['headline']) {
  const t = useT();
  return (
    <>
      {!!brand && <Text>{brand}</Text>}
      {!!headline && <Heading accessibilityLabel={t('details.a11y.label', { title: headline })}>{headline}</Heading>}
      {!!subHeadline && <Text>{subHeadline}</Text>}
    </>
  );
}

interface ProductBlockProps extends DetailPageViewModel {
  scrollToReviewSection: () => void;
}

/** What the product is: everything above the buy box. */
export function ProductBlock({ scrollToReviewSection, ...page }: ProductBlockProps) {
  return (
    <View style={styles.block}>
      <View style={styles.name}>
        {page.brandEmbedding}
        <HeadlineView {...page.headline} />
      </View>
      {page.rating}
      {getScrollableDetailEmbedding('rating').map(withErrorBoundary(page.apiProduct, scrollToReviewSection))}
      {page.energyEfficiency && <EnergyLabelView {...page.energyEfficiency} size="large" />}
      {page.keyFeatures && <KeyFeaturesView features={page.keyFeatures} />}
      {page.variants && <DetailVariantsView {...page.variants} />}
    </View>
  );
}

const { screenHorizontal, spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  block: {
    gap: spacingNext.s.value,
    paddingHorizontal: screenHorizontal.value,
    paddingTop: spacingNext.l.value,
    paddingBottom: spacingNext.m.value,
  },
  name: { gap: spacingNext.xxs.value },
});
