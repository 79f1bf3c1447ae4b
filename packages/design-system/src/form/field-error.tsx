/*
 * Draws an error icon beside a short text. The text is a polite live region, so Android's screen
 * reader announces a change without cutting off what it is saying.
 */
import { StyleSheet, View } from 'react-native';
import { ExclamationCircleIcon } from '../icons/glyphs';
import { Text } from '../text/text';
import { theme } from '../theme/theme';

/** What is wrong with a field, below it. */
export function FieldError({ children }: { children: string }) {
  return (
    <View style={styles.error}>
      <ExclamationCircleIcon width={16} height={16} color={theme.palette.error.hex} />
      <Text size="s" kind="error" flexShrink={1} accessibilityLiveRegion="polite">
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  error: { flexDirection: 'row', gap: 6, marginTop: 6 },
});
