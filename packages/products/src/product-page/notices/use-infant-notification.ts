import { Storage } from '@qv/core';
import { useEffect } from 'react';
import { Alert } from 'react-native';
import type { ProductNotification } from '../../data/detail-page-product';

/** One flag for all products. */
export const STORAGE_KEY = 'InfantNotificationApproved';

/** Shows the notice that comes with products for infants, until the customer has confirmed one. */
export function useInfantNotification(notification: ProductNotification | undefined) {
  const { title = '', text } = notification ?? {};
  useEffect(() => {
    if (!title && !text) return;
    let isShown = true;
    Storage.read(STORAGE_KEY).then(
      isApproved => {
        if (isShown && isApproved !== true)
          Alert.alert(title, text, [{ onPress: () => Storage.store(STORAGE_KEY, true) }]);
      },
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [title, text]);
}
