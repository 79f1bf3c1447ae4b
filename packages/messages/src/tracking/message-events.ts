import { AuthorizationMode, fetch, Storage } from '@qv/core';
import { getMessengerAddress } from '../service/address';
import { logger } from '../service/logging';
import type { MessageType } from '../service/messages';

/** How long an event of a message is not reported again, in milliseconds. */
const throttleWindows = { rendered: 5000, seen: 500, clicked: 500 };
type TrackingEventType = keyof typeof throttleWindows;

/** When each message was last reported, by its id. */
type MessageTrackingHistory = Record<string, number>;

async function readHistory(key: string): Promise<MessageTrackingHistory> {
  try {
    return (await Storage.read<MessageTrackingHistory>(key)) ?? {};
  } catch (error) {
    logger.warn(`Error while reading from Storage: ${error}`, 'vtk-storage');
    return {};
  }
}

function storeHistory(key: string, history: MessageTrackingHistory) {
  try {
    Storage.store(key, history);
  } catch (error) {
    logger.warn(`Error while writing to Storage: ${error}`, 'vtk-storage');
  }
}

/** Tells the service what became of its messages, which it takes into account for the next ones. Never fails. */
export async function trackMessageEvents(
  ids: readonly string[],
  eventType: TrackingEventType,
  messageType: MessageType,
) {
  const now = Date.now();
  const key = `cmsgStartpageMessagesTrackingHistory_${messageType}_${eventType}`;
  const recent = Object.entries(await readHistory(key)).filter(([, time]) => now - time <= throttleWindows[eventType]);
  const history = Object.fromEntries(recent);
  const due = ids.filter(id => history[id] === undefined);
  if (due.length === 0) return;

  storeHistory(key, { ...history, ...Object.fromEntries(due.map(id => [id, now])) });
  const eventDateTime = new Date(now).toISOString();
  try {
    await fetch(getMessengerAddress('events'), {
      method: 'POST',
      authorizationMode: AuthorizationMode.conditional,
      body: JSON.stringify(due.map(id => ({ id, eventType, eventDateTime }))),
    });
  } catch (error) {
    logger.warn(`Error sending CMSG Tracking Event: ${error}`, 'vtk-tracking');
  }
}

export const trackMessageEvent = (id: string, eventType: TrackingEventType, messageType: MessageType) =>
  trackMessageEvents([id], eventType, messageType);
