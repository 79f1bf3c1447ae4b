/*
 * Decides what the receipt screen shows: a login hint, a spinner, an error or the receipt. The
 * outer component supplies the tenant context, which the login gate and the loading below it read.
 */
import type { ScreenProps } from '@qv/core';
import { Loading } from '@qv/design-system';
import { ForOneCustomer, NotFoundError, useTenantContext } from '@qv/order-history';
import { WithLaunchParameters } from '../login/with-launch-parameters';
import { useEBonById } from '../receipt/use-ebon-by-id';
import { EBON_URL_KEY } from '../url-keys';
import { EBonDetails } from './ebon-details';
import { EBonErrorView, EBonLoginHint } from './hints';

function EBonDetailsContainer({ eBonId }: { eBonId: string }) {
  const { eBon, loading, error, reload } = useEBonById(eBonId);
  if (loading) return <Loading />;
  // A load that ends with neither an error nor a receipt means that there is none, so the error
  // with its id is made here.
  if (error || !eBon) return <EBonErrorView error={error ?? new NotFoundError(eBonId)} reload={reload} />;
  return <EBonDetails eBon={eBon} />;
}

/**
 * The container loads as soon as it is mounted, so a guest causes no request.
 */
const LoginGate = ({ eBonId }: { eBonId: string }) =>
  useTenantContext().isLoggedIn ? <EBonDetailsContainer eBonId={eBonId} /> : <EBonLoginHint />;

export const EBonScreen = ({ isLoggedIn, customerId, isVisible, ebonId = '' }: ScreenProps<'EbonDetails'>) => (
  <WithLaunchParameters urlKey={EBON_URL_KEY} isLoggedIn={isLoggedIn}>
    <ForOneCustomer customerId={customerId} isVisible={isVisible}>
      <LoginGate eBonId={ebonId} />
    </ForOneCustomer>
  </WithLaunchParameters>
);
