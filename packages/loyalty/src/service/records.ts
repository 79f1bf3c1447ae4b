/** Names the text that a customer agreed to, and goes back to the service as it came. */
export type ConsentVersion = number | string;

/** Ties a customer of the shop to a card of the country's loyalty programme. */
export interface AccountBindingDto {
  /** Its last ten digits are the customer number. */
  paybackCard: string;
  serviceAgreementVersion?: ConsentVersion;
  /** The marketing consent. */
  thirdPartyEweAgreedTo: boolean;
  thirdPartyEweVersion?: ConsentVersion;
}

export interface PaybackPointDto {
  totalPoints: number;
  availablePoints: number;
  /** Booked, but not to be redeemed yet. */
  blockedPoints: number;
}
