/*
 * Offers customers without a loyalty account a way to sign up: a heading, and a link that opens
 * the registration target of the account address. The reload from the tenant context goes along
 * with the page, because the customer may come back from it with a binding.
 */
import { Heading, Link, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { openAccountPage } from '../binding/open-account-page';
import { useTenantContext } from '../binding/tenant-context';
import { useLoadedAccountUrl } from '../binding/use-account-url';
import { t } from '../texts/translations';
import { trackRegistration } from '../tracking/track';

export function NoPaybackAccount() {
  const { reloadAccountBinding } = useTenantContext();
  const accountUrl = useLoadedAccountUrl();

  function openRegistrationWebView() {
    // Until the host has told the address a press does nothing, and isn't tracked either.
    if (!accountUrl) return;
    trackRegistration();
    openAccountPage(`${accountUrl}?target=registration`, reloadAccountBinding);
  }

  return (
    <View style={styles.block}>
      <Heading kind="tertiary">{t('app.bindingPage.noPaybackCustomer.headingNoPaybackCustomer')}</Heading>
      <Link linkAction={openRegistrationWebView}>{t('app.bindingPage.noPaybackCustomer.buttonSignUpForPayback')}</Link>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'flex-start', gap: theme.dimension.spacing.spacingNext.xs.value },
});
