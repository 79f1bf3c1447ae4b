/*
 * Draws four remote pictures below each other, each at a size fixed by its style, so the layout
 * does not depend on what has loaded.
 */
import { QvImageView } from '@qv/core';
import { StyleSheet } from 'react-native';
import { GIF_URL, ORGANIC_LABEL_URL, PNG_LOGO_URL, SVG_LOGO_URL } from './sample-addresses';

/** One of each format that the host's image view has to draw. */
export const SampleImages = () => (
  <>
    <QvImageView uri={PNG_LOGO_URL} style={styles.wide} />
    <QvImageView uri={SVG_LOGO_URL} style={styles.wide} />
    <QvImageView uri={GIF_URL} style={styles.wide} />
    <QvImageView uri={ORGANIC_LABEL_URL} resizeMode="contain" style={styles.label} />
  </>
);

/**
 * `wide` fixes only the height and leaves the width to the parent; `label` is a square of 50 that
 * centres itself.
 */
const styles = StyleSheet.create({
  wide: { height: 100 },
  label: { width: 50, height: 50, alignSelf: 'center' },
});
