/*
 * Draws the line between rows, with no vertical margin.
 */
import { Separator } from '@qv/design-system';
import { StyleSheet } from 'react-native';

export const ItemSeparator = () => <Separator style={styles.line} />;

const styles = StyleSheet.create({ line: { marginVertical: 0 } });
