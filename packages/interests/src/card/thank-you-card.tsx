/*
 * Thanks the customer after a saved choice and offers the way to the coupons. The card keeps no
 * state: both the cross and the button call `onClose`, and the owner takes it off the screen.
 */
import { Navigator } from '@qv/core';
import { Button, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '../texts/translations';
import { ThankYouPicture } from './thank-you-picture';
import { TitledCard } from './titled-card';

export function ThankYouCard({ onClose }: { onClose: () => void }) {
  const goToCoupons = () => {
    // Closes before leaving, so the card no longer stands there when the customer comes back from
    // the coupons.
    onClose();
    Navigator.navigateToDeepLink('qv://couponslist');
  };
  const buttonText = t('startPage.thankYouCard.go_to_coupons');
  const close = {
    testID: 'interests-close-thank-you',
    accessibilityLabel: t('startPage.thankYouCard.close'),
    onPress: onClose,
  };
  return (
    <TitledCard
      testID="interests-thank-you-card"
      headline={t('startPage.thankYouCard.headline')}
      headlineKind="tertiary"
      close={close}
    >
      <View style={styles.row}>
        <ThankYouPicture />
        <Text style={styles.text}>{t('startPage.thankYouCard.cta')}</Text>
      </View>
      <Button testID="interests-go-to-coupons" accessibilityLabel={buttonText} onPress={goToCoupons}>
        {buttonText}
      </Button>
    </TitledCard>
  );
}

const { s } = theme.dimension.spacing.spacingNext;

/**
 * The text takes the width that the picture leaves and wraps within it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 70, marginBottom: s.value },
  text: { flex: 1, marginLeft: s.value },
});
