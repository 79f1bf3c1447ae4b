import { getPriceLegend } from '@qv/integration';

/** What the marks beside prices mean, below everything else. */
export function PriceLegendComponent() {
  const PriceLegend = getPriceLegend();
  return PriceLegend ? <PriceLegend /> : null;
}
