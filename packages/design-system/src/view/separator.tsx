import { type StyleProp, View, type ViewStyle } from 'react-native';
import { theme } from '../theme/theme';

export function Separator({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View
      style={[
        {
          height: 1,
          backgroundColor: theme.palette.border.hex,
          marginVertical: theme.dimension.spacing.spacingNext.s.value,
        },
        style,
      ]}
    />
  );
}

const flush = { marginVertical: 0 };

/** The line between the rows of a list, which bring their own room. */
export const ItemSeparator = () => <Separator style={flush} />;
