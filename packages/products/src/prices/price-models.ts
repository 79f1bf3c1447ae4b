/** The prices of a product as the services send them: whatever is shown comes ready-formatted. */
export interface ServiceProductPrice {
  /** For tracking and search engines. */
  price?: string | number | { value?: number | string | null } | null;
  priceCurrencyIso?: string;
  priceLocalized?: string;
  isSellout?: boolean;
  /** The price before the reduction. */
  selloutPriceLocalized?: string;
  selloutFrom?: string;
  selloutUntil?: string;
  netPriceLocalized?: string;
  netSelloutPriceLocalized?: string;
  netBasePriceLocalized?: string;
  /** In the country's second currency. */
  exchangePriceLocalized?: string;
  exchangeSelloutPriceLocalized?: string;
  exchangeBasePriceLocalized?: string;
  /** The price of the reference quantity, such as one litre. */
  basePriceLocalized?: string;
  selloutBasePriceLocalized?: string;
  basePriceQuantity?: number;
  /** How much the pack holds, in the unit of the base price. */
  basePriceRelNetQuantity?: number;
  basePriceUnit?: string;
  depositType?: string;
  depositAmountLocalized?: string;
  notDeliverableToStore?: boolean;
  notDiscountAllowed?: boolean;
  notScoreAllowed?: boolean;
  /** Loyalty points for the product. */
  virtualScore?: number;
  /** The amount of money that earns one loyalty point. */
  virtualScoreFactor?: number;
  isNew?: boolean;
  priceNotIncreasedSince?: string;
}

export interface PriceLine {
  current: string;
  /** Shown struck through. */
  previous?: string;
}

interface PriceModel {
  price: PriceLine;
  /** In the country's second currency. */
  exchangePrice?: PriceLine;
  /** Marks that the price legend explains, such as "(&)(§)". */
  asterisks?: string;
  tracking: { price: number; currency: string };
}

export interface TilePriceModel extends PriceModel {
  prefix: string;
  /** Lines below the price; they may hold the tags `linking` and `lineThrough`. */
  infos?: string[];
}

export interface DetailPriceModel extends PriceModel {
  infos: string[];
  priceNotIncreasedSince?: { title: string; date: string; text: string };
  /** May hold the tag `bold`. */
  paybackInfo?: string;
  seo: { price: ServiceProductPrice['price']; currency: string };
}
