/*
 * Loads several wobs together and slides through the tiles that came back. The items are taken
 * from the answer and not from the wobs asked for, so a product that isn't found leaves no gap.
 */
import type { TileEmbeddingProps } from '@qv/integration';
import { useWindowDimensions } from 'react-native';
import { useTilesByWobs } from '../../data/tile-loaders';
import { ProductTileByWob } from '../grid-tile/product-tile-by-wob';
import { TileSlider } from './tile-slider';

interface WobListSliderProps {
  wobs?: readonly number[];
  headline?: string;
  onPress?: (product: TileEmbeddingProps) => void;
}

/**
 * One array for all drawings, as a default of [] would be a new one each time.
 */
const none: readonly number[] = [];

/** Products that an editor picked, as far as the shop has them. */
export function WobListSlider({ wobs = none, headline, onPress }: WobListSliderProps) {
  const { width } = useWindowDimensions();
  const { tiles } = useTilesByWobs(wobs);
  return (
    <TileSlider
      items={tiles.map(({ product }) => product.wob)}
      getWob={wob => wob}
      renderTile={wob => <ProductTileByWob wob={wob} onPress={onPress} hasShadow />}
      slidesPerView={width <= 320 ? 2 : 2.2}
      headline={headline}
    />
  );
}
