import { Heading, theme } from '@qv/design-system';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { LayoutContextAwareView } from './layout-context';

/** What stands above a row or a grid, if the editors wrote anything. */
export function ModuleHeading({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) {
  return text ? (
    <LayoutContextAwareView>
      <Heading style={[styles.heading, style]}>{text}</Heading>
    </LayoutContextAwareView>
  ) : null;
}

const styles = StyleSheet.create({ heading: { marginBottom: theme.dimension.spacing.bottomH1.value } });
