/*
 * Sets one entry of a list as a row: a sign at the left and the text beside it. The sign is a
 * component that gets its size and colour from here, so a bullet, an icon or a number can stand in
 * the same place.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useFontScale } from '../text/room';
import { Text } from '../text/text';
import { type ColorName, type SizeName, theme } from '../theme/theme';
import { Bulletpoint, ICON_SIZE, type MarkerProps } from './markers';

export interface ListItemProps {
  children?: ReactNode;
  /**
   * `List` replaces it with a number when it is ordered.
   */
  icon?: ComponentType<MarkerProps>;
  iconSize?: keyof typeof ICON_SIZE;
  iconColor?: ColorName;
  textColor?: ColorName;
  lineHeight?: SizeName;
  /**
   * Comes after the row's own style and can replace its top margin; `List` adds one here for
   * entries after the first.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ListItem({
  children,
  icon: Icon = Bulletpoint,
  iconSize = 's',
  iconColor = 'color3',
  textColor = 'color3',
  lineHeight = 'xl',
  style,
  testID,
}: ListItemProps) {
  const fontScale = useFontScale();
  // Size 's' is 12, so a font scale of 2 gives 24: the sign grows along with the words.
  const size = ICON_SIZE[iconSize] * fontScale;
  // Unscaled, as `Text` gets it; the box of the sign multiplies it by the font scale itself.
  const line = theme.typography.lineHeight[lineHeight].value;
  return (
    <View testID={testID} style={[styles.row, style]}>
      {/* As high as the first line, so that the sign stands beside it however many lines follow; bullets take as much room as icons. */}
      <View style={[styles.icon, { minWidth: size, height: line * fontScale }]}>
        <Icon width={size} height={size} color={theme.palette[iconColor].hex} />
      </View>
      <View style={styles.text}>
        <Text color={textColor} lineHeight={line}>
          {children}
        </Text>
      </View>
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'center', marginTop: xs.value },
  icon: { alignItems: 'center', justifyContent: 'center' },
  text: { flexGrow: 1, flexShrink: 1, flexBasis: 0, marginLeft: xs.value },
});
