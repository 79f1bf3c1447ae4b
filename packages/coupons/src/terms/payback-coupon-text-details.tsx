/*
 * Lays out the terms of a `PaybackCoupon` as captioned paragraphs. The offer comes first, put
 * together from several fields and the usage type; the rest follows from a table that pairs each
 * caption with a field of `stammdaten`. All of them pass through `Paragraph`, which drops a
 * caption that has no text, so the table can list fields that a given coupon lacks.
 */
import { Text } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { type PaybackCoupon, UsageType } from '../coupon/coupon';
import { t } from '../texts/translations';
import { join } from './join';

/**
 * Each pair holds the last part of a key under `details-layer.payback` and the field of
 * `stammdaten` with the text. The two are often spelled differently, as in `point-booking` and
 * `pointBooking`, so neither can be derived from the other. The order here is the order on screen.
 * `as const` keeps the literal types, without which `field` would be a mere string and no longer a
 * known key of `stammdaten`.
 */
const PARAGRAPHS = [
  ['usefulInfo', 'usefulInformation'],
  ['considerations', 'considerations'],
  ['coupon-redemption-condition', 'couponRedemptionCondition'],
  ['point-booking', 'pointBooking'],
  ['validity', 'validity'],
  ['combinations', 'combinations'],
  ['furtherHints', 'furtherHints'],
  ['notes-on-redemption', 'notesOnRedemption'],
] as const;

/**
 * Headline and description share one line, and for every usage type but `ONCE` a sentence about
 * repeated use follows on the next. With "10 Punkte" and "ab 2 Packungen" that gives "10 Punkte ab
 * 2 Packungen", then the sentence. If both are missing, the offer is empty: a coupon for single
 * use then shows no offer paragraph, and any other shows the sentence alone, without a blank line
 * before it.
 */
function describeOffer({ stammdaten, usage }: PaybackCoupon) {
  const offer = join([stammdaten.headline, stammdaten.couponDescription], ' ');
  if (usage.usageType === UsageType.ONCE) return offer;
  return join([offer, t('details-layer.payback.multiple-redeemable')], '\n');
}

/**
 * The offer stands outside the table because its text is composed rather than read from one field.
 * `field` serves as the React key, so a field may appear only once in `PARAGRAPHS`.
 */
export function PaybackCouponTextDetails({ coupon }: { coupon: PaybackCoupon }) {
  return (
    <View style={styles.block}>
      <Paragraph headline={t('details-layer.payback.offer')} text={describeOffer(coupon)} />
      {PARAGRAPHS.map(([caption, field]) => (
        <Paragraph key={field} headline={t(`details-layer.payback.${caption}`)} text={coupon.stammdaten[field]} />
      ))}
    </View>
  );
}

/**
 * Returns nothing for an undefined or empty text, so that no caption stands alone. The fragment
 * adds no view around the two texts: they become direct children of the caller's container, and
 * the caption's top margin is what separates one paragraph from the one before. The header role
 * lets screen readers announce the caption as a heading.
 */
export function Paragraph({ headline, text }: { headline: string; text?: string }) {
  if (!text) return null;
  return (
    <>
      <Text weight="light" color="headline" accessibilityRole="header" style={styles.caption}>
        {headline}
      </Text>
      <Text weight="light" size="s">
        {text}
      </Text>
    </>
  );
}

const styles = StyleSheet.create({
  block: { paddingHorizontal: 12, marginBottom: 20 },
  caption: { marginTop: 12 },
});
