/*
 * Draws a product's badges in one of two ways, depending on whether an eyecatcher has a zoomSrc.
 * With one, the badge measures its picture and opens a larger one in a NotificationLayer when
 * pressed; without one, it is a plain picture of fixed size that a screen reader passes over.
 * While a screen reader runs, the first kind can't be pressed either and is only a picture with
 * its label.
 */
import { QvImageView } from '@qv/core';
import { useScreenReaderEnabled } from '@qv/design-system';
import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { Eyecatcher } from '../../data/tile-product';
import { NotificationLayer, useLayerState } from '../../notification-layer/notification-layer';
import { ConditionalPressable } from '../press/conditional-pressable';

const width = 50;
const mostHeight = 80;

/** Badges are as wide as each other and as high as their picture asks for; square until that is known. */
function useBadgeHeight(src: string) {
  const [height, setHeight] = useState(width);
  useEffect(() => {
    // A picture of 100 by 120 gets 50 * 120 / 100 = 60; one of 100 by 300 would get 150 and stops
    // at 80. A size of 0 by 0 gives NaN, which falls back to the square 50.
    const adapt = (naturalWidth: number, naturalHeight: number) =>
      setHeight(Math.min((width * naturalHeight) / naturalWidth || width, mostHeight));
    // A picture that can't be measured keeps the height it has, as the failure is swallowed.
    Image.getSize(src, adapt, () => {});
  }, [src]);
  return height;
}

function ZoomableEyecatcher({ src, alt, zoomSrc }: Eyecatcher) {
  const height = useBadgeHeight(src);
  const isScreenReaderEnabled = useScreenReaderEnabled();
  const { open, openLayer, closeLayer } = useLayerState(false);
  return (
    <>
      <ConditionalPressable
        renderPressable={!isScreenReaderEnabled}
        accessibilityRole="button"
        accessibilityLabel={alt}
        onPress={openLayer}
      >
        <QvImageView uri={src} accessibilityLabel={alt} resizeMode="contain" style={{ width, height }} />
      </ConditionalPressable>
      <NotificationLayer open={open} closeLayer={closeLayer}>
        <QvImageView uri={zoomSrc} accessible accessibilityLabel={alt} resizeMode="contain" style={styles.zoomed} />
      </NotificationLayer>
    </>
  );
}

/** The badges on a product's picture, such as seals. */
export const TileEyecatchersView = ({ eyecatchers }: { eyecatchers: readonly Eyecatcher[] }) =>
  eyecatchers.map(eyecatcher =>
    eyecatcher.zoomSrc ? (
      <ZoomableEyecatcher key={eyecatcher.src} {...eyecatcher} />
    ) : (
      <QvImageView
        key={eyecatcher.src}
        uri={eyecatcher.src}
        accessible={false}
        accessibilityLabel={eyecatcher.alt}
        resizeMode="contain"
        style={styles.badge}
      />
    ),
  );

const styles = StyleSheet.create({ badge: { width, height: 23 }, zoomed: { width: 200, height: 200 } });
