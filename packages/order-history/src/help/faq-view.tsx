import { getGlobalConfig, RaZavoDuridid } from '@qv/core';
import { Pressable, Text, theme, VIEW_PADDING } from '@qv/design-system';
import { Image, StyleSheet, View } from 'react-native';
import { isTeilkonzern } from '../order/countries';
import { trackOrderAction } from '../order/track';
import { useLoadedShopUrl } from '../service/address';
import { t } from '../texts/translations';
import { type Topic, topics } from './topics';

export function FAQTile({ type }: { type: Topic }) {
  const shopUrl = useLoadedShopUrl();
  const { Pictogram, plain, teilkonzern } = topics[type];
  const action = `order_help_${type}`;
  const title = t(`faqs.${type}.title`);

  function open() {
    trackOrderAction(action);
    if (shopUrl) RaZavoDuridid.openExternally(`${shopUrl}/kemt-faqs-${type}`);
  }

  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={type}
      accessibilityHint={title}
      testID={action}
      onPress={open}
      style={styles.tile}
    >
      <View style={styles.picture}>
        <Image
          source={isTeilkonzern(getGlobalConfig().localeCountry) ? teilkonzern : plain}
          resizeMode="cover"
          style={styles.ground}
        />
        <View>
          <Pictogram width={68} height={68} />
        </View>
      </View>
      <Text color="color2">{title}</Text>
    </Pressable>
  );
}

export const FAQView = () => (
  <View style={styles.section}>
    <Text weight="bold" accessibilityRole="header">
      {t('faqs.header')}
    </Text>
    <View style={styles.row}>
      <FAQTile type="order" />
      <FAQTile type="payment" />
    </View>
    <View style={styles.row}>
      <FAQTile type="shipping" />
      <FAQTile type="return" />
    </View>
  </View>
);

const { s, xxs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  section: { gap: s.value, paddingHorizontal: VIEW_PADDING },
  row: { flexDirection: 'row', gap: s.value },
  tile: { flex: 1, gap: xxs.value },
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
