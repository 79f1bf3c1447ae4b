/*
 * Shows the average rating as stars and as a number, with the count of ratings and an invitation,
 * all in one pressable card. Coming into view and being pressed are each reported to analytics,
 * and a press opens the ratings page. The stars are computed as percentages first and then drawn
 * one by one.
 */
import { useSeen } from '@qv/core';
import { ArrowRightIcon, Heading, Pressable, Shadow, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { openRatingsPage } from '../review/ratings-page';
import { describeRating, getShortAverage, type ProductRating } from '../stars/product-rating';
import { trackReviewTeaserSeen, trackWebViewTeaserClicked } from '../tracking/review-tracking';
import { createStars, StarComponent } from './star-component';

/**
 * Zero is handled first, since there is nothing to read yet: 0 invites to rate, 1 offers the
 * single review, 2 or more offer them all.
 */
export function getRatingText(count: number) {
  if (count === 0) return 'Produkt bewerten';
  return count === 1 ? 'Bewertung lesen' : 'Alle Bewertungen lesen';
}

/** A card with the average rating that leads to the ratings web page. */
export function WebViewTeaser({ wob, ratingCount, ratingValue }: Required<ProductRating> & { wob: number }) {
  // What the hook returns has to be spread on the outer view below, as it watches that view.
  const seen = useSeen(0, () => trackReviewTeaserSeen(wob, 'webviewTeaser'));
  // The click event used here only reports, so the page is opened separately.
  const openRatings = () => {
    openRatingsPage(wob);
    trackWebViewTeaserClicked();
  };
  // Used both as visible text and in the accessibility label, which replaces the card's inner
  // texts for a screen reader and therefore repeats rating and count.
  const invitation = getRatingText(ratingCount);
  return (
    <View {...seen} style={styles.place}>
      <Shadow style={styles.shadow}>
        <Pressable
          accessibilityRole="link"
          accessibilityLabel={`${describeRating(ratingValue).accessibilityLabel} (${ratingCount}), ${invitation}`}
          borderRadius={radius}
          onPress={openRatings}
          style={styles.card}
        >
          <Heading>Bewertungen</Heading>
          <View style={styles.line}>
            <View style={styles.stars}>
              {createStars(5, ratingValue).map((fill, position) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a star is its position
                <StarComponent key={position} value={fill} />
              ))}
            </View>
            <Text>{`${getShortAverage(ratingValue)} (${ratingCount})`}</Text>
          </View>
          <View style={styles.line}>
            <ArrowRightIcon size={16} />
            <Text color="color2" textDecorationLine="underline">
              {invitation}
            </Text>
          </View>
        </Pressable>
      </Shadow>
    </View>
  );
}

/**
 * These constants may stand below the component, because it reads them only when it renders, after
 * the module has run. `radius` is shared so that the shadow follows the card's corners.
 */
const { screenHorizontal, boxPadding, spacingNext } = theme.dimension.spacing;
const radius = theme.radius.m.value;

const styles = StyleSheet.create({
  place: { paddingHorizontal: screenHorizontal.value },
  shadow: { borderRadius: radius },
  card: {
    gap: spacingNext.xxs.value,
    padding: boxPadding.value,
    borderWidth: 1,
    borderColor: theme.palette.color9.hex,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacingNext.xs.value },
  stars: { flexDirection: 'row' },
});
