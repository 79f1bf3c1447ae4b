/*
 * Draws a floating button that opens the customer's QR code, for logged-in customers with the
 * customer card feature. The hook turns scroll events into a collapsed flag, and the button takes
 * that flag as a prop, so the two meet only in the component that uses both.
 */
import { FAB, type HostLaunchProperties, Navigator, useLogin } from '@qv/core';
import { type IconProps, QrCodeIcon } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../texts/translations';
import { trackUserAction } from '../tracking/track';
import type { ScrollEvent } from './list/use-scrolling';

const COLLAPSE_OFFSET = 200;

export function useFab() {
  const [isFabCollapsed, setIsFabCollapsed] = useState(false);
  function onScroll({ nativeEvent }: ScrollEvent) {
    const isFarDown = nativeEvent.contentOffset.y >= COLLAPSE_OFFSET;
    // Scroll events come in quick succession, so state is set only on crossing the offset: 199
    // leaves false, 200 sets true, and 350 after that changes nothing.
    if (isFarDown !== isFabCollapsed) setIsFabCollapsed(isFarDown);
  }
  return { isFabCollapsed, onScroll };
}

function openCustomerCard() {
  trackUserAction('customercode', 'floating-button');
  Navigator.navigateToQRCode();
}

/**
 * Size and style stand after the spread, so they win over what the button passes in.
 */
const CardIcon = (icon: IconProps) => <QrCodeIcon {...icon} width={24} height={24} style={styles.icon} />;

interface CustomerCardFabProps extends Pick<HostLaunchProperties, 'features'> {
  isCollapsed: boolean;
}

export function CustomerCardFab({ features, isCollapsed }: CustomerCardFabProps) {
  const [isLoggedIn] = useLogin();
  // Missing features count as no customer card.
  if (!isLoggedIn || !features?.hasCustomerCard) return null;
  return (
    <FAB
      label={t('couponcenter.fab.title')}
      icon={CardIcon}
      backgroundColor="color2"
      isCollapsed={isCollapsed}
      onPress={openCustomerCard}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: 16, bottom: 16 },
  icon: { margin: -2 },
});
