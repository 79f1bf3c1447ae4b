import { CODE128 } from 'jsbarcode/bin/barcodes/CODE128';

const MAX_WIDTH = 300;
const HEIGHT = 80;

function encode(text: string) {
  try {
    return new CODE128(text, {}).encode().data;
  } catch {
    return undefined;
  }
}

/** A text as Code 128, with the dark bars as a path. Nothing for a text that has no such code. */
export function drawBarcode(text: string) {
  const modules = encode(text);
  if (!modules) return undefined;
  const moduleWidth = Math.floor(MAX_WIDTH / modules.length);
  // A bar is one piece: between modules that only touch, a screen's smoothing would leave light seams.
  const bars = [...modules.matchAll(/1+/g)].map(({ 0: bar, index }) => {
    const width = bar.length * moduleWidth;
    return `M${index * moduleWidth} 0h${width}v${HEIGHT}h-${width}z`;
  });
  return { width: modules.length * moduleWidth, height: HEIGHT, bars: bars.join('') };
}
