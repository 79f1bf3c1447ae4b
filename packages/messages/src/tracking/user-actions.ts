/*
 * Turns the start page's messages into analytics events. The sorted lists of a load go through
 * trackFilteredMessages, and a later view or press of one message goes through trackShownMessage.
 * Both build entries of the same shape, so one message can be followed from rendering to click by
 * its id and index.
 */
import { trackUserEvent } from '@qv/core';
import type { filterMessagesUtil, MessageType, StartPageMessage } from '../service/messages';

/** A message as analytics know it. */
interface MessageTrackingEntry extends Pick<StartPageMessage, 'id' | 'hiddenReasons'> {
  messageType?: MessageType;
  /**
   * Counted from 0 within the list it is reported from, shown or hidden, and not within what was
   * received.
   */
  index: number;
}

const getAppEventTrackingDataWithIndex = (
  index: number,
  { id, hiddenReasons }: StartPageMessage,
  messageType?: MessageType,
): MessageTrackingEntry[] => [{ id, messageType, hiddenReasons, index }];

const getAppEventTrackingData = (messages: readonly StartPageMessage[], messageType?: MessageType) =>
  messages.flatMap((message, index) => getAppEventTrackingDataWithIndex(index, message, messageType));

function appEventTrackMessages(type: string, entries: readonly MessageTrackingEntry[]) {
  // An empty list sends no event, so a load without hidden messages leaves no trace of that kind.
  if (entries.length > 0) trackUserEvent(type, entries);
}

const appEventTrackNoContent = (messageType?: MessageType) =>
  trackUserEvent('startpage_messages_noContent', { messageType });

/** What the app made of the messages that it received; kinds that it doesn't know go unmentioned. */
export function trackFilteredMessages(
  received: readonly StartPageMessage[] = [],
  { shown, hidden }: ReturnType<typeof filterMessagesUtil>,
  messageType?: MessageType,
) {
  // Looks at what was received and not at what is shown: if one message came and its type is
  // unknown, none of the three events is sent.
  if (received.length === 0) appEventTrackNoContent(messageType);
  appEventTrackMessages('startpage_messages_hidden', getAppEventTrackingData(hidden, messageType));
  appEventTrackMessages('startpage_messages_rendered', getAppEventTrackingData(shown, messageType));
}

/** What the customer did with one of the messages shown. */
export function trackShownMessage(
  action: 'seen' | 'click',
  shown: readonly StartPageMessage[],
  id: string,
  messageType: MessageType,
) {
  // For an id that isn't among the shown messages this is -1, the lookup gives undefined and
  // nothing is tracked.
  const index = shown.findIndex(message => message.id === id);
  const message = shown[index];
  if (message)
    appEventTrackMessages(`startpage_message_${action}`, getAppEventTrackingDataWithIndex(index, message, messageType));
}
