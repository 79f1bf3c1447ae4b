/*
 * Shows one interest as a picture with its name below, which can be pressed like a checkbox. It
 * keeps no state: a press only reports the key, and the mark changes once the parent renders it
 * with another selected.
 */
import { CheckCircleIcon, NarrowColumn, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { InterestKey } from '../service/interests';
import { t } from '../texts/translations';
import { InterestPicture } from './interest-picture';

interface IconCheckboxProps {
  name: InterestKey;
  selected: boolean;
  onPress: (key: InterestKey) => void;
  disabled?: boolean;
}

export function IconCheckbox({ name, selected, onPress, disabled }: IconCheckboxProps) {
  // Built from the key, so a new InterestKey also needs a text under interestsNames. The same text
  // is shown and read aloud.
  const label = t(`interestsNames.${name}`);
  return (
    <Pressable
      accessibilityRole="checkbox"
      accessibilityState={{ checked: selected }}
      accessibilityLabel={label}
      borderRadius={theme.radius.m.value}
      disabled={disabled}
      onPress={() => onPress(name)}
      style={styles.tile}
    >
      <View style={styles.picture}>
        <InterestPicture name={name} />
        {selected && <View style={styles.ring} />}
        {selected && (
          <View style={styles.check}>
            <CheckCircleIcon width={30} height={30} color={color} />
          </View>
        )}
      </View>
      <NarrowColumn>
        <Text weight="bold" color="color2" style={styles.label}>
          {label}
        </Text>
      </NarrowColumn>
    </Pressable>
  );
}

const color = theme.palette.color2.hex;
const { xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * The ring is laid over the whole picture, its large radius making a circle of the square. The
 * check's radius of 15 is half of its 30 wide icon, so the background behind it is round and
 * covers the ring there.
 */
const styles = StyleSheet.create({
  tile: { paddingBottom: xxs.value },
  // The name below may be wider than its picture.
  picture: { marginHorizontal: xs.value, aspectRatio: 1 },
  ring: { ...StyleSheet.absoluteFill, borderWidth: 4, borderColor: color, borderRadius: 1000 },
  check: { position: 'absolute', top: 0, right: 0, borderRadius: 15, backgroundColor: theme.palette.background.hex },
  label: { marginTop: xs.value, textAlign: 'center' },
});
