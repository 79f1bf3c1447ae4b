/*
 * Chooses between loading, failure, no product and the full page for a given target. The loaded
 * model is turned into a view model, which feeds both the tracking and the layout. The order of
 * the checks decides what wins when several states apply.
 */
import { getFailureCode, getStore, Screen, StoreProvider } from '@qv/core';
import { Loading } from '@qv/design-system';
import { useMemo } from 'react';
import type { DetailPageTarget } from '../navigation/product-detail-page';
import { DetailPageView } from './layout/detail-page-view';
import { ErrorView, NoProductFound } from './loading/failure-views';
import { useProductDetailPage } from './loading/use-product-detail-page';
import { useTrackDetailView } from './loading/use-track-detail-view';
import { getDetailPageViewModel } from './view-model';

function ProductPage({ target }: { target: DetailPageTarget }) {
  const { model, showLoading, error, mutate } = useProductDetailPage(target);
  // This view is also drawn when another screen covers it, which must not cost the whole page.
  const viewModel = useMemo(() => model && getDetailPageViewModel(model), [model]);
  // Called ahead of the early returns, as hooks must run on every drawing. While there is no view
  // model it gets undefined and reports nothing.
  useTrackDetailView(viewModel?.trackingProduct, target.barcode);

  if (showLoading) return <Loading />;
  // With a model at hand an error is passed over, so a failed reload keeps the page.
  if (error !== undefined && !model)
    return <ErrorView statusCode={getFailureCode(error)} reload={mutate} barcode={target.barcode} />;
  // Loading has ended without an error or a model: the shop has no such product, or no price for
  // it.
  if (!viewModel) return <NoProductFound />;
  return (
    <StoreProvider store={getStore()}>
      <DetailPageView {...viewModel} anchor={target.scrollAnchor} />
    </StoreProvider>
  );
}

export const ProductDetailLoader = ({ product }: { product?: DetailPageTarget }) => (
  <Screen>{product ? <ProductPage target={product} /> : <NoProductFound />}</Screen>
);
