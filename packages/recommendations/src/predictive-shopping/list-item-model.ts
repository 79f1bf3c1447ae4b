import { ErrorMessage, isOnline, TemporaryOverlayStyle } from '@qv/core';
import type { RecommendationItem, Wob } from '../recommendation/recommendation';
import { trackRecommendationIgnored, trackRecommendationSeen } from '../recommendation/tracking';
import { useShowDeleteButton } from '../rows/use-show-delete-button';
import { t, translationModuleKey } from '../texts/translations';

/** True when the service has accepted it. */
export type Ignore = (wob: Wob) => Promise<boolean>;

async function deleteRow(item: RecommendationItem, ignore: Ignore) {
  try {
    if (!(await ignore(item.wob)))
      return ErrorMessage.displayTemporary('reco', t('recoApp.myProducts.delete.error'), TemporaryOverlayStyle.Failure);
    ErrorMessage.displayTemporary('reco', t('recoApp.myProducts.delete.success'), TemporaryOverlayStyle.Success);
    trackRecommendationIgnored(item);
  } catch {
    if (!(await isOnline())) ErrorMessage.displayOfflineMessage(translationModuleKey);
  }
}

export function usePredictiveShoppingListItemModel({
  product,
  onIgnore,
}: {
  product: RecommendationItem;
  onIgnore: Ignore;
}) {
  const { isDeleteButtonOpen, openDeleteButton, closeDeleteButton } = useShowDeleteButton(product.wob);
  const onDelete = (item: RecommendationItem) => deleteRow(item, onIgnore);
  return {
    onDelete,
    swipeableProductProps: {
      deleteButtonVisible: isDeleteButtonOpen,
      onSwipeOpen: openDeleteButton,
      onSwipeClose: closeDeleteButton,
      itemToDelete: product,
      onBeforeDelete: () => trackRecommendationSeen(product),
      onDelete,
    },
  };
}
