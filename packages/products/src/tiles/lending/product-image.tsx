/*
 * Draws the first tile picture of the product with this wob, and nothing while no address is
 * known.
 */
import type { ProductImageProps } from '@qv/integration';
import { Image } from 'react-native';
import { useTileByWob } from '../../data/tile-loaders';

export function ProductImage({ wob, ...image }: ProductImageProps) {
  const { tile } = useTileByWob(wob);
  const uri = tile?.product.images?.[0]?.tileSrc;
  return uri && <Image {...image} source={{ uri }} />;
}
