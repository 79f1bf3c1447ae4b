import { ErrorBoundary, TrackingApi, useAbTest, useGlobalConfig, useSeen } from '@qv/core';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import type { ProductRating } from '../stars/product-rating';
import { ReviewTeaser } from '../teaser/review-teaser';
import { WebViewTeaser } from '../web-teaser/web-view-teaser';
import { showsReviews } from './country';
import { errorContext } from './error-context';

/** "a" gets a card that leads to the web page; "b" and "c" get photos and reviews, "c" with the gallery behind them. */
const TEASER_TEST = 'GRUM-18346';

interface ReviewSectionProps extends ProductRating {
  wob: number;
}

/** At the product page's review anchor. It stays registered when the customer leaves Germany. */
export function ReviewSection(props: ReviewSectionProps) {
  if (!showsReviews(useGlobalConfig())) return null;
  return (
    <ErrorBoundary errorContext={errorContext}>
      <TeaserOfGroup key={props.wob} {...props} />
    </ErrorBoundary>
  );
}

function TeaserOfGroup({ wob, ratingValue, ratingCount }: ReviewSectionProps) {
  const { group, trackAbTestParticipation } = useAbTest(TEASER_TEST);
  useEffect(() => TrackingApi.trackAbTestAssignment(TEASER_TEST, group), [group]);

  if (group !== 'a' && group !== 'b' && group !== 'c') return null;
  const article = { wob, ratingValue: ratingValue ?? 0, ratingCount: ratingCount ?? 0 };
  return (
    // Each assignment has its own participation.
    <Watched key={group} onSeen={trackAbTestParticipation}>
      {group === 'a' ? <WebViewTeaser {...article} /> : <ReviewTeaser {...article} group={group} />}
    </Watched>
  );
}

const Watched = ({ onSeen, children }: { onSeen: () => void; children: ReactNode }) => (
  <View {...useSeen(0, onSeen)}>{children}</View>
);
