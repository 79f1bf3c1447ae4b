/*
 * A button at the foot of a filter screen, which shows a spinner instead of its text while it is
 * disabled.
 */
import { Button, theme } from '@qv/design-system';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { GROUP_INSET } from './filter-headline';

interface FooterProps {
  text: string;
  /** While the count that `text` names is on its way. */
  disabled?: boolean;
  onPress: () => void;
}

/**
 * The text stays the accessibility label behind the spinner, so a screen reader still has words
 * for the button. The test ID exists only while the button can be pressed, so a test that looks
 * for it waits for the count.
 */
export const ProductFilterScreenFooter = ({ text, disabled = false, onPress }: FooterProps) => (
  <View style={styles.footer}>
    <Button
      accessibilityLabel={text}
      disabled={disabled}
      onPress={onPress}
      testID={disabled ? undefined : 'apply-filter'}
    >
      {disabled ? <ActivityIndicator color={theme.palette.text.hex} /> : text}
    </Button>
  </View>
);

const styles = StyleSheet.create({
  footer: {
    marginTop: 'auto',
    padding: GROUP_INSET,
    borderTopWidth: 1,
    borderTopColor: theme.palette.border.hex,
  },
});
