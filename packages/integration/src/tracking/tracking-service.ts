/** The service that issues keys and tokens for tracking. */
export const APP_TRACKING_INFRA_SERVICE = 'frontend-tracking-infra-service';
/** Where events about search results go. */
export const SEARCH_ANALYTICS = 'search-analytics';
