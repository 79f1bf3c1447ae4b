import { clearBeforeMarking, subscribeDeviceOwner, untilOwnerIsKnown } from '../session/device-owner';
import { rememberCustomer } from '../session/session';
import { Storage } from './storage';
import { createWriteQueue } from './write-queue';

/**
 * The copy in the hands of one customer. Once that customer has left, it reads nothing and writes nothing. After a start
 * it waits until it is known whose data the device holds.
 */
interface OpenedCopy<Value> {
  /** What the device holds, perhaps from an earlier version of the app. Never fails: what can't be read is nothing. */
  read: () => Promise<unknown>;
  /** Answers false when the customer has left, before or during the write. Fails when the device does. */
  write: (value: Value) => Promise<boolean>;
  /** Reads, changes and writes in one turn. Ends as `write` does. */
  update: (change: (stored: unknown) => Value) => Promise<boolean>;
}

export interface DeviceCopy<Value> {
  /** For whoever is the customer now. Call it before the request whose answer is to be kept, not after it. */
  open: () => OpenedCopy<Value>;
  /** Removes the copy, after the writes that are under way. Fails when the device does. */
  clear: () => Promise<void>;
  /** For a start function: clears at every logout, and at every login, which may come without one. */
  clearWhenCustomerChanges: () => void;
}

/**
 * A customer's data as JSON on the phone's disk; make one per key. Reads, writes and the clearing run in turn.
 * A change of country means nothing to it, because every start outside Germany is one.
 */
export function createDeviceCopy<Value>(key: string): DeviceCopy<Value> {
  const queue = createWriteQueue();
  // What a former customer has left, or the device has refused to clear, is hidden until it is gone or overwritten.
  let isLeftOver = false;

  function open(): OpenedCopy<Value> {
    const stillTheirs = rememberCustomer();
    async function read() {
      await untilOwnerIsKnown();
      if (isLeftOver || !stillTheirs()) return undefined;
      // The host tells of an empty key by failing.
      const stored = await Storage.readJSONFromDisk<unknown>(key).catch(() => undefined);
      return stillTheirs() ? (stored ?? undefined) : undefined;
    }
    async function write(value: Value) {
      await untilOwnerIsKnown();
      if (!stillTheirs()) return false;
      await Storage.storeJSONOnDisk(key, value);
      if (!stillTheirs()) return false;
      isLeftOver = false;
      return true;
    }
    return {
      read: () => queue.run(read),
      write: value => queue.run(() => write(value)),
      update: change => queue.run(async () => write(change(await read()))),
    };
  }

  async function remove() {
    isLeftOver = true;
    Storage.clear(key);
    await Storage.clearFromDisk(key).catch(async refusal => {
      // The next start of the app would not know that it is left over.
      await Storage.storeJSONOnDisk(key, null);
      isLeftOver = false;
      throw refusal;
    });
    isLeftOver = false;
  }

  function clearWhenCustomerChanges() {
    subscribeDeviceOwner(() => {
      isLeftOver = true;
      const clearing = queue.run(async () => {
        if (!isLeftOver) return;
        await remove().catch(refusal => {
          console.warn(`The copy "${key}" could not be cleared`, refusal);
          if (isLeftOver) throw refusal;
        });
      });
      clearBeforeMarking(clearing);
    });
  }

  return { open, clear: () => queue.run(remove), clearWhenCustomerChanges };
}
