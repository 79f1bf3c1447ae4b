/** The editorial pages and containers that other features open or show by name. */
export const CONTENT_IDENTIFIERS = {
  expressDelivery: 'v3_5_0_expressDelivery_container',
  expresslieferung: 'expresslieferung',
  campaign00: 'campaign_0',
  campaign01: 'v3_5_0_campaign_01',
  campaign02: 'v3_5_0_campaign_02',
  campaign03: 'v4_26_0_campaign_03',
  payback: 'v3_5_0_payback_container',
  shippingCosts: 'v3_5_0_shippingCosts_container',
  fennlo: 'fennlo',
  fennlobanner: 'fennlobanner',
} as const;
