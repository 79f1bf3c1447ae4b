/*
 * Loads an article's teaser and puts together its heading, photos, reviews and closing button. The
 * rating and its count come from the caller, photos and reviews from the service, so heading and
 * button show even when the service has neither. Loading, failure and success are told apart
 * first; the loaded part then reports the rating on its own.
 */
import { useSeen, useShared } from '@qv/core';
import { Button, Heading, theme } from '@qv/design-system';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchTeaser } from '../service/requests';
import { t } from '../texts/translations';
import { trackRatingShown, trackReviewTeaserInteraction, trackReviewTeaserSeen } from '../tracking/review-tracking';
import { teaserMargins } from './layout';
import { PhotoArea } from './photo-area';
import { ReviewArea } from './review-area';
import { ReviewTeaserHeading } from './review-teaser-heading';
import { ReviewTeaserSkeleton } from './review-teaser-skeleton';
import type { ReviewTeaserData } from './teaser-data';

interface ReviewTeaserProps {
  wob: number;
  ratingCount: number;
  ratingValue: number;
  /** Decides where a photo leads. */
  group: string;
}

/** A few of an article's photos and reviews, and the way to all of them. */
export function ReviewTeaser(props: ReviewTeaserProps) {
  const { wob } = props;
  // The article is the whole key: teasers of the same article share one answer, whatever their
  // group.
  const { data, isLoading } = useShared(['review teaser', wob], () => fetchTeaser(wob), {
    sameForEveryCustomer: true,
    // A partial answer is shown as it is and asked for again later, so photos can still follow.
    isPartial: teaser => teaser.isPartial,
  });
  if (isLoading) return <ReviewTeaserSkeleton />;
  // After a failed request the teaser disappears altogether, heading included, and reports
  // nothing.
  if (!data) return null;
  // What has been reported as seen counts for one article.
  return <LoadedTeaser key={wob} {...props} {...data} />;
}

function LoadedTeaser({
  wob,
  ratingCount,
  ratingValue,
  group,
  photoSlider,
  reviewSlider,
}: ReviewTeaserProps & ReviewTeaserData) {
  // Being an effect event, it reads the current props although the effect lists no dependencies.
  const reportRating = useEffectEvent(() => trackRatingShown(wob, ratingValue, ratingCount, photoSlider?.length));
  // Runs once per mount. The key on LoadedTeaser forces a new mount for another article, which
  // then gets its own report.
  useEffect(() => reportRating(), []);

  // Photos need only a list that is not empty; reviews also need a rating count above 0.
  return (
    <View style={styles.teaser}>
      <ReviewTeaserHeading {...{ wob, ratingCount, ratingValue }} />
      {!!photoSlider?.length && (
        <>
          <Heading kind="tertiary">{t('reviewTeaser.photoSlider.heading')}</Heading>
          <PhotoArea photos={photoSlider} wob={wob} group={group} />
        </>
      )}
      {ratingCount > 0 && reviewSlider.length > 0 && (
        <>
          <Heading kind="tertiary" style={styles.reviewsHeading}>
            {t('reviewTeaser.reviewSlider.heading')}
          </Heading>
          <ReviewArea reviews={reviewSlider} wob={wob} />
        </>
      )}
      <ShowAllButton wob={wob} count={ratingCount} />
    </View>
  );
}

function ShowAllButton({ wob, count }: { wob: number; count: number }) {
  // The text depends on the count: "Produkt bewerten" for 0, "1 Bewertung anzeigen" for 1, "Alle
  // 12 Bewertungen anzeigen" for 12.
  const label = t('reviewTeaser.showAllReviews', { count });
  // Seen once per mount, where the heading reports each return.
  return (
    <View {...useSeen(0, () => trackReviewTeaserSeen(wob, 'cta'))}>
      <Button
        kind="secondary"
        accessibilityLabel={label}
        throttleDuration={300}
        onPress={() => trackReviewTeaserInteraction(wob, 'cta')}
      >
        {label}
      </Button>
    </View>
  );
}

const { spacing } = theme.dimension;
const styles = StyleSheet.create({
  teaser: { ...teaserMargins, gap: spacing.s.value },
  reviewsHeading: { marginTop: spacing.s.value },
});
