import { Screen } from '@qv/core';
import { PulseAnimation, Skeleton, TextSkeleton, theme } from '@qv/design-system';
import { ScrollView, StyleSheet, View } from 'react-native';
import { layout } from './layout';

const TINT = theme.palette.color4.hex;

/**
 * The button's place lies outside the ScrollView and so stays at the bottom however long the
 * content is. Its radius of 50 exceeds half the height of 44, which rounds the ends fully.
 */
export function Pending() {
  return (
    <Screen>
      <PulseAnimation style={styles.fill}>
        <View accessible accessibilityRole="spinbutton" style={styles.fill}>
          <ScrollView bounces={false}>
            <View style={layout.coupon}>
              <ScannedCouponSkeleton />
            </View>
            <View style={layout.texts}>
              <TextSkeleton height={26} backgroundColor={TINT} styles={[layout.heading, styles.onPage]} />
              <TextSkeleton numberOfLines={3} width="100%" backgroundColor={TINT} styles={styles.onPage} />
            </View>
          </ScrollView>
          <View style={layout.buttonArea}>
            <Skeleton width="100%" height={44} backgroundColor={TINT} styles={[styles.pill, styles.onPage]} />
          </View>
        </View>
      </PulseAnimation>
    </Screen>
  );
}

/**
 * Its height is fixed by the styles: 190 for the row, 67 for the strip and a border of 1 above and
 * below make 259.
 */
function ScannedCouponSkeleton() {
  return (
    <View style={styles.coupon}>
      <View style={styles.row}>
        <Skeleton width={100} height={120} backgroundColor={TINT} />
        <View style={styles.fill}>
          <TextSkeleton height={47} backgroundColor={TINT} />
          <TextSkeleton numberOfLines={3} fontSize="m" backgroundColor={TINT} />
        </View>
      </View>
      <View style={styles.strip} />
    </View>
  );
}

const { l, m } = theme.dimension.spacing.spacingNext;

/**
 * Set up after the components that use it, which works because they read it only when rendered,
 * once the module has loaded.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Half transparent, as on white, the tint would vanish into the page.
  onPage: { opacity: 1 },
  pill: { borderRadius: 50 },
  coupon: { borderWidth: 1, borderColor: TINT, borderRadius: 5, backgroundColor: theme.palette.background.hex },
  row: { height: 190, flexDirection: 'row', alignItems: 'center', gap: m.value, paddingLeft: l.value },
  strip: { height: 67, backgroundColor: TINT },
});
