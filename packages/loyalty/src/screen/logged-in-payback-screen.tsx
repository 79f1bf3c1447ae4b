/*
 * Chooses what a logged-in customer sees from the state of the binding: a spinner, an error, the
 * confirmation of an expired binding, the dashboard, or the page for binding a card. One hook
 * supplies the state, and its `reload` goes both to the error view and, through the context, to
 * the views below.
 */
import { Loading } from '@qv/design-system';
import { type Owner, TenantContextProvider } from '../binding/tenant-context';
import { useAccountBinding } from '../binding/use-account-binding';
import { BindingView } from '../binding-page/binding-view';
import { Dashboard } from '../dashboard/dashboard';
import { PaybackErrorView } from '../errors/payback-error-view';
import { ReactivationView } from '../reactivation/reactivation-view';
import { GORSE_BINDING_APP_ERROR_GROUP } from '../service/errors';

export function LoggedInPaybackScreen({ tenantId, customerId }: Owner) {
  const { accountBindingDto, error, loading, expired, reload } = useAccountBinding({ tenantId, customerId });

  // A `reload` takes the view away, and with it all that it held of the former binding.
  if (loading) return <Loading />;
  // Comes before the binding is looked at, since a failed load would otherwise look like a
  // customer without a card.
  if (error) return <PaybackErrorView errorCode={GORSE_BINDING_APP_ERROR_GROUP} errorCause={error} reload={reload} />;
  // `expired` is asked before the binding, so an expired one never reaches the dashboard. The
  // `key` mounts a fresh dashboard when the card changes, dropping state kept for the former card.
  return (
    <TenantContextProvider tenantId={tenantId} customerId={customerId} reloadAccountBinding={reload}>
      {expired ? (
        <ReactivationView />
      ) : accountBindingDto ? (
        <Dashboard key={accountBindingDto.paybackCard} accountBindingDto={accountBindingDto} />
      ) : (
        <BindingView />
      )}
    </TenantContextProvider>
  );
}
