import { ink, type PackColour, type PackColours, packColours, paper } from './colours';
import { picture, textWidth, write } from './drawing';
import { type Sign, sign } from './signs';

/** A brand's name with its sign, as it stands beside the products. */
export function brandLogo(brand: string, colours: PackColour, ofBrand: Sign) {
  const tints: PackColours = packColours[colours];
  const { ink, sign: tint } = tints.ink === paper ? (tints.onBody ?? tints) : tints;
  const size = Math.min(34, 124 / textWidth(brand, 'bold'));
  const left = (180 - 40 - textWidth(brand, 'bold') * size) / 2;
  return picture(
    180,
    80,
    sign(ofBrand, Math.round(left), 24, 32, tint) +
      write(brand, { x: left + 40, y: 40 + size * 0.26, size, weight: 'bold', align: 'left', fill: ink }),
  );
}

/** A round seal for what a product promises, such as "vegan". */
export function seal(word: string, ofPromise: Sign) {
  const size = Math.min(21, 84 / textWidth(word, 'bold'));
  return picture(
    120,
    120,
    `<circle cx="60" cy="60" r="58" fill="${ink}"/><circle cx="60" cy="60" r="52.5" stroke="${paper}" stroke-width="1.5"/>` +
      sign(ofPromise, 43, 20, 34, '#9FD0D3') +
      write(word, { x: 60, y: 77, size, weight: 'bold', fill: paper }),
  );
}
