import { contentRoutes } from './content';
import { interestRoutes } from './interests';
import { messageRoutes } from './messages';
import { productSearchRoutes } from './product-search';
import { productRoutes } from './products';
import type { Routes } from './routes';

/** The sample back end: one file per service. */
export const sampleRoutes: Routes = {
  ...contentRoutes,
  ...interestRoutes,
  ...messageRoutes,
  ...productRoutes,
  ...productSearchRoutes,
};
