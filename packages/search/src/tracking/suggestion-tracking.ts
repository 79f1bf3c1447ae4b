import { Algolia, type AlgoliaEvent, AlgoliaEventTypes, RNTrackingAPI } from '@qv/integration';

const isAlgoliaEvent = (event: unknown): event is AlgoliaEvent =>
  Object.values(AlgoliaEventTypes).some(type => type === (event as Partial<AlgoliaEvent> | undefined)?.eventType);

/** Sends the events that come ready-made, such as that of a chosen suggestion. */
class AlgoliaTracking extends Algolia {
  override name = 'algolia search composing tracking';

  override trackEvents(events: readonly unknown[]) {
    return events.length > 0 && events.every(isAlgoliaEvent) ? this.track(events) : undefined;
  }
}

export const initAlgoliaTracking = () => RNTrackingAPI.addTrackingProvider(new AlgoliaTracking());
