/*
 * Offers the links that may follow the payment types: one to the gift card page of the shop, one
 * to Klarna. Both are a PaymentLink, which tracks the press and then opens the page outside the
 * app.
 */
import { KLARNA_TO_DO_URL, RaZavoDuridid } from '@qv/core';
import { KlarnaBrandIcon, Pressable, type PressableProps, Text } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { trackOrderAction } from '../order/track';
import { useLoadedShopUrl } from '../service/address';
import { t } from '../texts/translations';

interface PaymentLinkProps extends Pick<PressableProps, 'accessibilityLabel' | 'children' | 'testID'> {
  text: string;
  action: string;
  url?: string;
}

function PaymentLink({ text, action, url, children, ...pressable }: PaymentLinkProps) {
  function open() {
    // Tracked before the url is checked, so a press counts even while there is no page to open.
    trackOrderAction(action);
    if (url) RaZavoDuridid.openExternally(url);
  }
  // With hitSlop on both sides the touch area is at least 28 + 8 + 8 = 44 high.
  return (
    <Pressable {...pressable} accessibilityRole="link" hitSlop={8} onPress={open} style={styles.link}>
      <Text color="color2" textDecorationLine="underline" flexShrink={1}>
        {text}
      </Text>
      {children}
    </Pressable>
  );
}

/**
 * Until the shop's address is there, url stays undefined. Without that check the link would lead
 * to "undefined/gift-card".
 */
export function GiftCardLink() {
  const shopUrl = useLoadedShopUrl();
  const text = t('order.giftCardLink');
  return (
    <PaymentLink
      testID="order_details_giftcard_link"
      accessibilityLabel={text}
      text={text}
      action="orderhistory_giftcardlink"
      url={shopUrl && `${shopUrl}/gift-card`}
    />
  );
}

export const KlarnaLink = () => (
  <PaymentLink
    testID="order_klarnalink"
    accessibilityLabel={t('order.paymentType.KLA')}
    text={t('order.klarnaManagementLink')}
    action="orderhistory_klarnalink"
    url={KLARNA_TO_DO_URL}
  >
    <KlarnaBrandIcon width={50} height={25} fill="#000000" />
  </PaymentLink>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: 5, minHeight: 28 },
});
