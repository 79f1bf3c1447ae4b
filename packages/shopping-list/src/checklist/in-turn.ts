import { createWriteQueue, rememberCustomer, type WriteQueue } from '@qv/core';
import type { Id } from '../service/records';

const turns = new Map<string, WriteQueue>();

/** Every update carries the whole item, so two side by side would undo each other. A former customer's never starts. */
export function inTurn<Result>(itemId: Id, update: (stillTheirs: () => boolean) => Promise<Result>) {
  const stillTheirs = rememberCustomer();
  const turn = turns.get(String(itemId)) ?? createWriteQueue();
  turns.set(String(itemId), turn);
  return turn.run(() => (stillTheirs() ? update(stillTheirs) : undefined));
}
