import { availabilityService } from './availability';
import { cartService } from './cart';
import { contentService } from './content';
import { couponService } from './coupons';
import { customerAccountService } from './customer-account';
import { developerServices } from './developer-services';
import { interestService } from './interests';
import { loyaltyCardService } from './loyalty-card';
import { messageService } from './messages';
import { myProductsService } from './my-products';
import { orderRequestService } from './order-requests';
import { orderService } from './orders';
import { predictiveShoppingService } from './predictive-shopping';
import { productSearchService } from './product-search';
import { productService } from './products';
import { purchaseServices } from './purchases';
import { recommendationServices } from './recommendations';
import { retailMediaService } from './retail-media';
import { reviewService } from './reviews';
import { testimonialService } from './reviews/testimonials';
import type { SampleService } from './services';
import { shoppingListService } from './shopping-list';
import { storeServices } from './store-services';
import { trackingService } from './tracking';

/** The sample back end. */
export const sampleServices: readonly SampleService[] = [
  // One file and one line for each service.
  availabilityService,
  cartService,
  contentService,
  couponService,
  customerAccountService,
  developerServices,
  interestService,
  loyaltyCardService,
  messageService,
  myProductsService,
  orderService,
  orderRequestService,
  predictiveShoppingService,
  productSearchService,
  productService,
  purchaseServices,
  recommendationServices,
  retailMediaService,
  reviewService,
  shoppingListService,
  storeServices,
  testimonialService,
  trackingService,
];
