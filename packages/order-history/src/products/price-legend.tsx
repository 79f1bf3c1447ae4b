/*
 * Shows the price legend that the integration provides, or nothing without one, inside a SafePart.
 */
import { SafePart } from '@qv/core';
import { getPriceLegend } from '@qv/integration';

export function PriceLegend() {
  const Legend = getPriceLegend();
  return <SafePart>{Legend && <Legend />}</SafePart>;
}
