import { ErrorBoundary, TrackingApi, useAbTest, useGlobalConfig, useVisible } from '@qv/core';
import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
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
  const { group } = useAbTest(TEASER_TEST);
  // Before the effects of the views below: the assignment must precede its participation.
  useLayoutEffect(() => TrackingApi.trackAbTestAssignment(TEASER_TEST, group), [group]);

  if (group !== 'a' && group !== 'b' && group !== 'c') return null;
  const article = { wob, ratingValue: ratingValue ?? 0, ratingCount: ratingCount ?? 0 };
  return (
    <Participation group={group}>
      {group === 'a' ? <WebViewTeaser {...article} /> : <ReviewTeaser {...article} group={group} />}
    </Participation>
  );
}

/** Each assignment has its own participation, once the teaser is on screen. A key would make the teaser report anew. */
function Participation({ group, children }: { group: string; children: ReactNode }) {
  const ref = useRef<View>(null);
  const [isVisible, onLayout] = useVisible(ref, false, 0);
  const reportedGroup = useRef<string>(undefined);
  useEffect(() => {
    if (reportedGroup.current === group) return;
    reportedGroup.current = isVisible ? group : undefined;
    if (isVisible) TrackingApi.trackAbTestParticipation(TEASER_TEST, group);
  }, [isVisible, group]);
  return <View {...{ ref, onLayout }}>{children}</View>;
}
