import { ErrorMessage, isOnline, rememberCustomer, TemporaryOverlayStyle } from '@qv/core';
import { useState } from 'react';
import type { RecommendationItem } from '../../recommendation/recommendation';
import {
  trackRecommendationIgnored,
  trackRecommendationPressed,
  trackRecommendationSeen,
} from '../../recommendation/tracking';
import { useShowDeleteButton } from '../../rows/use-show-delete-button';
import { t, translationModuleKey } from '../../texts/translations';
import type { MyProducts } from '../use-my-products';

export interface MyProductsListItemProps extends Pick<MyProducts, 'removeProduct'> {
  item: RecommendationItem;
}

/** Outlives its row, which is gone before the answer comes. */
async function remove({ item, removeProduct }: MyProductsListItemProps) {
  const stillTheirs = rememberCustomer();
  const response = await removeProduct(item.wob).catch(() => undefined);
  if (!stillTheirs()) return;
  if (!response) {
    if (!(await isOnline())) ErrorMessage.displayOfflineMessage(translationModuleKey);
  } else if (response.status < 300) {
    ErrorMessage.displayTemporary('reco', t('recoApp.myProducts.delete.success'), TemporaryOverlayStyle.Success);
    trackRecommendationIgnored(item);
  } else {
    ErrorMessage.displayTemporary('reco', t('recoApp.myProducts.delete.error'), TemporaryOverlayStyle.Failure);
  }
}

export function useMyProductsListItemViewModel({ item, removeProduct }: MyProductsListItemProps) {
  const [selectedProduct, setSelectedProduct] = useState(item);
  const [isOpen, setIsOpen] = useState(false);
  const { isDeleteButtonOpen, openDeleteButton, closeDeleteButton } = useShowDeleteButton(item.wob);
  return {
    selectedProduct,
    setSelectedProduct,
    isOpen,
    setIsOpen,
    onPress: () => trackRecommendationPressed(selectedProduct),
    swipeProps: {
      // An alternative is not on the list, so it can't be taken off it.
      disabled: selectedProduct.wob !== item.wob,
      itemToDelete: item,
      deleteButtonVisible: isDeleteButtonOpen,
      onSwipeOpen: openDeleteButton,
      onSwipeClose: closeDeleteButton,
      onBeforeDelete: () => trackRecommendationSeen(item),
      onDelete(product: RecommendationItem) {
        closeDeleteButton();
        void remove({ item: product, removeProduct });
      },
    },
  };
}
