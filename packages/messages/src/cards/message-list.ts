import type { ViewToken } from 'react-native';
import type { StartPageMessage } from '../service/messages';

export interface MessageListProps {
  messages: readonly StartPageMessage[];
  /** The key of a text of the start page; the slider does without. */
  headline?: string;
  /** Gets the ids of all messages that came into view together. */
  onSeen: (ids: readonly string[]) => void;
  onPress: (message: StartPageMessage) => void;
}

export const keyOfMessage = ({ id }: StartPageMessage) => id;

export const getNewlyViewableKeys = ({ changed }: { changed: ViewToken[] }) =>
  changed.filter(({ isViewable }) => isViewable).map(({ key }) => key);
