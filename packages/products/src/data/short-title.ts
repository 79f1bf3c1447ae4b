/*
 * Joins a product's name, net quantity and, in Germany, kind of deposit into one title. The short
 * form cuts the name first and then takes the same path, so quantity and deposit stay whole.
 */
import { getGlobalConfig } from '@qv/core';
import { hasDeposit } from '../prices/deposit';
import { formatQuantity } from '../texts/localized-number-format';

const longestName = 50;

function truncate(name: string) {
  if (name.length <= longestName) return name;
  const start = name.slice(0, longestName - 1);
  // The name ends at the last blank among its first 49 characters, so no word is halved; without a
  // blank there, all 49 stay.
  const lastBlank = start.lastIndexOf(' ');
  return `${lastBlank < 0 ? start : start.slice(0, lastBlank)}...`;
}

/** The name with what the pack holds, such as "Shampoo, 250 ml", and in Germany the kind of deposit. */
export function buildTitle(name = '', netQuantityContent?: number, contentUnit?: string, depositType?: string): string {
  const isDepositNamed = getGlobalConfig().localeCountry === 'DE' && hasDeposit({ depositType });
  return [
    name.trim(),
    ...(netQuantityContent && contentUnit ? [`${formatQuantity(netQuantityContent)}\u00a0${contentUnit}`] : []),
    ...(isDepositNamed ? [depositType] : []),
  ].join(', ');
}

export const buildShortTitle = (
  name = '',
  ...rest: [netQuantityContent?: number, contentUnit?: string, depositType?: string]
) => buildTitle(truncate(name), ...rest);
