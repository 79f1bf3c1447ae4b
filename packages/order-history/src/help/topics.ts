/*
 * Holds the pictures of each help topic: a pictogram and two backgrounds, of which the tile picks
 * one by the country of the locale.
 */
import {
  OnlineShopServiceIcon,
  PaymentMethodsServiceIcon,
  ReturnOnlineOrderServiceIcon,
  ShippingAndDeliveryServiceIcon,
} from '@qv/design-system';
import orderPicture from '../assets/background_faq_tile_order.jpeg';
import paymentPicture from '../assets/background_faq_tile_payment.jpeg';
import returnPicture from '../assets/background_faq_tile_return.jpeg';
import shippingPicture from '../assets/background_faq_tile_shipping.jpeg';
import orderPictureAbroad from '../assets/background_faq_tile_teilkonzern_order.jpeg';
import paymentPictureAbroad from '../assets/background_faq_tile_teilkonzern_payment.jpeg';
import returnPictureAbroad from '../assets/background_faq_tile_teilkonzern_return.jpeg';
import shippingPictureAbroad from '../assets/background_faq_tile_teilkonzern_shipping.jpeg';

/**
 * The keys also go into addresses, text keys and tracked actions, so a new one needs its title and
 * its page. FAQView names its tiles one by one: an entry here doesn't appear there by itself.
 */
export const topics = {
  order: { Pictogram: OnlineShopServiceIcon, plain: orderPicture, teilkonzern: orderPictureAbroad },
  payment: { Pictogram: PaymentMethodsServiceIcon, plain: paymentPicture, teilkonzern: paymentPictureAbroad },
  shipping: { Pictogram: ShippingAndDeliveryServiceIcon, plain: shippingPicture, teilkonzern: shippingPictureAbroad },
  return: { Pictogram: ReturnOnlineOrderServiceIcon, plain: returnPicture, teilkonzern: returnPictureAbroad },
};
export type Topic = keyof typeof topics;
