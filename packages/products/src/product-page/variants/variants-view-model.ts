/*
 * Adds to each variant group what happens when its list is opened and when an option is chosen.
 * Opening is tracked under a name for the kind of group, while a choice tracks one common event
 * and then opens the page of that gtin.
 */
import { Throttle } from '@qv/core';
import type { ColorSelector, DetailPageProduct, TextSelector, VariantOption } from '../../data/detail-page-product';
import { navigateToProductDetailPage } from '../../navigation/product-detail-page';
import { trackEvent } from '../../tracking/track-event';

export type VariantGroup<Selector> = Selector & {
  onSelect: (option: VariantOption) => void;
  /** The customer opens the list of options. */
  onPress: () => void;
};

export interface VariantsViewModel {
  colors?: VariantGroup<ColorSelector>[];
  texts?: VariantGroup<TextSelector>[];
}

function onSelect({ gtin }: VariantOption) {
  trackEvent('Variant_PDS_Klick');
  navigateToProductDetailPage({ gtin });
}

/**
 * Takes the event first, so that the result can be handed straight to map.
 */
const withActions =
  (openingEvent: string) =>
  <Selector>(group: Selector): VariantGroup<Selector> => ({
    ...group,
    onSelect,
    onPress: () => trackEvent(openingEvent),
  });

/**
 * Without both lists there is no model; an empty list still gives one.
 */
export function getVariantsViewModel({ variants }: DetailPageProduct): VariantsViewModel | undefined {
  if (!variants?.colors && !variants?.texts) return undefined;
  return {
    colors: variants.colors?.map(withActions('Variants_Color_Dropdown_Klick')),
    texts: variants.texts?.map(withActions('Variants_Standard_Dropdown_Klick')),
  };
}

const CLOSING_TIME = 200;
/**
 * Shared by all groups, so a choice in one also holds back a choice in another.
 */
const oneChoice = new Throttle();

/** The list of options gets time to close before the variant's page opens, and takes no second choice meanwhile. */
export const selectAfterClosing = (group: VariantGroup<unknown>, option: VariantOption) =>
  oneChoice.exec(() => setTimeout(() => group.onSelect(option), CLOSING_TIME), CLOSING_TIME);
