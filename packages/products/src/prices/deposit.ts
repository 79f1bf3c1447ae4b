/*
 * Judges by the type alone whether a deposit is due.
 */
import type { ServiceProductPrice } from './price-models';

/**
 * Compared exactly, capitals included.
 */
const noDeposit = ['00', 'NULL', 'nill'];

export const hasDeposit = ({ depositType }: Pick<ServiceProductPrice, 'depositType'>) =>
  Boolean(depositType && !noDeposit.includes(depositType));
