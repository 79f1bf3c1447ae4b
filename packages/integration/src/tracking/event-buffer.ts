import { trackUserEvent } from '@qv/core';
import { runQuietly } from './run-quietly';

export interface EventBufferEntry<Item> {
  eventName: string;
  items: readonly Item[];
  callback?: (eventName: string, items: readonly Item[]) => unknown;
}

const QUIET_TIME = 50;

// biome-ignore lint/suspicious/noExplicitAny: entries of one name hold items of one kind
let queue: EventBufferEntry<any>[] = [];
let timer: ReturnType<typeof setTimeout> | undefined;

/** Gathers a burst of events, such as the products that a quick scroll brings into view, until it pauses. */
export function pushToEventBuffer<Item>(entry: EventBufferEntry<Item>) {
  queue.push(entry);
  clearTimeout(timer);
  timer = setTimeout(processEventBuffer, QUIET_TIME);
}

/** Hands over everything that was gathered, once for each event name. */
export function processEventBuffer() {
  const entries = queue;
  queue = [];
  for (const eventName of new Set(entries.map(entry => entry.eventName))) {
    const gathered = entries.filter(entry => entry.eventName === eventName);
    const callback = gathered.find(entry => entry.callback)?.callback;
    if (callback)
      runQuietly(() =>
        callback(
          eventName,
          gathered.flatMap(({ items }) => items),
        ),
      );
  }
}

export function clearEventBuffer() {
  queue = [];
}

function sendSeenEvent(eventName: string, items: readonly unknown[]) {
  trackUserEvent(eventName, { items });
}

/** Tells the host's analytics what the customer saw, such as the GTINs of products. */
export function trackSeen<Item>(eventName?: string, items?: readonly Item[]) {
  if (eventName && items) pushToEventBuffer({ eventName, items, callback: sendSeenEvent });
}
