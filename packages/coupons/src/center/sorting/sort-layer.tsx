/*
 * Offers the sort orders in a layer and reports the one chosen. It holds no state: the open flag
 * and the current order come in as props, and a choice goes out through two callbacks. The entries
 * are read from CouponSortOrder, so an order added there appears here too and needs a text of its
 * own.
 */
import { Heading, Layer, LayerContent, Pressable, Separator, Text, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { t } from '../../texts/translations';
import { CouponSortOrder } from './sort-order';

/**
 * Common to the bar and the layer; SortBar adds the open flag from its own state.
 */
export interface SortChoice {
  sort: CouponSortOrder;
  onSortChange: (sort: CouponSortOrder) => void;
}

interface SortLayerProps extends SortChoice {
  isFilterOpen: boolean;
  setFilterOpen: (isOpen: boolean) => void;
}

export function SortLayer({ isFilterOpen, setFilterOpen, sort, onSortChange }: SortLayerProps) {
  // Choosing the current order again also closes the layer and calls onSortChange.
  function choose(sortType: CouponSortOrder) {
    setFilterOpen(false);
    onSortChange(sortType);
  }
  return (
    <Layer open={isFilterOpen} onClose={() => setFilterOpen(false)} isDynamicHeight styles={layerStyles}>
      <LayerContent>
        <Heading style={styles.heading}>{t('couponcenter.sort.title')}</Heading>
        <Separator />
        {Object.values(CouponSortOrder).map(sortType => (
          <SortBarSelectButton
            key={sortType}
            sortType={sortType}
            active={sortType === sort}
            onPress={() => choose(sortType)}
          />
        ))}
      </LayerContent>
    </Layer>
  );
}

interface SortBarSelectButtonProps {
  sortType: CouponSortOrder;
  active: boolean;
  onPress: () => void;
}

/**
 * The text key ends in the order's lower-case name, so EXPIRING reads couponcenter.sort.expiring.
 * The cast is needed because toLowerCase returns a plain string and loses the literal type.
 */
function SortBarSelectButton({ sortType, active, onPress }: SortBarSelectButtonProps) {
  return (
    <Pressable accessibilityRole="button" aria-selected={active} onPress={onPress} style={styles.entry}>
      <Text color="color2" weight={active ? 'bold' : 'normal'} textAlign="center">
        {t(`couponcenter.sort.${sortType.toLowerCase() as Lowercase<CouponSortOrder>}`)}
      </Text>
    </Pressable>
  );
}

const { m, xs } = theme.dimension.spacing.spacingNext;
const corner = theme.radius.xl.value;

/**
 * Goes to the layer as a whole. With its cancel button hidden, the layer closes on a choice or
 * when it calls onClose itself.
 */
const layerStyles = StyleSheet.create({
  innerContainer: { borderTopLeftRadius: corner, borderTopRightRadius: corner },
  cancelButton: { display: 'none' },
});

const styles = StyleSheet.create({
  heading: { marginTop: xs.value, textAlign: 'center' },
  entry: { padding: m.value },
});
