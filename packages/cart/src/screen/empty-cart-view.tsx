import { SafePart, TrackingApi } from '@qv/core';
import { EmptyView, ErrorCodeTypes, theme } from '@qv/design-system';
import { getEmptyCartRecosSlider } from '@qv/integration';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../texts/translations';

/** It scrolls with the list that it stands in, which keeps the pull to refresh. */
export function EmptyCartView() {
  useEffect(() => TrackingApi.trackUserAction({ type: 'EMPTY_CART_VIEWED' }), []);
  const Slider = getEmptyCartRecosSlider();
  return (
    <View style={styles.page}>
      <View style={styles.message}>
        <EmptyView errorCode={ErrorCodeTypes.EMPTY_SHOPPING_CART} headline={t('cart.noArticles')} />
      </View>
      <SafePart>{Slider && <Slider />}</SafePart>
    </View>
  );
}

const { spacingNext, boxPadding } = theme.dimension.spacing;
const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: spacingNext.xl.value, paddingBottom: boxPadding.value },
  // The picture and a headline of two lines.
  message: { flex: 1, minHeight: 330 },
});
