import { Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../texts/translations';
import { isVerbundenesLand } from './countries';

/** Straddles its parent's top edge, however large the system draws texts. */
export function NewBadge() {
  const [height, setHeight] = useState(20);
  const backgroundColor = theme.palette[isVerbundenesLand() ? 'color2' : 'color8'].hex;
  return (
    <View
      aria-hidden
      testID="new_badge"
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      style={[styles.badge, { backgroundColor, top: -height / 2 }]}
    >
      <Text accessible={false} weight="bold" color="color5" textAlign="center">
        {t('coupon.newBadge')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: 15,
    zIndex: 10,
    paddingHorizontal: 6,
    // Keeps the accent of a capital on the badge.
    paddingVertical: 1,
    borderRadius: 4,
    pointerEvents: 'none',
  },
});
