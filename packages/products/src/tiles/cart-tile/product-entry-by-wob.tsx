/*
 * Looks up the tile for a wob and draws it as a cart line, passing the caller's places on.
 */
import { useTileByWob } from '../../data/tile-loaders';
import { type ProductEntryPlaces, ProductEntryView } from './product-entry-view';
import { getProductEntryViewModel } from './product-entry-view-model';

interface ProductEntryByWobProps extends ProductEntryPlaces {
  wob: number;
  showInfoHint?: boolean;
  disableNavigation?: boolean;
}

export function ProductEntryByWob({ wob, showInfoHint, disableNavigation, ...places }: ProductEntryByWobProps) {
  const { tile } = useTileByWob(wob);
  // Has to run before any return, since it contains a hook; a missing tile gives undefined.
  const viewModel = getProductEntryViewModel({ tile, showInfoHint, disableNavigation });
  return viewModel && <ProductEntryView {...viewModel} {...places} />;
}
