/*
 * Registers the product page under its navigation key and adds the brand links to it. The links
 * are embeddings, which the page looks up by placement.
 */
import { registerComponent } from '@qv/core';
import { registerDetailEmbedding } from '@qv/integration';
import { PRODUCT_DETAIL_PAGE_KEY } from '../navigation/product-detail-page';
import { BrandLogoLink, BrandNameLink } from './brand/brand-links';
import { ProductDetailLoader } from './product-detail-loader';

function initializeBrandSerach() {
  // Both embeddings carry the same key and differ in placement: the name goes to the brand, the
  // logo to the bottom.
  const key = 'brand-search';
  registerDetailEmbedding({
    key,
    placement: 'brand',
    order: 1,
    getEmbedding: product => <BrandNameLink {...product} />,
  });
  registerDetailEmbedding({
    key,
    placement: 'bottom',
    order: 0,
    getEmbedding: product => <BrandLogoLink {...product} />,
  });
}

export function startProductPage() {
  registerComponent(PRODUCT_DETAIL_PAGE_KEY, ({ product }) => <ProductDetailLoader product={product} />);
  initializeBrandSerach();
}
