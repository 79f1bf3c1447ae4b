/*
 * Lets a developer choose a method, type a path and send the call with or without authentication.
 * The view's state is the method, the path and the log; a button runs `send`, which picks the
 * function for the method from `calls` and puts the string it resolves to into the log unparsed.
 */
import { AuthorizationMode, type AuthorizationModeValue, Network, SelectBox } from '@qv/core';
import { InputField, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { ActionButton } from '../action-button';
import { Column } from '../column';

/**
 * The path field starts with this, so a first call can be made without typing.
 */
const IMPRINT_PATH = '/caas/v1/coremedia/sites/mein-qv-app/qvtexts/MeinQvApp.legal.imprint';

/**
 * One signature for all methods lets `send` call whichever is chosen without a case for each.
 */
type Call = (path: string, authorizationMode: AuthorizationModeValue) => Promise<string>;

// Past the core's `fetch`, which would add to the request and unpack the answer.
const calls = {
  GET: (path, authorizationMode) => Network.get(path, { authorizationMode }),
  // The view has no field for a body, so POST and PUT send an empty one, while GET passes none.
  POST: (path, authorizationMode) => Network.post(path, { authorizationMode, body: '' }),
  PUT: (path, authorizationMode) => Network.put(path, { authorizationMode, body: '' }),
} satisfies Record<string, Call>;
/**
 * `satisfies` checks the entries but keeps their keys, so this is 'GET' | 'POST' | 'PUT'. A method
 * added to `calls` joins this type and the select box.
 */
type HttpMethod = keyof typeof calls;

const methods = Object.keys(calls).map(method => ({ label: method, value: method }));

/** Sends a call that was typed by hand, and shows the host's answer as it comes. */
export function NetworkCalls() {
  const [httpMethod, setHttpMethod] = useState<HttpMethod>('GET');
  const [urlPath, setUrlPath] = useState(IMPRINT_PATH);
  // The field is editable, but the next answer replaces whatever was typed into it.
  const [log, setLog] = useState('Network Output Log:');
  // A refusal has no envelope to show: left unhandled, it tells the developer its status.
  const send = (mode: AuthorizationModeValue) => void calls[httpMethod](urlPath, mode).then(setLog);

  return (
    <Column>
      <SelectBox
        accessibilityLabel="Method"
        items={methods}
        value={httpMethod}
        onSubmit={method => setHttpMethod(method as HttpMethod)}
      />
      <InputField
        accessibilityLabel="Path"
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="url"
        value={urlPath}
        onChangeText={setUrlPath}
      />
      <ActionButton
        label="Make an authenticated call"
        testID="authenticated-call"
        onPress={() => send(AuthorizationMode.enforce)}
      />
      <ActionButton
        label="Make an unauthenticated call"
        testID="unauthenticated-call"
        onPress={() => send(AuthorizationMode.none)}
      />
      <TextInput
        accessibilityLabel="Log"
        autoCorrect={false}
        multiline
        numberOfLines={10}
        style={styles.log}
        value={log}
        onChangeText={setLog}
      />
    </Column>
  );
}

const { palette, radius, typography, dimension } = theme;

const styles = StyleSheet.create({
  log: {
    height: 100,
    padding: dimension.spacing.spacingNext.xs.value,
    borderRadius: radius.m.value,
    backgroundColor: palette.backgroundAlternative.hex,
    color: palette.text.hex,
    fontFamily: typography.fontFamily.normal,
    fontSize: typography.fontSize.s.value,
    textAlignVertical: 'top',
  },
});
