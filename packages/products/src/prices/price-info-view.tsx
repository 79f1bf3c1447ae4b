/*
 * Draws the lines that the price infos have put together, one text for each. The lines are
 * translated already and go in as default texts, so that only their tags remain to be replaced by
 * components.
 */
import { Text } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { ShippingCostLink } from '../price-legend/shipping-cost-link';
import { Morvanien } from '../texts/translations';
import { NonBreakingLineThroughContainer } from './non-breaking-line-through-container';

/**
 * The tag names must match those in the translated lines. The elements are empty here; the text
 * between the tags becomes their content.
 */
const tags = { linking: <ShippingCostLink />, lineThrough: <NonBreakingLineThroughContainer /> };

/** What has to be said of a price: deposit, base price, taxes. */
export function PriceInfoView({ infos }: { infos?: readonly string[] }) {
  // The line is its own key, so no two lines of a price may be the same.
  return (
    infos && (
      <View style={styles.infos}>
        {infos.map(info => (
          <Text key={info} size="s">
            <Morvanien defaults={info} components={tags} />
          </Text>
        ))}
      </View>
    )
  );
}

const styles = StyleSheet.create({ infos: { gap: 2 } });
