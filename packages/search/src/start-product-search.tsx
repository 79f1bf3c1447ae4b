/*
 * Wires everything around product results into the app: texts, tests, categories, strategies, the
 * overview screen, links, composed modules, grids and tracking. It mostly registers functions
 * under ids or with the integration package, which call back into this package when a page, link
 * or brand needs them. once keeps a second call from registering them twice.
 */
import { once, registerComponent } from '@qv/core';
import {
  registerComposingModule,
  registerLinkProvider,
  registerNavigateToBrandSearch,
  registerProductSearchGrid,
  SearchType,
} from '@qv/integration';
import { startProductCategories } from './categories/product-categories';
import { navigateToOverview, navigateToProductSearchResult } from './grid/open-overview';
import { ProductGridInitializer } from './grid/product-grid-initializer';
import { ProductOverviewLauncher } from './grid/product-overview-launcher';
import { initAbTests } from './results/ab-tests';
import { registerStrategies } from './results/strategies';
import { SearchBoundary } from './search-boundary';
import { registerSearchProvider } from './search-screen/registries';
import { SearchSliderModule } from './slider/search-slider';
import { initializeProductSearchTexts } from './texts/results/translations';
import { initAlgoliaTracking } from './tracking/algolia-tracking';
import { initProductSearchTracking } from './tracking/sas-tracking';

/**
 * The group takes all that follows "searchresult/", and followLink gets the match together with
 * the link.
 */
const SEARCH_RESULT_LINK_PATTERN = 'qvLink://searchresult/(.*)';

const initProductDetailBrandImageAction = () =>
  registerNavigateToBrandSearch(brandName => navigateToOverview(brandName));

/** Result grids, filters and search links. */
export const initProductSearch = once(() => {
  initializeProductSearchTexts();
  initAbTests();
  startProductCategories();
  // Has to come before the first load of a grid's sorts, which finds its path through the
  // registered strategies.
  registerStrategies();
  registerComponent('ProductOverviewLauncher', screen => <ProductOverviewLauncher {...screen} />);
  initProductDetailBrandImageAction();
  registerLinkProvider({
    pattern: SEARCH_RESULT_LINK_PATTERN,
    followLink: (link, match) => navigateToProductSearchResult(link, match),
  });
  registerComposingModule({
    id: 'QVSearchProductSlider',
    renderComponent: module => <SearchSliderModule {...module} />,
  });
  // The grid of the search screen: the search type is fixed to full-text search here, and a
  // boundary surrounds it.
  registerSearchProvider({
    id: 'QVSearchProductGrid',
    renderComponent: ({ query, modules, reloadModules, onNoResults }) => (
      <SearchBoundary>
        <ProductGridInitializer searchType={SearchType.search} {...{ query, modules, reloadModules, onNoResults }} />
      </SearchBoundary>
    ),
  });
  // The same grid for other places, which bring all props themselves, including the search type.
  registerProductSearchGrid(grid => <ProductGridInitializer {...grid} />);
  initAlgoliaTracking();
  initProductSearchTracking();
});
