/*
 * Draws a horizontal line, one unit high, in a colour of the theme.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';

export const ItemSeparator = () => <View style={styles.line} />;

const styles = StyleSheet.create({ line: { height: 1, backgroundColor: theme.palette.color4.hex } });
