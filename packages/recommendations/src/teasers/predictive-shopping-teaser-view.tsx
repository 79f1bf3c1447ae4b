/*
 * Draws the teaser for predicted purchases from what the model hook returns. One list of wobs
 * feeds both the number in the badge and the row of pictures, and a press opens the
 * PredictiveShoppingScreen with the subheadline as its title.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { t } from '../texts/translations';
import {
  type PredictiveShoppingTeaserProps,
  usePrediciveShoppingTeaserModel,
} from './predictive-shopping-teaser-model';
import { Teaser } from './teaser';
import { TeaserProductGrid } from './teaser-product-grid';
import { TeaserSubheadline } from './teaser-subheadline';

/** Invites the customer to what is likely to run out soon. */
export function PredictiveShoppingTeaserView(module: PredictiveShoppingTeaserProps) {
  const { hideTeaser, subheadline, nextBasketData, numberOfDisplayedProducts } =
    usePrediciveShoppingTeaserModel(module);
  // Must stay below the hook, whose effects also have to run for a hidden teaser to report that it
  // is hidden.
  if (hideTeaser) return null;
  const wobs = nextBasketData.data.map(({ wob }) => Number(wob));
  return (
    <Teaser
      name="predictive-shopping"
      headline={t('recoApp.startpage.almostEmpty.headline')}
      onPress={() => Navigator.navigateTo('PredictiveShoppingScreen', new LauncherParams(subheadline, {}))}
    >
      <TeaserSubheadline
        subheadline={subheadline}
        numberOfProducts={wobs.length}
        hasNotification
        highlightNotification
      />
      <TeaserProductGrid wobs={wobs} numberOfDisplayedProducts={numberOfDisplayedProducts} />
    </Teaser>
  );
}
