import type { ReactNode } from 'react';
import { EnergyLabelView } from '../../energy-label/energy-label-view';
import type { ProductTileViewModel } from '../tile-view-model';
import { InfoHintView } from './info-hint';

interface TileFactsProps extends Partial<Pick<ProductTileViewModel, 'energyEfficiency' | 'infoHintViewModel'>> {
  bottom?: ReactNode;
}

/** What closes the texts of a tile: energy label, hints, and what other features know of the product. */
export function TileFacts({ energyEfficiency, infoHintViewModel, bottom }: TileFactsProps) {
  return (
    <>
      {energyEfficiency && <EnergyLabelView {...energyEfficiency} />}
      {infoHintViewModel && <InfoHintView {...infoHintViewModel} />}
      {bottom}
    </>
  );
}
