/*
 * Draws a row that wraps, with the hazard symbols or else a general info icon, followed by the
 * text.
 */
import { QvImageView } from '@qv/core';
import { InfoStrokeIcon, Text, useFontScale } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { InfoHint } from '../../data/tile-product';

/** Says that a product asks for care, with its hazard symbols. */
export function InfoHintView({ icons, text }: InfoHint) {
  // The symbols grow with the reader's font, so they keep pace with the text: a scale of 1.5 makes
  // 27 of 18.
  const size = 18 * useFontScale();
  // The info icon stands in for a missing list; an empty one leaves the text alone.
  return (
    <View style={styles.hint}>
      {icons ? (
        icons.map(({ src, alt }) => (
          <QvImageView
            key={src}
            uri={src}
            accessibilityLabel={alt}
            resizeMode="contain"
            style={{ width: size, height: size }}
          />
        ))
      ) : (
        <InfoStrokeIcon size={size} />
      )}
      <Text size="s" color="color2" weight="medium">
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ hint: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 4 } });
