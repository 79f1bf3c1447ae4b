import { contentRoutes } from './content';
import { productRoutes } from './products';
import type { Routes } from './routes';

/** The sample back end: one file per service. */
export const sampleRoutes: Routes = {
  ...contentRoutes,
  ...productRoutes,
};
