import { type ComposingModuleProps, registerComposingModule } from '@qv/integration';
import { Suspense } from 'react';
import { idsToArray } from '../data/product-functions';
import { WobListSlider } from '../tiles/sliders/wob-list-slider';

/** What the editors enter; nobody checks it before it gets here. */
type PickedProducts = ComposingModuleProps<{ headline?: unknown }, { wobList?: unknown }>;

function PickedProductsModule({ moduleData: { data, query } }: PickedProducts) {
  const wobs = typeof query?.wobList === 'string' ? idsToArray(query.wobList).map(Number) : [];
  if (wobs.length === 0) return null;
  const headline = typeof data?.headline === 'string' ? data.headline : undefined;
  return (
    <Suspense>
      <WobListSlider wobs={wobs} headline={headline} />
    </Suspense>
  );
}

/** A slider of products that an editor picked, for composed screens. */
export const registerPickedProducts = () =>
  registerComposingModule({ id: 'QVWobListProductSlider', renderComponent: PickedProductsModule });
