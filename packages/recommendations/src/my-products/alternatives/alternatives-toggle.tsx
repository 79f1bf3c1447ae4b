import { Pressable, theme } from '@qv/design-system';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { createComparator } from '../../recommendation/create-comparator';
import { t } from '../../texts/translations';

interface AlternativesToggleProps {
  open: boolean;
  setOpen: (open: boolean) => void;
}

const { color2, color4 } = theme.palette;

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
      {/* A tab in the colour of the strip, which it pulls out from under the row. */}
      <Svg width={36} height={18} viewBox="0 0 36 18" fill="none" aria-hidden>
        <Path d="M0 18a18 18 0 0 1 36 0z" fill={color4.hex} />
        <Path
          d={open ? 'm13 13 5-5 5 5' : 'm13 8.5 5 5 5-5'}
          stroke={color2.hex}
          strokeWidth={1.75}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </Pressable>
  );
}

export const AlternativesToggle = memo(
  Toggle,
  createComparator(({ open }) => open),
);

const styles = StyleSheet.create({
  toggle: { width: 100, height: 30, alignSelf: 'center', alignItems: 'center', justifyContent: 'flex-end' },
});
