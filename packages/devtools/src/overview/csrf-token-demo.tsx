import { Storage } from '@qv/core';
import { InputField, Text } from '@qv/design-system';
import { useEffect, useState } from 'react';
import { ActionButton } from '../action-button';
import { showLoginRequired } from './messages';

export function useCsrfToken(isLoggedIn: boolean) {
  const [csrfToken, setCsrfToken] = useState('');
  const [inputText, setInputText] = useState('');
  const read = () => void Storage.readCsrfToken().then(token => setCsrfToken(token ?? ''));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the host may change the token at a login or a logout
  useEffect(read, [isLoggedIn]);

  function store() {
    if (!isLoggedIn) return showLoginRequired('A login is required to store a CSRF token');
    Storage.storeCsrfToken(inputText);
    read();
  }
  // The token is a secret: no view gets more of it than that there is one.
  return { hasCsrfToken: csrfToken !== '', inputText, setInputText, store };
}

export const CsrfTokenDemo = ({ hasCsrfToken, inputText, setInputText, store }: ReturnType<typeof useCsrfToken>) => (
  <>
    <Text>Stored csrf token: {String(hasCsrfToken)}</Text>
    <InputField
      accessibilityLabel="New csrf token"
      placeholder="New csrf token"
      testID="csrf-token-input"
      autoCapitalize="none"
      autoCorrect={false}
      secureTextEntry
      value={inputText}
      onChangeText={setInputText}
    />
    <ActionButton label="Store csrf token" testID="store-csrf-token" onPress={store} />
  </>
);
