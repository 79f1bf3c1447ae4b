/*
 * Sliders for a product's page that get their articles from the same hook and hand list and
 * loading state to a slider view. The `businessType` in `recoContext` decides what the service is
 * asked for; the component only picks title and look. The A/B helper chooses between the two looks
 * for similar products and passes the context on unchanged.
 */
import { useAbTest } from '@qv/core';
import type { ComponentType } from 'react';
import type { RecoContext } from '../recommendation/recommendation';
import { useProductBasedRecos } from '../service/product-based-recos';
import { AlternativesRecoSliderView, RecoSliderView } from '../slider/reco-slider-view';
import { t } from '../texts/translations';

interface ProductSliderProps {
  recoContext: Required<RecoContext>;
}

/** What other customers buy together with the product. */
export function ProductBasedRecoSliderView({ recoContext }: ProductSliderProps) {
  const { data, isLoading } = useProductBasedRecos(recoContext);
  return (
    <RecoSliderView
      products={data}
      isLoading={isLoading}
      title={t('recoApp.productdetailpage.compositePurchase.title')}
    />
  );
}

export function ProductBasedAlterantivesRecoSliderDefaultView({ recoContext }: ProductSliderProps) {
  const { data, isLoading } = useProductBasedRecos(recoContext);
  return (
    <RecoSliderView products={data} isLoading={isLoading} title={t('recoApp.productdetailpage.alternatives.title')} />
  );
}

export function ProductBasedAlternativesRecoSliderView({ recoContext }: ProductSliderProps) {
  const { data, isLoading } = useProductBasedRecos(recoContext);
  return (
    <AlternativesRecoSliderView
      products={data}
      isLoading={isLoading}
      title={t('recoApp.productdetailpage.alternatives.title')}
    />
  );
}

/**
 * The value type includes `undefined`, so the compiler makes a caller handle a group that has no
 * entry here.
 */
const alternativesByGroup: Record<string, ComponentType<ProductSliderProps> | undefined> = {
  B: ProductBasedAlterantivesRecoSliderDefaultView,
  C: ProductBasedAlternativesRecoSliderView,
};

/** Similar products, for two groups of customers. */
export function ProductBasedAlternativesABHelperView({ recoContext }: ProductSliderProps) {
  // Group names may come in either case: 'b' becomes 'B' and finds its view, while 'a' becomes 'A'
  // and finds none. With no view mounted its hook does not run either, so such a customer causes
  // no request for alternatives.
  const Alternatives = alternativesByGroup[useAbTest('RECO-6236').group.toUpperCase()];
  return Alternatives ? <Alternatives recoContext={recoContext} /> : null;
}
