/*
 * Asks a customer to confirm an expired binding again, using the card number from the cached
 * binding. The cached binding decides between loading, error and page, while the account URL loads
 * separately and isn't waited for. A press joins the two into one address and opens the account
 * page with it.
 */
import { ErrorCause } from '@qv/core';
import { Loading, Text } from '@qv/design-system';
import { openAccountPage } from '../binding/open-account-page';
import { useTenantContext } from '../binding/tenant-context';
import { useLoadedAccountUrl } from '../binding/use-account-url';
import { buildAccountRedirectUrl } from '../card-form/card-number';
import { PaybackErrorView } from '../errors/payback-error-view';
import { ActionPage } from '../screen/action-page';
import { GORSE_BINDING_APP_ERROR_GROUP } from '../service/errors';
import { t } from '../texts/translations';
import { trackAccountBindingExpired } from '../tracking/track';
import { useCachedAccountBinding } from './use-cached-account-binding';

export function ReactivationView() {
  const accountUrl = useLoadedAccountUrl();
  const { cachedAccountBindingDto, error, loading, reload } = useCachedAccountBinding();
  const { reloadAccountBinding } = useTenantContext();
  const card = cachedAccountBindingDto?.paybackCard;

  if (loading) return <Loading />;
  // Without a card there is nothing to confirm.
  if (error || !card) {
    // A load that succeeds without a card has no error of its own, so it's shown as a client
    // error, with the same way to reload.
    const cause = error ?? ErrorCause.clientError;
    return <PaybackErrorView errorCode={GORSE_BINDING_APP_ERROR_GROUP} errorCause={cause} reload={reload} />;
  }

  const openReactivationWebView = () => {
    // The button can be pressed before the URL is there; such a press does nothing and isn't
    // tracked.
    if (!accountUrl) return;
    trackAccountBindingExpired();
    // `card` is a constant checked above, so it's known to be set in here. `reloadAccountBinding`
    // goes along as the callback through which the binding can be fetched anew.
    openAccountPage(buildAccountRedirectUrl(accountUrl, card), reloadAccountBinding);
  };

  return (
    <ActionPage
      heading={t('app.reactivation.heading')}
      buttonText={t('app.reactivation.buttonText')}
      onPress={openReactivationWebView}
    >
      <Text textAlign="center">{t('app.reactivation.hintText')}</Text>
    </ActionPage>
  );
}
