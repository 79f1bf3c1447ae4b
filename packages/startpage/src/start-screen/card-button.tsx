/*
 * Draws the floating button that opens the customer's QR code, fixed to the lower right corner of
 * its container. The parent decides through isCollapsed whether it is collapsed.
 */
import { EventTracker, FAB, Navigator } from '@qv/core';
import { QrCodeIcon, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { t } from '../texts/translations';

/**
 * Defined outside CardButton so that the icon keeps its identity between renders.
 */
const CardIcon = ({ color }: { color: string }) => <QrCodeIcon width={24} height={24} color={color} />;

function showCard() {
  // Reported first, before the app leaves the screen.
  EventTracker.trackUserActionWith({ type: 'customercode', keyword: 'floating-button' });
  Navigator.navigateToQRCode();
}

/** The customer card, at hand wherever the customer has scrolled to. */
export function CardButton({ isCollapsed }: { isCollapsed: boolean }) {
  return (
    <FAB
      icon={CardIcon}
      label={t('startpage.fab.title')}
      isCollapsed={isCollapsed}
      onPress={showCard}
      style={styles.place}
    />
  );
}

const { screenHorizontal, screenVertical } = theme.dimension.spacing;
const styles = StyleSheet.create({
  place: { position: 'absolute', right: screenHorizontal.value, bottom: screenVertical.value },
});
