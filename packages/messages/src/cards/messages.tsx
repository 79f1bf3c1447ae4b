/*
 * Chooses between the card and the slider and connects either to the reporting. An effect reports
 * what is rendered, the list's visibility reports lead to the seen events, and a press reports the
 * click before it follows the link. Seen and click also go to the user tracking, which gets the
 * whole list along with the id.
 */
import { useLatest } from '@qv/design-system';
import { followQvLink } from '@qv/integration';
import { useCallback, useEffect } from 'react';
import type { MessageType, StartPageMessage } from '../service/messages';
import { trackMessageEvent, trackMessageEvents } from '../tracking/message-events';
import { useHandleMessageSeenEvent } from '../tracking/seen-messages';
import { trackShownMessage } from '../tracking/user-actions';
import { MessageItem } from './message-item';
import { MessageSlider } from './message-slider';

interface MessagesProps {
  messages: readonly StartPageMessage[];
  messageType: MessageType;
  headline?: string;
}

/** One message as a card, several as a slider; reports what is drawn, seen and tapped. */
export function Messages({ messages, messageType, headline }: MessagesProps) {
  // Depends on the identity of the array: a caller that passes a new one on each render would
  // start the report each time.
  useEffect(() => {
    void trackMessageEvents(
      messages.map(({ id }) => id),
      'rendered',
      messageType,
    );
  }, [messages, messageType]);

  const { onViewableMessagesChanged } = useHandleMessageSeenEvent({ messageType });
  const handleSeen = (ids: readonly string[]) => {
    for (const id of ids) trackShownMessage('seen', messages, id, messageType);
    void onViewableMessagesChanged(ids);
  };

  // Lists keep the function that they were given first.
  const latest = useLatest(handleSeen);
  // Its identity hangs on latest alone, while each call reaches the newest handleSeen and with it
  // the current messages.
  const onSeen = useCallback((ids: readonly string[]) => latest.current(ids), [latest]);

  const handleMessageClicked = ({ id, data }: StartPageMessage) => {
    trackShownMessage('click', messages, id, messageType);
    void trackMessageEvent(id, 'clicked', messageType);
    // The reports are not awaited, so a slow service does not hold up the link.
    followQvLink(data.linkTarget);
  };

  // The slider does not use the headline, so it shows only above a single message.
  const View = messages.length > 1 ? MessageSlider : MessageItem;
  return <View messages={messages} headline={headline} onSeen={onSeen} onPress={handleMessageClicked} />;
}
