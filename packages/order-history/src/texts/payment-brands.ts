/** Ways to pay that go by their brand in every language. */
export const paymentBrands = {
  AMX: 'American Express',
  BLK: 'BLIK',
  CAB: 'Click and Buy',
  DIN: 'Diners Club',
  GIC: 'girocard',
  IDL: 'iDeal',
  KLA: 'Klarna',
  MAS: 'Mastercard',
  PAY: 'PayPal',
  PBP: 'PAYBACK PAY',
  PBX: 'Paybox',
  PDR: 'giropay/paydirekt',
  PYU: 'PayU',
  VIS: 'VISA',
};
