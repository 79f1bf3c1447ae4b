import type { SelectedStore } from '@qv/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { findsSameProducts } from '../filters/selection';
import { withoutKeys } from '../filters/working-query';
import type { QueryData } from '../query/query-data';
import { useQueryKey } from '../query/query-key';
import { getProductSearchStore, useProductSearchStore } from '../results/search-stores';
import {
  type DeliveryOptionKey,
  DeliveryOptions,
  getOptionKeys,
  holdsOption,
  holdsParams,
  withoutDeliveryOptions,
} from './options';
import { useDeliveryOptionStorage } from './remembered-option';
import { askForStore, useStore } from './selected-store';
import {
  trackDeliveryOptionsApplyButtonClicked,
  trackDeliveryOptionsFilterClicked,
  trackDeliveryOptionsLayerClosed,
  trackDeliveryOptionsLayerOpened,
} from './tracking';

/** The filter is on while the grid's query holds the remembered option, so switch and results can't disagree. */
export function useDeliveryFilter(expressStoreId?: string) {
  const queryKey = useQueryKey();
  const { deliveryOption, changeDeliveryOption } = useDeliveryOptionStorage();
  // "trying": opened while the filter was off. What is picked then stays only if the customer applies it.
  const [layer, setLayer] = useState<'closed' | 'open' | 'trying'>('closed');
  const isInQuery = useProductSearchStore(
    ({ queryData }) => !!deliveryOption && holdsOption(queryData, deliveryOption),
  );
  const isFilterSelected = isInQuery && layer !== 'trying';

  const store = useStore(newStore => {
    // Also one that is only being tried: the layer's button counts the results of the store that its banner names.
    if (deliveryOption && isInQuery && DeliveryOptions[deliveryOption].needsStore)
      applyDeliveryOptions(Boolean(newStore), deliveryOption, newStore);
  });

  // Whatever store a link has named: only the one that delivers to this customer's address counts.
  const followExpressStore = useEffectEvent((storeId: string) => {
    if (isInQuery && !holdsParams(getQuery(), getParams('express-delivery')))
      applyDeliveryOptions(Boolean(storeId), 'express-delivery');
  });
  useEffect(() => {
    if (deliveryOption === 'express-delivery' && expressStoreId !== undefined) followExpressStore(expressStoreId);
  }, [deliveryOption, expressStoreId]);

  // The store finder answers late, so the query is read when it is changed.
  const getQuery = () => getProductSearchStore(queryKey).queryData;
  function search(updatedQueryData: QueryData, shouldSetLoadingState = false) {
    if (!findsSameProducts(updatedQueryData, getQuery()))
      getProductSearchStore(queryKey).applyQueryData({ updatedQueryData, shouldSetLoadingState });
  }

  const getParams = (option: DeliveryOptionKey, forStore?: SelectedStore) =>
    DeliveryOptions[option].getQueryParams((option === 'express-delivery' ? expressStoreId : forStore?.storeId) ?? '');

  function applyDeliveryOptions(isOn: boolean, option: DeliveryOptionKey, forStore?: SelectedStore) {
    search(isOn ? { ...getQuery(), ...getParams(option, forStore) } : withoutKeys(getQuery(), getOptionKeys(option)));
  }

  function toggleFilter(isEnabled: boolean) {
    if (!deliveryOption) return;
    if (isEnabled && !store && DeliveryOptions[deliveryOption].needsStore)
      return askForStore('delivery-options-filter-toggle', deliveryOption, picked =>
        applyDeliveryOptions(true, deliveryOption, picked),
      );
    applyDeliveryOptions(isEnabled, deliveryOption, store);
    trackDeliveryOptionsFilterClicked({ isEnabled, selectedStore: store, deliveryOption });
  }

  function openLayer() {
    setLayer(isFilterSelected ? 'open' : 'trying');
    trackDeliveryOptionsLayerOpened();
  }

  function updateDeliveryOption(option: DeliveryOptionKey, forStore = store) {
    search({ ...withoutDeliveryOptions(getQuery()), ...getParams(option, forStore) }, true);
    changeDeliveryOption(option);
  }

  function clickApplyButton(option: DeliveryOptionKey) {
    const params = getParams(option, store);
    if (!holdsParams(getQuery(), params)) search({ ...withoutDeliveryOptions(getQuery()), ...params });
    setLayer('closed');
    trackDeliveryOptionsApplyButtonClicked(option);
  }

  /** The layer also reports the closing that the apply button began, once it has faded out. */
  function closeLayer() {
    if (!isFilterSelected) search(withoutDeliveryOptions(getQuery()));
    setLayer('closed');
    trackDeliveryOptionsLayerClosed();
  }

  /** An answer without products or options takes the open layer away, and with it the way to undo what was tried. */
  function abandonLayer() {
    if (layer !== 'closed' && getProductSearchStore(queryKey).productSearchResponse?.data) closeLayer();
  }

  return {
    deliveryOption,
    store,
    isFilterSelected,
    toggleFilter,
    openLayer,
    layer: {
      open: layer !== 'closed',
      onChange: updateDeliveryOption,
      onApply: clickApplyButton,
      onClose: closeLayer,
      onGone: abandonLayer,
    },
  };
}
