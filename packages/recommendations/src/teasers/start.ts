/*
 * Registers both teasers as composing modules, each with an id, a fetcher for its data and a
 * function that draws it.
 */
import { registerComposingModule } from '@qv/integration';
import { myProductsComposingFetcher, predictiveShoppingDataInitiator } from './fetchers';
import { MyProductsTeaserView } from './my-products-teaser-view';
import { PredictiveShoppingTeaserView } from './predictive-shopping-teaser-view';

export const myProductsTeaserInitializer = () =>
  registerComposingModule({
    id: 'MyProductsTeaser',
    fetcher: () => myProductsComposingFetcher(),
    // The view is called as a plain function, so its hooks belong to the component that calls
    // renderComponent.
    renderComponent: module => MyProductsTeaserView(module),
  });

export const predictiveShoppingTeaserInitializer = () =>
  registerComposingModule({
    id: 'PredictiveShoppingTeaserWrapper',
    fetcher: query => predictiveShoppingDataInitiator(query),
    renderComponent: module => PredictiveShoppingTeaserView(module),
  });
