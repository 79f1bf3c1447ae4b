/*
 * Turns the variants of a search result into what a tile shows of them. A product with variants
 * gets the text for more; colours are added only if they are its one kind of variant and one is
 * selected.
 */
import { getTranslation } from '../texts/translations';
import type { SearchProduct, SearchVariantOption } from './search-product';
import type { ColorVariant, TileVariants } from './tile-product';

const white = '#FFFFFF';

/** A colour that can be drawn, whatever the service sent. */
export function sanitizeHexColor(value?: string): string {
  // "f00" becomes "#f00"; a missing value becomes "#" alone, fails the pattern and ends up white.
  const color = value?.startsWith('#') ? value : `#${value ?? ''}`;
  return /^#([\da-f]{3}|[\da-f]{6})$/i.test(color) ? color : white;
}

function toColorVariant(
  { product, variantOptionQualifiers, selected = false }: SearchVariantOption,
  relativeProductUrl?: string,
): ColorVariant[] {
  const color = variantOptionQualifiers?.[0];
  // An empty list makes flatMap drop the option.
  if (!color || !product) return [];
  return [
    {
      wob: product.wob,
      gtin: product.gtin,
      hex: sanitizeHexColor(color.value),
      tooltip: color.name ?? product.name,
      href: product.productLink?.href ?? relativeProductUrl,
      isSelected: selected,
    },
  ];
}

export function getTileVariants({ variantTypes, relativeProductUrl }: SearchProduct): TileVariants | undefined {
  const [first, ...others] = variantTypes ?? [];
  if (!first) return undefined;
  const showMore = { text: first.moreVariantsText ?? '', tooltip: getTranslation('variants.moreVariants') };
  const options = first.variantOptions ?? [];
  if (others.length > 0 || first.displayStyle !== 'COLOR_TILE' || !options.some(({ selected }) => selected))
    return { showMore };
  const tileColors = options.flatMap(option => toColorVariant(option, relativeProductUrl));
  // The selected colour comes first. Sorting is stable, so the others keep their order, and it
  // works on flatMap's new array, not on the service's data.
  return { showMore, tileColors: tileColors.sort((a, b) => Number(b.isSelected) - Number(a.isSelected)) };
}
