import { getGlobalConfig } from '@qv/core';
import type { InfoHint, ProductTile, ProductTitle } from '../../data/tile-product';
import type { EnergyEfficiency } from '../../energy-label/energy-efficiency';
import { navigateToProductDetailPage } from '../../navigation/product-detail-page';
import { useDeduplicatedNavigation } from '../../navigation/use-deduplicated-navigation';
import type { TilePriceModel } from '../../prices/price-models';
import { withNonBreakingSpace } from '../../texts/non-breaking-space';

export interface ProductEntryViewModel extends ProductTitle {
  imageUrl?: string;
  infoHint?: InfoHint;
  showElectricalDeviceHint: boolean;
  price: TilePriceModel;
  navigate: () => void;
  disableNavigation: boolean;
  energyEfficiency?: EnergyEfficiency;
}

interface ProductEntryOptions {
  tile: ProductTile | null | undefined;
  showInfoHint?: boolean;
  disableNavigation?: boolean;
}

/** Shops in Germany have to take old devices back, and to say so. */
const takesDevicesBack = () => getGlobalConfig().localeCountry === 'DE';

/** Prepares a line of the cart for drawing. It keeps state for the press, so call it in every drawing, before any early return. */
export function getProductEntryViewModel({
  tile,
  showInfoHint = true,
  disableNavigation = false,
}: ProductEntryOptions): ProductEntryViewModel | undefined {
  // biome-ignore lint/correctness/useHookAtTopLevel: a hook in all but its name
  const navigate = useDeduplicatedNavigation(() => {
    if (tile && !disableNavigation) navigateToProductDetailPage({ gtin: tile.product.gtin });
  });
  if (!tile) return undefined;
  const { title, images, infoHint, electricalDeviceHint, energyEfficiency } = tile.product;
  return {
    ...title,
    tileHeadline: withNonBreakingSpace(title.tileHeadline),
    imageUrl: images?.[0]?.tileSrc,
    infoHint: showInfoHint ? infoHint : undefined,
    showElectricalDeviceHint: Boolean(electricalDeviceHint) && takesDevicesBack(),
    price: tile.price,
    navigate,
    disableNavigation,
    energyEfficiency,
  };
}
