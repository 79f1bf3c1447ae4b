import { AuthorizationMode, fetch, getFailureCode, subscribeGlobalConfig, UrlProvider } from '@qv/core';
import { ALGOLIA_TEMPLATE_ID, type AlgoliaApiKey, deleteCachedAlgoliaApiKey, getApiKey } from './algolia-key';
import type { AlgoliaEventType } from './event-names';
import { getTrackingPartnerConfig } from './partner-config';
import { PartnerWithConsent } from './tracking-partner';
import { SEARCH_ANALYTICS } from './tracking-service';

export interface AlgoliaEvent {
  eventType: AlgoliaEventType;
  eventName: string;
  /** The GTIN, or the chosen suggestion. */
  objectIDs: readonly string[];
  queryID?: string;
  /** Of clicks only, from 1. */
  positions?: readonly number[];
  /** The country's own index when absent. */
  index?: string;
}

function dropUnauthorizedKey(key: AlgoliaApiKey, answer: unknown) {
  deleteCachedAlgoliaApiKey(key);
  console.warn('Algolia API Key was unauthorized.', answer);
}

/** The base of partners that report what customers do with search results; they build the events and call `track`. */
export class Algolia extends PartnerWithConsent {
  name = 'algolia';
  ucTemplateId = ALGOLIA_TEMPLATE_ID;
  enabled = getTrackingPartnerConfig()?.trackingPartners.algolia.enabled ?? false;

  constructor() {
    super();
    this.initAlgolia();
  }

  /** Has a key ready before the first search in a country. */
  initAlgolia() {
    subscribeGlobalConfig(() => {
      void getApiKey();
    });
  }

  getIndex() {
    return getTrackingPartnerConfig()?.trackingPartners.algolia.defaultIndex;
  }

  async track(events?: readonly AlgoliaEvent[]): Promise<void> {
    if (!events || !(await this.shouldTrack())) return;
    const key = await getApiKey();
    if (!key) return;
    try {
      const response = await fetch(`${UrlProvider.readUrl(SEARCH_ANALYTICS)}/1/events`, {
        method: 'POST',
        headers: {
          'x-algolia-api-key': key.key,
          'x-algolia-application-id': key.applicationID,
          'Content-Type': 'application/json',
        },
        body: JSON.stringify({
          events: events.map(event => ({ ...event, index: event.index || this.getIndex(), userToken: key.userToken })),
        }),
        authorizationMode: AuthorizationMode.none,
      });
      if (response.status === 401) dropUnauthorizedKey(key, response);
    } catch (error) {
      if (getFailureCode(error) === '401') dropUnauthorizedKey(key, error);
      else console.warn('Error sending tracking event to algolia', { error, events });
    }
  }
}
