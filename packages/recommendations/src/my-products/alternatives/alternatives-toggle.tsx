/*
 * Draws the arrow button that opens and closes a row's alternatives. It holds no state: a press
 * hands the opposite of open to setOpen, and the parent's new value turns the arrow.
 */
import { Pressable } from '@qv/design-system';
import { memo } from 'react';
import { Image, StyleSheet } from 'react-native';
import buttonDown from '../../assets/Button-down.png';
import buttonUp from '../../assets/Button-up.png';
import { createComparator } from '../../recommendation/create-comparator';
import { t } from '../../texts/translations';

interface AlternativesToggleProps {
  open: boolean;
  setOpen: (open: boolean) => void;
}

function Toggle({ open, setOpen }: AlternativesToggleProps) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('recoApp.myProducts.alternatives.title')}
      aria-expanded={open}
      throttleDuration={350}
      onPress={() => setOpen(!open)}
      disableRipple
      style={styles.toggle}
    >
      <Image fadeDuration={0} source={open ? buttonUp : buttonDown} style={styles.picture} />
    </Pressable>
  );
}

/**
 * The press handler reads open from its last drawing, so open has to be compared here; setOpen is
 * not, and must stay valid.
 */
export const AlternativesToggle = memo(
  Toggle,
  createComparator(({ open }) => open),
);

/**
 * The area to press is larger than the 36 by 18 arrow.
 */
const styles = StyleSheet.create({
  toggle: { width: 100, height: 30, alignSelf: 'center', alignItems: 'center', justifyContent: 'flex-end' },
  picture: { width: 36, height: 18 },
});
