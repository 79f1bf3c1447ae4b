/*
 * Loads one receipt, and again when the service or the id changes.
 */
import { useLoad } from '@qv/core';
import { isNotFoundError, useTenantContext } from '@qv/order-history';
import { fetchEBonById } from './ebon';

export function useEBonById(eBonId: string) {
  const { backendUrl } = useTenantContext();
  const { data: eBon, ...state } = useLoad(
    () =>
      fetchEBonById(backendUrl, eBonId).catch(failure => {
        // There is none: that is an answer.
        if (!isNotFoundError(failure)) throw failure;
        // Leaves both `eBon` and `error` empty, which the screen shows as not found.
        return undefined;
      }),
    [backendUrl, eBonId],
  );
  return { eBon, ...state };
}
