/*
 * Wraps the platform's switch in a larger touch area and takes its state from the caller. Both
 * ways of operating it, the switch itself and a press beside it, end in `onChange` with the wanted
 * value, and nothing moves for good until `isSelected` follows.
 */
import { Switch as NativeSwitch, Platform, Pressable, StyleSheet, View } from 'react-native';
import { useT } from '../texts/translations';
import { theme } from '../theme/theme';

export interface SwitchProps {
  isSelected?: boolean;
  onChange?: (isSelected: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

const { color2, color5, color10 } = theme.palette;
const COLORS = {
  ios: { trackOn: color2.hex, knobOn: color5.hex },
  android: { trackOn: '#7F93BB', knobOn: color2.hex },
};

export function Switch({ isSelected = false, onChange, disabled = false, accessibilityLabel, testID }: SwitchProps) {
  const t = useT();
  // Every platform other than iOS takes the Android colours.
  const { trackOn, knobOn } = COLORS[Platform.OS === 'ios' ? 'ios' : 'android'];
  // The target check lets through only presses on the area itself, so that one touch can't call
  // `onChange` twice. An empty label falls back to the translated title too, hence `||`.
  return (
    <View style={styles.box}>
      {/* The toolkit's switch is lower than a finger: touches right beside it count too. Those on it are its own. */}
      <Pressable
        accessible={false}
        disabled={disabled}
        focusable={false}
        tabIndex={-1}
        onPress={event => event.target === event.currentTarget && onChange?.(!isSelected)}
        style={styles.touchArea}
      >
        <NativeSwitch
          accessibilityLabel={accessibilityLabel || t('ds.switch.title')}
          disabled={disabled}
          ios_backgroundColor={color10.hex}
          onValueChange={onChange}
          testID={testID}
          thumbColor={isSelected ? knobOn : color5.hex}
          trackColor={{ false: color10.hex, true: trackOn }}
          value={isSelected}
        />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  touchArea: { alignSelf: 'flex-start', minWidth: 44, minHeight: 44, justifyContent: 'center' },
});
