import { Text, type TextProps } from '@qv/design-system';

export interface LinkToMapProps extends Pick<TextProps, 'children' | 'size' | 'weight' | 'textAlign'> {
  handlePress: () => void;
}

/** Underlined words that open one of the host's maps; it may stand within a text. */
export function LinkToMap({ children, size = 's', weight = 'normal', textAlign, handlePress }: LinkToMapProps) {
  return (
    <Text
      accessibilityRole="link"
      onPress={() => handlePress()}
      size={size}
      textAlign={textAlign}
      textDecorationLine="underline"
      weight={weight}
    >
      {children}
    </Text>
  );
}
