import { contentService } from './content';
import { interestService } from './interests';
import { messageService } from './messages';
import { productSearchService } from './product-search';
import { productService } from './products';
import type { SampleService } from './services';

/** The sample back end. */
export const sampleServices: readonly SampleService[] = [
  // One file and one line for each service.
  contentService,
  interestService,
  messageService,
  productSearchService,
  productService,
];
