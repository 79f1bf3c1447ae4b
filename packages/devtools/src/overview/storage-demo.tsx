/*
 * Tries the host's storage with a single key. Typing changes only the input; `store` and `clear`
 * write to the host and then read back, and the line and the clear button follow that answer. The
 * hook holds the state and `StorageDemo` only draws it.
 */
import { Storage } from '@qv/core';
import { InputField, Text } from '@qv/design-system';
import { useEffect, useState } from 'react';
import { ActionButton } from '../action-button';

const STORAGE_KEY = 'storageTestValue';

/** Shows only what the host gives back, never what was typed. */
export function useStorageTest() {
  const [storeInput, setStoreInput] = useState('');
  // `undefined` before the first read, `null` when a read finds nothing; the view treats both as
  // no value.
  const [storageTestValue, setStorageTestValue] = useState<string | null>();
  const read = () => void Storage.read<string>(STORAGE_KEY).then(setStorageTestValue);

  // Runs once per opening, so a value left by an earlier one is gone before anything is read.
  useEffect(() => Storage.clear(STORAGE_KEY), []);

  // The write is not awaited: the read goes out right behind it and relies on the host handling
  // the two in that order.
  function store() {
    Storage.store(STORAGE_KEY, storeInput);
    read();
  }
  // Emptying the input too disables the store button again.
  function clear() {
    Storage.clear(STORAGE_KEY);
    setStoreInput('');
    read();
  }
  return { storeInput, setStoreInput, storageTestValue, store, clear };
}

export const StorageDemo = ({
  storeInput,
  setStoreInput,
  storageTestValue,
  store,
  clear,
}: ReturnType<typeof useStorageTest>) => (
  <>
    {storageTestValue ? <Text>{`Value "${storageTestValue}" is stored for "testkey"`}</Text> : null}
    <InputField
      accessibilityLabel="Value to store"
      placeholder="Value to store"
      testID="storage-input"
      autoCapitalize="none"
      autoCorrect={false}
      value={storeInput}
      onChangeText={setStoreInput}
    />
    <ActionButton
      label={storeInput ? `Store value "${storeInput}" for "testkey"` : 'Store value'}
      testID="store-value"
      disabled={!storeInput}
      onPress={store}
    />
    {storageTestValue ? (
      <ActionButton
        label={`Clear storage value "${storageTestValue}" for "testkey"`}
        testID="clear-value"
        onPress={clear}
      />
    ) : null}
  </>
);
