/*
 * Turns the payment modes of the cart service into brand icons for the current country.
 * getPaymentNames puts the brands behind 'Wallet' and 'Credit card' after the given modes, and its
 * Set drops repeats: ['VISA', 'Credit card'] gives VISA, Credit card, AMEX, MasterCard. getPayment
 * then looks a name up in `everywhere` and in the country's own tables, or in `elsewhere` for a
 * country that isn't listed. A name without an entry gives undefined, so callers have to skip it.
 */
import { getGlobalConfig } from '@qv/core';
import {
  AmericanExpressBrandIcon,
  ApplePayBrandIcon,
  GiropayPaydirektBrandIcon,
  GooglePayBrandIcon,
  type IconProps,
  KlarnaKaufAufRechnungBrandIcon,
  KlarnaLastschriftBrandIcon,
  KlarnaSofortueberweisungBrandIcon,
  MastercardBrandIcon,
  NachnahmeBrandIconBa,
  NachnahmeBrandIconBg,
  NachnahmeBrandIconCz,
  NachnahmeBrandIconHr,
  NachnahmeBrandIconHu,
  NachnahmeBrandIconPl,
  NachnahmeBrandIconRo,
  NachnahmeBrandIconRs,
  NachnahmeBrandIconSi,
  NachnahmeBrandIconSk,
  PaybackPayBrandIcon,
  PayPalBrandIcon,
  PayUBrandIcon,
  VisaBrandIcon,
  VorkasseBrandIcon,
  VorkasseBrandIconBg,
  VorkasseBrandIconCz,
  VorkasseBrandIconHr,
  VorkasseBrandIconRo,
  VorkasseBrandIconSi,
  VorkasseBrandIconSk,
} from '@qv/design-system';
import type { ComponentType } from 'react';

interface Brand {
  Icon: ComponentType<IconProps>;
  /**
   * Serves as both width and height.
   */
  size: number;
  /** What a screen reader says; like the picture, it is in the country's language. */
  label: string;
  /**
   * Where it is left out, Icon gets undefined as its fill.
   */
  fill?: string;
}
/** By the names that the cart service gives its payment modes. */
type Brands = Record<string, Brand>;

const fill = '#000000';

const everywhere: Brands = {
  VISA: { Icon: VisaBrandIcon, size: 40, label: 'Visa' },
  MasterCard: { Icon: MastercardBrandIcon, size: 35, label: 'Mastercard' },
  Paypal: { Icon: PayPalBrandIcon, size: 45, label: 'PayPal' },
};
const applePay: Brands = { 'Apple Pay': { Icon: ApplePayBrandIcon, size: 38, label: 'Apple Pay', fill } };
const wallets: Brands = { ...applePay, 'Google Pay': { Icon: GooglePayBrandIcon, size: 38, label: 'Google Pay' } };
const payU: Brands = { PayU: { Icon: PayUBrandIcon, size: 45, label: 'PayU' } };

/**
 * Two mode names share this object, so a change here shows for both.
 */
const immediateTransfer: Brand = { Icon: KlarnaSofortueberweisungBrandIcon, size: 50, label: 'Klarna Sofort', fill };
const germanSpeaking: Brands = {
  AMEX: { Icon: AmericanExpressBrandIcon, size: 28, label: 'American Express' },
  Paydirekt: { Icon: GiropayPaydirektBrandIcon, size: 50, label: 'giropay paydirekt' },
  'Immediate transfer': immediateTransfer,
  'Immediate transferV2': immediateTransfer,
  KlarnaV2: { Icon: KlarnaKaufAufRechnungBrandIcon, size: 45, label: 'Klarna Rechnung', fill },
  DirectDebit: { Icon: KlarnaLastschriftBrandIcon, size: 45, label: 'Klarna Lastschrift', fill },
};

/**
 * Makes a table with a single entry, because picture and wording differ by country while the
 * mode's name stays the same.
 */
const prepayment = (Icon: Brand['Icon'], label: string): Brands => ({ Prepayment: { Icon, size: 30, label } });
const cash = (Icon: Brand['Icon'], label: string): Brands => ({ 'Cash on Delivery': { Icon, size: 36, label, fill } });

/**
 * A listed country gets these tables on top of `everywhere`, and nothing from `elsewhere`. BA has
 * no wallets, so 'Wallet' draws nothing there; SI has Apple Pay but not Google Pay.
 */
const byCountry: Record<string, Brands[]> = {
  AT: [wallets, germanSpeaking, payU],
  BA: [cash(NachnahmeBrandIconBa, 'Pouzeće')],
  BG: [wallets, prepayment(VorkasseBrandIconBg, 'Банков превод'), cash(NachnahmeBrandIconBg, 'Наложен платеж')],
  CZ: [wallets, prepayment(VorkasseBrandIconCz, 'Platba předem'), cash(NachnahmeBrandIconCz, 'Dobírka')],
  HR: [wallets, prepayment(VorkasseBrandIconHr, 'Uplata na račun'), cash(NachnahmeBrandIconHr, 'Pouzeće')],
  HU: [wallets, cash(NachnahmeBrandIconHu, 'Utánvét')],
  IT: [wallets],
  PL: [wallets, payU, cash(NachnahmeBrandIconPl, 'Pobranie')],
  RO: [wallets, prepayment(VorkasseBrandIconRo, 'Plată în avans'), cash(NachnahmeBrandIconRo, 'Ramburs')],
  RS: [wallets, cash(NachnahmeBrandIconRs, 'Pouzeće')],
  SI: [applePay, prepayment(VorkasseBrandIconSi, 'Predračun'), cash(NachnahmeBrandIconSi, 'Po povzetju')],
  SK: [wallets, prepayment(VorkasseBrandIconSk, 'Platba vopred'), cash(NachnahmeBrandIconSk, 'Dobierka')],
};
/**
 * Serves countries without a row in byCountry, such as DE or MK, which therefore see the German
 * label for Prepayment.
 */
const elsewhere: Brands[] = [
  wallets,
  germanSpeaking,
  { PaybackPay: { Icon: PaybackPayBrandIcon, size: 38, label: 'PAYBACK Pay' } },
  prepayment(VorkasseBrandIcon, 'Vorkasse'),
];

/** The service's payment modes, and the brands that two of them stand for. */
export const getPaymentNames = (modes: readonly string[]) => [
  ...new Set([
    ...modes,
    ...(modes.includes('Wallet') ? ['Apple Pay', 'Google Pay'] : []),
    ...(modes.includes('Credit card') ? ['VISA', 'AMEX', 'MasterCard'] : []),
  ]),
];

/** The picture of a way to pay, if the current country has one. */
export function getPayment(name: string, style?: IconProps['style']) {
  // The country is read on each call, so after a change of country the next render already uses
  // the new tables.
  const tables = [everywhere, ...(byCountry[getGlobalConfig().localeCountry] ?? elsewhere)];
  // Object.keys lists own keys only; a plain lookup of 'constructor' would find the inherited
  // function and treat it as a brand. The first table that has the name wins, so `everywhere`
  // comes before the country's tables.
  const brand = tables.find(brands => Object.keys(brands).includes(name))?.[name];
  if (!brand) return undefined;
  const { Icon, size, label } = brand;
  return <Icon width={size} height={size} fill={brand.fill} accessibilityLabel={label} style={style} />;
}
