import { useLatest } from '@qv/design-system';
import { followQvLink } from '@qv/integration';
import { useCallback, useEffect, useRef } from 'react';
import type { MessageType, StartPageMessage } from '../service/messages';
import { trackMessageEvent, trackMessageEvents } from '../tracking/message-events';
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
  useEffect(() => {
    void trackMessageEvents(
      messages.map(({ id }) => id),
      'rendered',
      messageType,
    );
  }, [messages, messageType]);

  const beingReported = useRef(new Set<string>());
  const handleSeen = async (ids: readonly string[]) => {
    for (const id of ids) trackShownMessage('seen', messages, id, messageType);
    const fresh = ids.filter(id => !beingReported.current.has(id));
    if (fresh.length === 0) return;
    for (const id of fresh) beingReported.current.add(id);
    await trackMessageEvents(fresh, 'seen', messageType);
    for (const id of fresh) beingReported.current.delete(id);
  };

  // Lists keep the function that they were given first.
  const latest = useLatest(handleSeen);
  const onSeen = useCallback(
    (ids: readonly string[]) => {
      void latest.current(ids);
    },
    [latest],
  );

  const handleMessageClicked = ({ id, data }: StartPageMessage) => {
    trackShownMessage('click', messages, id, messageType);
    void trackMessageEvent(id, 'clicked', messageType);
    followQvLink(data.linkTarget);
  };

  const View = messages.length > 1 ? MessageSlider : MessageItem;
  return <View messages={messages} headline={headline} onSeen={onSeen} onPress={handleMessageClicked} />;
}
