import { EventTracker } from '@qv/core';
import type { FetchedRenderConfig } from '@qv/integration';
import type { GestureResponderEvent } from 'react-native';
import type { StartScreenProps } from './start-screen';

const REPORTED_AFTER = 1000;
/** A finger that moves further than this many points scrolls. */
const STILL_A_TAP = 5;

export class ModuleClickedTrackEvent {
  readonly eventBody: string;

  constructor({ provider }: FetchedRenderConfig, { isLoggedIn }: StartScreenProps, index: number) {
    this.eventBody = JSON.stringify({ isLoggedIn, id: provider.id, index });
  }

  track() {
    EventTracker.trackUserActionWith({ type: 'startpage_module_clicked', keyword: this.eventBody });
  }
}

/** Sees the touches on a module before the module does, takes none away, and reports those that were no swipes. */
export function createClickWatch() {
  let pending: { event: ModuleClickedTrackEvent; x: number; y: number } | undefined;
  const report = () => {
    pending?.event.track();
    pending = undefined;
  };
  return {
    start({ nativeEvent: { pageX: x, pageY: y } }: GestureResponderEvent, event: ModuleClickedTrackEvent) {
      pending = { event, x, y };
      setTimeout(report, REPORTED_AFTER);
      return false;
    },
    move({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
      if (pending && Math.max(Math.abs(pageX - pending.x), Math.abs(pageY - pending.y)) > STILL_A_TAP)
        pending = undefined;
      return false;
    },
  };
}
