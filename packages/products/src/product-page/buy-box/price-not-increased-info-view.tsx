/*
 * Shows the price promise as one pressable row: the mark of the customer's country at the left,
 * and the text with its date at the right. The country picks the mark from a table; the texts and
 * the press action come from the caller. When the row is too narrow, the text wraps below the
 * mark.
 */
import {
  type IconProps,
  NarrowColumn,
  Pressable,
  QvFennloBrandIcon,
  QvFennloBrandIconCz,
  QvWistrelBrandIcon,
  QvWistrelBrandIconBa,
  QvWistrelBrandIconBg,
  QvWistrelBrandIconHr,
  QvWistrelBrandIconHu,
  QvWistrelBrandIconPl,
  QvWistrelBrandIconRo,
  QvWistrelBrandIconRs,
  QvWistrelBrandIconSi,
  QvWistrelBrandIconSk,
  Text,
  theme,
} from '@qv/design-system';
import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { useCountry } from '../../data/use-country';
import { unbroken } from '../../prices/price-view';

/**
 * The keys must match the result of useCountry exactly, in upper case. The height is 40 for each
 * mark, so just the width is kept here.
 */
const marks: Record<string, { Icon: ComponentType<IconProps>; width: number }> = {
  DE: { Icon: QvFennloBrandIcon, width: 130 },
  CZ: { Icon: QvFennloBrandIconCz, width: 130 },
  AT: { Icon: QvWistrelBrandIcon, width: 110 },
  BA: { Icon: QvWistrelBrandIconBa, width: 110 },
  BG: { Icon: QvWistrelBrandIconBg, width: 110 },
  HR: { Icon: QvWistrelBrandIconHr, width: 170 },
  HU: { Icon: QvWistrelBrandIconHu, width: 110 },
  SI: { Icon: QvWistrelBrandIconSi, width: 110 },
  SK: { Icon: QvWistrelBrandIconSk, width: 110 },
  PL: { Icon: QvWistrelBrandIconPl, width: 130 },
  RO: { Icon: QvWistrelBrandIconRo, width: 130 },
  RS: { Icon: QvWistrelBrandIconRs, width: 130 },
};

interface PriceNotIncreasedInfoViewProps {
  /**
   * Not drawn: it is the label for screen readers, which get the text and date as the value.
   */
  title: string;
  /**
   * Joined to the date without a separator, so a space between them has to be part of one of the
   * two.
   */
  text: string;
  /**
   * Its spaces become non-breaking on screen, so that a line break can't tear it apart.
   */
  date: string;
  handlePriceNotIncreasedLink?: () => void;
}

/** The price promise, under the mark that it has in the customer's country. */
export function PriceNotIncreasedInfoView({
  title,
  text,
  date,
  handlePriceNotIncreasedLink,
}: PriceNotIncreasedInfoViewProps) {
  // Undefined for a country without an entry; the row then shows its text alone.
  const mark = marks[useCountry()];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityValue={{ text: text + date }}
      onPress={handlePriceNotIncreasedLink}
      style={styles.row}
    >
      {mark && <mark.Icon width={mark.width} height={40} style={styles.mark} />}
      <NarrowColumn>
        <Text weight="medium" color="headline" numberOfLines={2} style={styles.text}>
          {text + unbroken(date)}
        </Text>
      </NarrowColumn>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.dimension.spacing.spacingNext.xs.value,
  },
  mark: { marginBottom: -5 },
  // With less room than this, two lines would cut off the date: the text moves below the mark.
  text: { flexGrow: 1, flexBasis: 180, lineHeight: theme.typography.lineHeight.xl.value, textAlign: 'right' },
});
