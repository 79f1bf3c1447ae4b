import { Button, theme } from '@qv/design-system';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface FooterProps {
  text: string;
  /** While the count that `text` names is on its way. */
  disabled?: boolean;
  onPress: () => void;
}

export const ProductFilterScreenFooter = ({ text, disabled = false, onPress }: FooterProps) => (
  <View style={footerStyle}>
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

const { m, s } = theme.dimension.spacing.spacingNext;

export const { footer: footerStyle } = StyleSheet.create({
  footer: {
    marginTop: 'auto',
    paddingHorizontal: m.value,
    paddingVertical: s.value,
    borderTopWidth: 1,
    borderTopColor: theme.palette.border.hex,
  },
});
