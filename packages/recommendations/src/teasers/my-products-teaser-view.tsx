/*
 * Draws the teaser for products bought before, from the data its fetcher loaded and a flag in the
 * shared composing store. The predictive teaser writes that flag, so it takes precedence without
 * the two knowing each other's props. A press on the card opens the ProductRecommendations screen.
 */
import { LauncherParams, Navigator } from '@qv/core';
import { type ComposingModuleProps, useComposingAPIStore } from '@qv/integration';
import { t } from '../texts/translations';
import type { MyProductsTeaserData } from './fetchers';
import { PREDICTIVE_SHOPPING_VISIBLE } from './predictive-shopping-teaser-model';
import { Teaser } from './teaser';
import { TeaserProductGrid } from './teaser-product-grid';
import { AMOUNT_MY_PRODUCTS } from './teaser-sizes';
import { TeaserSubheadline } from './teaser-subheadline';

/**
 * Three pictures and the arrow, whatever the width of the phone.
 */
const NUMBER_OF_PRODUCTS_TO_DISPLAY = 4;

const openMyProducts = () =>
  Navigator.navigateTo('ProductRecommendations', new LauncherParams(t('recoApp.category.headline')));

/** Invites the customer to what they have bought before, unless there are predictions to show. */
export function MyProductsTeaserView({ moduleData, customerContext }: ComposingModuleProps<MyProductsTeaserData>) {
  // A flag that hasn't been written yet counts as false, so this teaser may show until the
  // predictive one reports.
  const hasPredictions = useComposingAPIStore(({ keyAttrib }) => Boolean(keyAttrib[PREDICTIVE_SHOPPING_VISIBLE]));
  const { products = [] } = moduleData.data ?? {};
  if (!customerContext?.isLoggedIn || products.length < AMOUNT_MY_PRODUCTS || hasPredictions) return null;
  return (
    <Teaser name="my-products" headline={t('recoApp.startpage.myProducts.headline')} onPress={openMyProducts}>
      <TeaserSubheadline subheadline={t('recoApp.startpage.myProducts.subtitle')} />
      <TeaserProductGrid
        wobs={products.map(({ wob }) => Number(wob))}
        numberOfDisplayedProducts={NUMBER_OF_PRODUCTS_TO_DISPLAY}
      />
    </Teaser>
  );
}
