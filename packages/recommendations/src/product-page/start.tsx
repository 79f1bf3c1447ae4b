/*
 * Registers two embeddings for the bottom of a product's page, what is bought together first and
 * the alternatives second. Each turns the `wob` it is given into a context, which later serves
 * both as part of the service's path and as the record in the tracking.
 */
import { registerDetailEmbedding } from '@qv/integration';
import { RecoBusinessTypes, type RecoContext } from '../recommendation/recommendation';
import { ProductBasedAlternativesABHelperView, ProductBasedRecoSliderView } from './product-sliders';

/**
 * `Required` makes `wob` mandatory here, since the request for product-based recommendations
 * cannot be addressed without it.
 */
const onPageOf = (wob: number, businessType: string): Required<RecoContext> => ({
  businessType,
  pageType: 'productDetailPage',
  wob,
});

/** The two sliders at the foot of a product's page. */
export function pdsRecoSliderInitializer() {
  registerDetailEmbedding({
    key: 'pds-recommendations-1',
    order: 1,
    placement: 'bottom',
    getEmbedding: ({ wob }) => (
      <ProductBasedRecoSliderView recoContext={onPageOf(wob, RecoBusinessTypes.COMPOSITE_PURCHASE)} />
    ),
  });
  registerDetailEmbedding({
    key: 'pds-recommendations-2',
    order: 2,
    placement: 'bottom',
    getEmbedding: ({ wob }) => (
      <ProductBasedAlternativesABHelperView recoContext={onPageOf(wob, RecoBusinessTypes.CONTENT_BASED_ALTERNATIVES)} />
    ),
  });
}
