/*
 * Takes the data of a start page module, picks the messages of its type, filters them and draws
 * what is left. The same filter result is drawn and reported.
 */
import { ErrorBoundary } from '@qv/core';
import type { ComposingModuleProps } from '@qv/integration';
import { useEffect, useMemo } from 'react';
import { errorContext } from '../service/logging';
import { filterMessagesUtil, getMessagesOfType, type MessagingContainerData } from '../service/messages';
import { trackFilteredMessages } from '../tracking/user-actions';
import { Messages } from './messages';

/** All messages of one type; without any the module takes no room on the start page. */
export function MessagingContainerRenderer({
  moduleData: { data = {} },
}: ComposingModuleProps<MessagingContainerData>) {
  const { messageType, headline } = data;
  const received = getMessagesOfType(data);
  // Kept as long as received is the same array, so that neither the effect below nor the one in
  // Messages runs on each render.
  const filtered = useMemo(() => filterMessagesUtil(received), [received]);
  useEffect(() => trackFilteredMessages(received, filtered, messageType), [received, filtered, messageType]);

  // Stands after the hooks, which have to run on each render. A module that shows nothing
  // therefore still reports what it filtered.
  if (!messageType || filtered.shown.length === 0) return null;
  return (
    <ErrorBoundary errorContext={errorContext} retryOn={filtered}>
      <Messages messages={filtered.shown} messageType={messageType} headline={headline} />
    </ErrorBoundary>
  );
}
