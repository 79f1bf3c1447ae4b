import type { OrderInfo } from '../order/order';

/** Stands for the last tile, which leads to all purchases. */
export const TEASER = Symbol('teaser');

export type SliderItem = OrderInfo | typeof TEASER;

export const isTeaserTile = (item: SliderItem) => item === TEASER;
export const isOrderInfo = (item: SliderItem) => item !== TEASER;
