/*
 * Draws the badge as a small button, with the gradient shape stretched behind the word. It knows
 * nothing of coupons: the caller decides whether it is drawn and what a press does.
 */
import { Pressable, Text } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { t } from '../texts/translations';
import { BADGE_SIZE, CouponBadgeShape } from './coupon-badge-shape';

export function CouponStoererView({ onStoererClick }: { onStoererClick: () => void }) {
  return (
    <Pressable
      accessible
      accessibilityRole="button"
      accessibilityLabel={t('accessibility.usable-coupon')}
      testID="CouponStoererPressable"
      throttleDuration={300}
      onPress={onStoererClick}
      hitSlop={10}
      style={styles.badge}
    >
      <CouponBadgeShape preserveAspectRatio="none" style={StyleSheet.absoluteFill} />
      <Text allowFontScaling={false} weight="bold" color="headline" style={styles.word}>
        {t('coupon-badge.coupon')}
      </Text>
    </Pressable>
  );
}

/**
 * The shape is laid out absolutely and gives the button no size, so the size is set here. The word
 * ignores the system's font scaling, as the box doesn't grow with it.
 */
const styles = StyleSheet.create({
  badge: { ...BADGE_SIZE, alignSelf: 'flex-start', alignItems: 'center', justifyContent: 'center' },
  word: { fontSize: 10, textTransform: 'uppercase' },
});
