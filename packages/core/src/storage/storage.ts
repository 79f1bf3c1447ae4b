import { NativeStorage } from '../host/offered-modules';

/** Keeps values on the phone. A read fails when the host does, or when what it holds can't be read: callers must expect both. */
export const Storage = {
  store(key: string, value: unknown) {
    NativeStorage.store(key, JSON.stringify(value));
  },
  async read<T>(key: string): Promise<T | null | undefined> {
    const text = await NativeStorage.read(key);
    return text ? JSON.parse(text) : (text as null | undefined);
  },
  clear(key: string) {
    NativeStorage.clear(key);
  },

  storeJSONOnDisk: (key: string, value: unknown) => NativeStorage.storeValueOnDisk(key, JSON.stringify(value)),
  async readJSONFromDisk<T>(key: string): Promise<T> {
    return JSON.parse(await NativeStorage.readValueFromDisk(key));
  },
  storeValueOnDisk: (key: string, text: string) => NativeStorage.storeValueOnDisk(key, text),
  /** Fails when nothing is stored under the key. */
  readValueFromDisk: (key: string) => NativeStorage.readValueFromDisk(key),
  clearFromDisk: (key: string) => NativeStorage.clearFromDisk(key),

  readCsrfToken: () => NativeStorage.readCsrfToken(),
  storeCsrfToken(token: string) {
    NativeStorage.storeCsrfToken(token);
  },
};

export const getTypedNativeStorage = () => Storage;
