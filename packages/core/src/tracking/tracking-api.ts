/*
 * Hands shopping, search and test events to the host's TrackingApi module as they come, and does
 * nothing if the host lacks that module. User actions take another path, through EventTracker,
 * whose check and conversions then apply to them. The A/B test events are the only ones checked
 * here: an empty test id, or an empty group where one is passed, drops them without a log entry.
 */
import { hostModules } from '../host/modules';
import { EventTracker, type UserAction } from './event-tracker';

/** What customers buy, search and test, for the host's analytics. */
export const TrackingApi = {
  trackProductView: (product: unknown) => {
    hostModules.TrackingApi?.productView(product);
  },
  trackAddToCart: (event: unknown) => {
    hostModules.TrackingApi?.addToCart(event);
  },
  trackCartView: (event: unknown) => {
    hostModules.TrackingApi?.cartView(event);
  },
  trackFilterSelect: (filters: unknown) => {
    hostModules.TrackingApi?.trackFilterSelect(filters);
  },
  trackAddToList: (listName: string, productId: string) => {
    hostModules.TrackingApi?.trackAddToList(listName, productId);
  },
  trackSearch: (query: string, term: string) => {
    hostModules.TrackingApi?.trackSearch(query, term);
  },
  trackUserAction: (action: UserAction) => {
    // An action without a type is logged there and not sent.
    EventTracker.trackUserActionWith(action);
  },

  // A customer without a group takes part in no test.
  trackAbTestParticipation: (testId: string, group: string) => {
    if (testId && group) hostModules.TrackingApi?.trackAbTestParticipation(testId, group);
  },
  trackAbTestAssignment: (testId: string, group: string) => {
    if (testId && group) hostModules.TrackingApi?.trackAbTestAssignment(testId, group);
  },
  trackAbTestExclusion: (testId: string) => {
    if (testId) hostModules.TrackingApi?.trackAbTestExclusion(testId);
  },
  trackAbTestClick: (testId: string) => {
    if (testId) hostModules.TrackingApi?.trackAbTestClick(testId);
  },
};
