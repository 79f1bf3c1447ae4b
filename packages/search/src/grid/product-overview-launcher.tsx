import { Screen, type ScreenProps } from '@qv/core';
import { SearchBoundary } from '../search-boundary';
import { ProductGridInitializer } from './product-grid-initializer';

/** The products of a category, a brand or a link, under the title that the host was given. */
export const ProductOverviewLauncher = ({ searchType, queryParams }: ScreenProps<'ProductOverviewLauncher'>) => (
  <Screen>
    <SearchBoundary>
      <ProductGridInitializer searchType={searchType} queryParams={queryParams} />
    </SearchBoundary>
  </Screen>
);
