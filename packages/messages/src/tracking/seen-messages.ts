import { useRef } from 'react';
import type { MessageType } from '../service/messages';
import { trackMessageEvents } from './message-events';

/** Tells the service which messages came into view; one whose report is still on its way isn't told again. */
export function useHandleMessageSeenEvent({ messageType }: { messageType: MessageType }) {
  const beingReported = useRef(new Set<string>());
  async function onViewableMessagesChanged(ids: readonly string[]) {
    const fresh = ids.filter(id => !beingReported.current.has(id));
    if (fresh.length === 0) return;
    for (const id of fresh) beingReported.current.add(id);
    await trackMessageEvents(fresh, 'seen', messageType);
    for (const id of fresh) beingReported.current.delete(id);
  }
  return { onViewableMessagesChanged };
}
