import { ErrorMessage, isOnline, rememberCustomer, TemporaryOverlayStyle } from '@qv/core';
import type { RecommendationItem, Wob } from '../recommendation/recommendation';
import { trackRecommendationIgnored, trackRecommendationSeen } from '../recommendation/tracking';
import { t, translationModuleKey } from '../texts/translations';
import { useShowDeleteButton } from './use-show-delete-button';

/** True when the service has accepted it. */
export type Ignore = (wob: Wob) => Promise<boolean>;

/** Outlives its row, which may be gone before the answer comes. */
async function deleteRow(item: RecommendationItem, ignore: Ignore) {
  const isStillTheirs = rememberCustomer();
  const isAccepted = await ignore(item.wob).catch(() => undefined);
  if (!isStillTheirs()) return;
  if (isAccepted) {
    ErrorMessage.displayTemporary('reco', t('recoApp.myProducts.delete.success'), TemporaryOverlayStyle.Success);
    trackRecommendationIgnored(item);
  } else if (isAccepted === false) {
    ErrorMessage.displayTemporary('reco', t('recoApp.myProducts.delete.error'), TemporaryOverlayStyle.Failure);
  } else if (!(await isOnline())) {
    ErrorMessage.displayOfflineMessage(translationModuleKey);
  }
}

/** The properties of `SwipeToDelete` for a recommendation that the customer can take off its list. */
export function useRemovableRow(product: RecommendationItem, ignore: Ignore) {
  const { isDeleteButtonOpen, openDeleteButton, closeDeleteButton } = useShowDeleteButton(product.wob);
  return {
    deleteButtonVisible: isDeleteButtonOpen,
    onSwipeOpen: openDeleteButton,
    onSwipeClose: closeDeleteButton,
    itemToDelete: product,
    onBeforeDelete: () => trackRecommendationSeen(product),
    onDelete: (item: RecommendationItem) => deleteRow(item, ignore),
  };
}
