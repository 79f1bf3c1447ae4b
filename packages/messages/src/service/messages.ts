export type MessageType = 'PROGRAM' | 'TRANSACTIONAL' | 'ADVERTISEMENT';

export interface StartPageMessage {
  id: string;
  /** Only a "ProgramTeaser" can be shown. */
  type: string;
  /** The service has decided against showing a message that has any. */
  hiddenReasons?: readonly string[];
  data: {
    headline?: string;
    subHeadline?: string;
    imageUrl?: string;
    backgroundImageUrl?: string;
    linkTarget: string;
  };
}

export interface StartPageMessagesResponse {
  programMessages?: StartPageMessage[];
  transactionalMessages?: StartPageMessage[];
  advertisementMessages?: StartPageMessage[];
}

/** An entry of the start page's list, with what the service sent laid over it. */
export interface MessagingContainerData extends StartPageMessagesResponse {
  messageType?: MessageType;
  /** The key of a text of the start page. */
  headline?: string;
}

const listOfType = {
  PROGRAM: 'programMessages',
  TRANSACTIONAL: 'transactionalMessages',
  ADVERTISEMENT: 'advertisementMessages',
} as const;

export const getMessagesOfType = ({ messageType, ...lists }: MessagingContainerData) =>
  messageType && lists[listOfType[messageType]];

/** Sorts out what is shown and what the service has hidden; messages of a kind that this app doesn't know count as neither. */
export function filterMessagesUtil(messages: readonly StartPageMessage[] = []) {
  const known = messages.filter(({ type }) => type === 'ProgramTeaser');
  const isHidden = ({ hiddenReasons }: StartPageMessage) => Boolean(hiddenReasons?.length);
  return { shown: known.filter(message => !isHidden(message)), hidden: known.filter(isHidden) };
}
