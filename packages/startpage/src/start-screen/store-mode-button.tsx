/*
 * Draws a button that opens the store mode through Navigator, with presses throttled to one per
 * 300 milliseconds; StartPage decides whether it is shown at all.
 */
import { Navigator } from '@qv/core';
import { Button, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';

const label = 'Marktmodus öffnen';

export const StoreModeButton = () => (
  <Button
    kind="secondary"
    accessibilityLabel="open page2"
    throttleDuration={300}
    onPress={Navigator.showStoreMode}
    style={styles.place}
  >
    {label}
  </Button>
);

const { xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({ place: { marginHorizontal: xs.value, marginTop: xs.value } });
