import { useLoad } from '@qv/core';
import { isNotFoundError, NotFoundError, useTenantContext } from '@qv/order-history';
import { fetchEBonById } from './ebon';

export function useEBonById(eBonId: string) {
  const { backendUrl } = useTenantContext();
  const { data: eBon, ...state } = useLoad(
    () =>
      fetchEBonById(backendUrl, eBonId).catch(failure => {
        throw isNotFoundError(failure) ? new NotFoundError(eBonId) : failure;
      }),
    [backendUrl, eBonId],
  );
  return { eBon, ...state };
}
