import type { ReactNode } from 'react';
import type { ColorVariant, Eyecatcher, InfoHint, TileVariants } from '../data/tile-product';
import type { EnergyEfficiency } from '../energy-label/energy-efficiency';
import type { TilePriceModel } from '../prices/price-models';

export interface TileVariantsViewModel {
  showMore: TileVariants['showMore'] & { onPress: () => void };
  tileColors?: (ColorVariant & { onPress: () => void })[];
}

/** What every kind of product tile is drawn from. */
export interface ProductTileViewModel {
  gtin: number;
  imageUrls?: string[];
  preheadline?: string;
  tileHeadline?: string;
  subheadline?: string;
  // What other features draw on the tile, by its place.
  rating: ReactNode[];
  bottom: ReactNode[];
  callToAction: ReactNode[];
  topRight: ReactNode[];
  coupon: ReactNode[];
  accessibilityLabel: string;
  accessibilityHint: string;
  price: TilePriceModel;
  tileVariantsViewModel?: TileVariantsViewModel;
  eyecatchersViewModel?: Eyecatcher[];
  infoHintViewModel?: InfoHint;
  onPress: () => void;
  energyEfficiency?: EnergyEfficiency;
}
