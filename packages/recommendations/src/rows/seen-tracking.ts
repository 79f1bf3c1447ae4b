import type { ViewToken } from 'react-native';
import type { RecommendationItem } from '../recommendation/recommendation';
import { trackRecommendationSeen } from '../recommendation/tracking';

// A list takes both for good.
const seenTracking = {
  viewabilityConfig: { itemVisiblePercentThreshold: 50, minimumViewTime: 300 },
  onViewableItemsChanged({ changed }: { changed: ViewToken<RecommendationItem>[] }) {
    for (const { item, isViewable } of changed) if (isViewable) trackRecommendationSeen(item);
  },
};

/** For a vertical list of recommendations: reports a row whenever it comes into view. */
export const useRecoListItemSeenTracking = () => seenTracking;
