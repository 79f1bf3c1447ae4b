/*
 * Renders the blocks below a review's text and tells tracking which kinds of block a review had
 * once its detail is opened. `ReviewModules` runs the hook first and then draws from the same
 * props. The ref in the hook outlives renders, so while the component stays mounted a review
 * counts once, however often its detail closes and opens again.
 */
import { useLatest } from '@qv/design-system';
import { Fragment, useEffect, useRef } from 'react';
import { HelpfulModule } from '../../feedback/helpful-module';
import { trackReviewDetailModuleSeen } from '../../tracking/review-tracking';
import type { ReviewModule, Wob } from '../review';
import { IconLabelModule } from './icon-label-module';
import { ResponsesModule } from './responses-module';
import { SecondaryRatingModule } from './secondary-rating-module';
import { SyndicationModule } from './syndication-module';

interface ReviewModulesProps {
  modules: readonly ReviewModule[];
  reviewId: string;
  wob: Wob;
  detailOpen: boolean;
}

/**
 * Names the kinds in the order of the block's keys, not in that of the screen. An empty list still
 * counts: `{ responses: [] }` gives 'responses', while a key set to undefined gives nothing.
 */
const nameKinds = (module: ReviewModule) =>
  Object.entries(module)
    .flatMap(([kind, content]) => (content === undefined ? [] : kind))
    .join(', ');

function useModulesSeen({ detailOpen, ...shown }: ReviewModulesProps) {
  const reported = useRef({ wob: shown.wob, reviewIds: new Set<string>() });
  // Only the opening counts: a review that is swiped in while the detail is still open hasn't been read.
  const latest = useLatest(shown);
  useEffect(() => {
    const { modules, reviewId, wob } = latest.current;
    // Ids are remembered for one article at a time, so the set has to be renewed before the check
    // below reads it.
    if (reported.current.wob !== wob) reported.current = { wob, reviewIds: new Set() };
    if (!detailOpen || reported.current.reviewIds.has(reviewId)) return;
    reported.current.reviewIds.add(reviewId);
    trackReviewDetailModuleSeen('detailReviewModules', wob, reviewId, { modules: modules.map(nameKinds) });
  }, [detailOpen, latest]);
}

export function ReviewModules(props: ReviewModulesProps) {
  useModulesSeen(props);
  const { modules, reviewId, wob } = props;
  // A block with several kinds shows them in the order written here, whatever the order of its
  // keys.
  return modules.map(
    ({ iconLabelModule, helpfulModule, secondaryRatingsModule, responses, syndicationModule }, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: modules have no ids, and never change places
      <Fragment key={position}>
        {iconLabelModule && <IconLabelModule {...iconLabelModule} />}
        {helpfulModule && <HelpfulModule {...helpfulModule} reviewId={reviewId} wob={wob} />}
        {secondaryRatingsModule && <SecondaryRatingModule secondaryRatings={secondaryRatingsModule} />}
        {responses && <ResponsesModule responsesModule={responses} />}
        {syndicationModule && <SyndicationModule {...syndicationModule} />}
      </Fragment>
    ),
  );
}
