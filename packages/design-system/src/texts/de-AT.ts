/*
 * Austrian German is deDE with a different headline for the empty view.
 */
import { type DesignSystemTexts, deDE } from './de-DE';

export const deAT: DesignSystemTexts = {
  ds: { ...deDE.ds, emptyView: { ...deDE.ds.emptyView, defaultHeadline: 'Es tut uns leid!' } },
};
