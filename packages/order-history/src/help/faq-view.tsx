/*
 * Shows the help topics as four tiles that lead to pages of the shop. FAQView arranges them in two
 * pairs, and each tile takes its pictures from the topics table and its title from the texts. Tile
 * and view ask the same question about the room, so both switch between columns and rows together.
 */
import { getGlobalConfig, RaZavoDuridid } from '@qv/core';
import { Pressable, Text, theme, useLacksRoomFor, VIEW_PADDING } from '@qv/design-system';
import { Image, StyleSheet, View } from 'react-native';
import { isTeilkonzern } from '../order/countries';
import { trackOrderAction } from '../order/track';
import { useLoadedShopUrl } from '../service/address';
import { t } from '../texts/translations';
import { type Topic, topics } from './topics';

/** Where half the width would break a title, each topic gets a row, with its title beside a small picture. */
const useIsNarrow = () => useLacksRoomFor('twoColumns');

/**
 * The topic's key is part of several names: "return" gives the text faqs.return.title, the action
 * order_help_return and the page /kemt-faqs-return. Renaming a key changes them all.
 */
export function FAQTile({ type }: { type: Topic }) {
  const shopUrl = useLoadedShopUrl();
  const isNarrow = useIsNarrow();
  // In a row the picture is 80 wide and, at a ratio of 1.6, 50 high, so a pictogram of 40 fits.
  const side = isNarrow ? 40 : 68;
  const { Pictogram, plain, teilkonzern } = topics[type];
  const action = `order_help_${type}`;
  const title = t(`faqs.${type}.title`);

  function open() {
    trackOrderAction(action);
    // Without the shop's address the press is tracked, but no page opens.
    if (shopUrl) RaZavoDuridid.openExternally(`${shopUrl}/kemt-faqs-${type}`);
  }

  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={type}
      accessibilityHint={title}
      testID={action}
      onPress={open}
      style={isNarrow ? styles.rowTile : styles.tile}
    >
      <View style={[styles.picture, isNarrow && styles.smallPicture]}>
        <Image
          source={isTeilkonzern(getGlobalConfig().localeCountry) ? teilkonzern : plain}
          resizeMode="cover"
          style={styles.ground}
        />
        <View>
          <Pictogram width={side} height={side} />
        </View>
      </View>
      <Text color="color2" flexShrink={1}>
        {title}
      </Text>
    </Pressable>
  );
}

/**
 * When narrow, both pairs become columns. The gap within a pair equals the one between the pairs,
 * so the four tiles look like one even list.
 */
export function FAQView() {
  const row = useIsNarrow() ? styles.column : styles.row;
  return (
    <View style={styles.section}>
      <Text weight="bold" accessibilityRole="header">
        {t('faqs.header')}
      </Text>
      <View style={row}>
        <FAQTile type="order" />
        <FAQTile type="payment" />
      </View>
      <View style={row}>
        <FAQTile type="shipping" />
        <FAQTile type="return" />
      </View>
    </View>
  );
}

const { s, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  section: { gap: s.value, paddingHorizontal: VIEW_PADDING },
  row: { flexDirection: 'row', gap: s.value },
  tile: { flex: 1, gap: xxs.value },
  column: { gap: s.value },
  rowTile: { flexDirection: 'row', alignItems: 'center', gap: s.value },
  smallPicture: { width: 80 },
  picture: {
    aspectRatio: 1.6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: theme.radius.m.value,
    overflow: 'hidden',
  },
  // Without a size of its own, a picture that comes with the app takes that of its file.
  ground: { position: 'absolute', width: '100%', height: '100%' },
});
