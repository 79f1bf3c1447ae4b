/*
 * Shows the products of an order, those that could not be delivered apart from the rest.
 * ProductInfoView sorts the article numbers into all, available and missing ones, and gives each
 * list to the parts that need it. The banner is separate, so that the page can place it elsewhere
 * and let its link lead to the missing products. For this the page takes their position from
 * onLayout and does the scrolling itself.
 */
import { ErrorBoundary } from '@qv/core';
import { Banner, Link, Text, theme, VIEW_PADDING } from '@qv/design-system';
import { useMemo } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { Spacer } from '../details/layout';
import type { OrderDetails } from '../order/order';
import { AddAllProductsToCartButton } from '../purchases/add-all-button';
import { errorBoundariesContext } from '../purchases/error-context';
import { PurchaseHistoryTileList } from '../purchases/tile-list';
import { Trans } from '../texts/trans';
import { t } from '../texts/translations';
import {
  getAllProductsWobs,
  getAvailableProductsWobs,
  getNotAvailableProductsWobs,
  getNumberOfMissingProducts,
} from './wobs';

type Products = Pick<OrderDetails, 'productInfos'>;

/**
 * Knows nothing of the target: the caller decides what a click on the link does.
 */
export function NotAvailableProductsBanner({ productInfos, onBannerClick }: Products & { onBannerClick: () => void }) {
  const count = getNumberOfMissingProducts(productInfos);
  // Returns before the Spacer, so a complete order gets no empty gap either.
  if (count === 0) return null;
  // The count goes to Trans as an option, which also lets the text choose between singular and
  // plural. The empty bold Text is filled with the marked words of the translation.
  return (
    <>
      <Spacer />
      <Banner kind="warning" testID="missing-products-banner" styles={{ container: styles.banner }}>
        <Text>
          <Trans i18nKey="order.notAvailableProducts.numberOfMissingProducts" options={{ count }}>
            <Text weight="bold" />
          </Trans>
        </Text>
        <Link color="color3" linkAction={onBannerClick}>
          {t('order.notAvailableProducts.missingProductsLink')}
        </Link>
      </Banner>
    </>
  );
}

/**
 * onLayout sits on the outer View, so the reported position is that of the whole part including
 * its heading. The test id is also used to find the tiles within it.
 */
export const NotAvailableProductsInfoView = ({ wobs, onLayout }: { wobs: number[] } & Pick<ViewProps, 'onLayout'>) => (
  <View testID="order-not-available-products-info" onLayout={onLayout} style={styles.missing}>
    <Text weight="bold" accessibilityRole="header" testID="order-missing-products-header" style={styles.missingHeading}>
      {t('order.notAvailableProducts.header')}
    </Text>
    <PurchaseHistoryTileList wobs={wobs} hideTopBorder />
  </View>
);

/**
 * Optional, as the view also works on a page that doesn't scroll to the missing products.
 */
interface ProductInfoViewProps extends Products {
  onNotAvailableProductsLayout?: ViewProps['onLayout'];
}

/** Has no box of its own, so that the missing products tell their place within the page. */
export function ProductInfoView({ productInfos, onNotAvailableProductsLayout }: ProductInfoViewProps) {
  // Computed together and kept until productInfos is another object, so the lists keep their
  // identity when the page renders again. A change made inside the same array would go unnoticed.
  const { all, available, missing } = useMemo(
    () => ({
      all: getAllProductsWobs(productInfos),
      available: getAvailableProductsWobs(productInfos),
      missing: getNotAvailableProductsWobs(productInfos),
    }),
    [productInfos],
  );
  // If a part throws while rendering, everything inside the boundary disappears, the heading
  // included, and the rest of the page stays. Both buttons get all articles, as a missing one may
  // be purchasable again by now. The first list drops its bottom border only when the missing
  // products follow.
  return (
    <ErrorBoundary errorContext={{ ...errorBoundariesContext, service: 'orderhistory' }}>
      <Text weight="bold" accessibilityRole="header" style={styles.heading}>
        {t('order.products.header')}
      </Text>
      <Spacer />
      <AddAllProductsToCartButton wobs={all} />
      <PurchaseHistoryTileList wobs={available} hideBottomBorder={missing.length > 0} />
      {missing.length > 0 && <NotAvailableProductsInfoView wobs={missing} onLayout={onNotAvailableProductsLayout} />}
      <Spacer />
      <AddAllProductsToCartButton wobs={all} />
    </ErrorBoundary>
  );
}

const { spacing } = theme.dimension;
const styles = StyleSheet.create({
  banner: { marginHorizontal: VIEW_PADDING, padding: spacing.spacingNext.xxs.value },
  heading: { padding: VIEW_PADDING, backgroundColor: theme.palette.color9.hex },
  missing: { marginTop: spacing.s.value },
  missingHeading: {
    marginBottom: spacing.s.value,
    padding: spacing.s.value,
    backgroundColor: theme.palette.color12.hex,
  },
});
