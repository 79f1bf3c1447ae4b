/*
 * Shows the seals of a product as a wrapping row of badges, each of which opens a layer with a
 * larger picture and, if there is one, a description. Each badge keeps the state of its own layer,
 * so opening one leaves the others alone.
 */
import { QvImageView } from '@qv/core';
import { Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { Seal as ProductSeal } from '../../data/detail-page-product';
import { NotificationLayer, useLayerState } from '../../notification-layer/notification-layer';

/**
 * The title isn't drawn beside the badge: it names the button and heads the layer. Subtitles are
 * their own keys and must differ within a seal.
 */
function Seal({ src, title, description, subtitles }: ProductSeal) {
  const { open, openLayer, closeLayer } = useLayerState(false);
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={title}
        android_ripple={{ borderless: true }}
        onPress={openLayer}
        style={styles.seal}
      >
        <QvImageView uri={src} resizeMode="contain" style={styles.badge} />
        {subtitles?.map(subtitle => (
          <Text key={subtitle} size="s" textAlign="center">
            {subtitle}
          </Text>
        ))}
      </Pressable>
      <NotificationLayer open={open} closeLayer={closeLayer} title={title}>
        <QvImageView uri={src} resizeMode="contain" style={styles.enlarged} />
        {!!description && <Text style={styles.description}>{description}</Text>}
      </NotificationLayer>
    </View>
  );
}

export function SealsView({ seals }: { seals?: readonly ProductSeal[] }) {
  // Callers may pass on a missing or empty list. An empty View would still count as a child and
  // cost its parent a gap.
  if (!seals?.length) return null;
  return (
    <View style={styles.seals}>
      {seals.map(seal => (
        <Seal key={seal.src} {...seal} />
      ))}
    </View>
  );
}

const { m, xs, xxs } = theme.dimension.spacing.spacingNext;

/**
 * The width limit lets long subtitles wrap below the badge instead of stretching the row.
 */
const styles = StyleSheet.create({
  seals: { flexDirection: 'row', flexWrap: 'wrap', gap: m.value },
  seal: { alignItems: 'center', maxWidth: 120 },
  badge: { width: 50, height: 50, marginBottom: xxs.value },
  enlarged: { width: 100, height: 100, marginBottom: xs.value },
  description: { padding: xs.value, lineHeight: theme.typography.lineHeight.xl.value, textAlign: 'center' },
});
