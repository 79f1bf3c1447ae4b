import { trackUserEvent } from '@qv/core';
import type { filterMessages, MessageType, StartPageMessage } from '../service/messages';

const describe = ({ id, hiddenReasons }: StartPageMessage, index: number, messageType?: MessageType) => ({
  id,
  messageType,
  hiddenReasons,
  index,
});

/** What the app made of the messages that it received; kinds that it doesn't know go unmentioned. */
export function trackFilteredMessages(
  received: readonly StartPageMessage[] = [],
  { shown, hidden }: ReturnType<typeof filterMessages>,
  messageType?: MessageType,
) {
  if (received.length === 0) trackUserEvent('startpage_messages_noContent', { messageType });
  if (hidden.length > 0)
    trackUserEvent(
      'startpage_messages_hidden',
      hidden.map((message, index) => describe(message, index, messageType)),
    );
  if (shown.length > 0)
    trackUserEvent(
      'startpage_messages_rendered',
      shown.map((message, index) => describe(message, index, messageType)),
    );
}

/** What the customer did with one of the messages shown. */
export function trackShownMessage(
  action: 'seen' | 'click',
  shown: readonly StartPageMessage[],
  id: string,
  messageType: MessageType,
) {
  const index = shown.findIndex(message => message.id === id);
  const message = shown[index];
  if (message) trackUserEvent(`startpage_message_${action}`, [describe(message, index, messageType)]);
}
