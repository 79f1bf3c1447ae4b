/*
 * Offers two ways from a product to the search for its brand: the underlined name, and a card with
 * the logo and a line about further products. Both spread the props of one helper into their
 * Pressable, so that role, hint, throttling and target stay alike and just the label differs.
 * Neither draws anything without a brand name, and the card needs a logo template too.
 */
import { applyCloudinaryTransformations, BRAND_IMAGE_DERIVATIVE, QvImageView } from '@qv/core';
import { Pressable, Text, theme } from '@qv/design-system';
import { type DetailEmbeddingProps, navigateToBrandSearch } from '@qv/integration';
import { StyleSheet } from 'react-native';
import { getTranslation, useT } from '../../texts/translations';

/**
 * Reads its texts with getTranslation instead of a hook, so it may be called after an early
 * return, as both links do.
 */
const leadToBrand = (brand: string, label: 'brand.a11y.label' | 'brand.a11y.logo') =>
  ({
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: getTranslation(label, { brand }),
    accessibilityHint: getTranslation('brand.a11y.hint', { brand }),
    throttleDuration: 300,
    onPress: () => navigateToBrandSearch(brand),
  }) as const;

export function BrandNameLink({ brandName }: DetailEmbeddingProps) {
  if (!brandName) return null;
  return (
    <Pressable {...leadToBrand(brandName, 'brand.a11y.label')} hitSlop={12} style={styles.name}>
      <Text size="l" color="color2" textDecorationLine="underline">
        {brandName}
      </Text>
    </Pressable>
  );
}

export function BrandLogoLink({ brandName, details }: DetailEmbeddingProps) {
  const t = useT();
  // The check stands below useT, because hooks must run in the same order on each render, also
  // when nothing is drawn.
  if (!brandName || !details?.brandImageUrlTemplate) return null;
  // The result is a list, of which just the first address is shown.
  const [logo] = applyCloudinaryTransformations(details.brandImageUrlTemplate, BRAND_IMAGE_DERIVATIVE);
  return (
    <Pressable
      {...leadToBrand(brandName, 'brand.a11y.logo')}
      borderRadius={theme.radius.m.value}
      containerStyle={styles.card}
      style={styles.row}
    >
      <QvImageView uri={logo} resizeMethod="resize" resizeMode="contain" style={styles.logo} />
      <Text color="color2" weight="medium" style={styles.offer}>
        {t('brand.moreProducts', { brand: brandName })}
      </Text>
    </Pressable>
  );
}

const { m, s, xs } = theme.dimension.spacing.spacingNext;

/**
 * Logo and text take 30% and 65% of the row, which leaves 5% for the margin between them.
 */
const styles = StyleSheet.create({
  name: { alignSelf: 'flex-start' },
  // The shadow lies on the box around the surface, which clips its ripple.
  card: {
    ...theme.shadow,
    marginHorizontal: s.value,
    borderRadius: theme.radius.m.value,
    backgroundColor: theme.palette.background.hex,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: s.value, paddingVertical: xs.value },
  logo: { width: '30%', height: 55, marginRight: m.value },
  offer: { width: '65%', flexShrink: 1 },
});
