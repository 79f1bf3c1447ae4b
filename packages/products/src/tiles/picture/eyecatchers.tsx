import { useEffect, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { QvImageView } from '@qv/core';
import type { Eyecatcher } from '../../data/tile-product';
import { NotificationLayer, useLayerState } from '../../notification-layer/notification-layer';
import { ConditionalPressable } from '../press/conditional-pressable';
import { useScreenReaderEnabled } from '../press/screen-reader';

const width = 50;

interface MeasuredEyecatcher extends Eyecatcher { height?: number }

const measure = (eyecatcher: Eyecatcher) => new Promise<MeasuredEyecatcher>(resolve => {
  const finish = (height?: number) => resolve({ ...eyecatcher, height });
  Image.getSize(eyecatcher.src, (naturalWidth, naturalHeight) => finish((width * naturalHeight) / naturalWidth || undefined), () => finish());
});

function ZoomableEyecatcher({ src, alt, zoomSrc, height = width }: MeasuredEyecatcher) {
  const isScreenReaderEnabled = useScreenReaderEnabled();
  const { open, openLayer, closeLayer } = useLayerState(false);
  return (
    <>
      <ConditionalPressable renderPressable={!isScreenReaderEnabled} accessibilityRole="button" accessibilityLabel={alt} onPress={openLayer}>
        <QvImageView uri={src} accessibilityLabel={alt} resizeMode="contain" style={{ width, height: Math.min(height, 80) }} />
      </ConditionalPressable>
      <NotificationLayer open={open} closeLayer={closeLayer}>
        <QvImageView uri={zoomSrc} accessible accessibilityLabel={alt} resizeMode="contain" style={styles.zoomed} />
      </NotificationLayer>
    </>
  );
}

/** The badges on a product's picture, such as seals. They appear together, once the place that they need is known. */
export function TileEyecatchersView({ eyecatchers }: { eyecatchers: readonly Eyecatcher[] }) {
  const [measured, setMeasured] = useState<readonly MeasuredEyecatcher[]>([]);
  // A tile makes its list anew at every drawing.
  const content = JSON.stringify(eyecatchers);
  useEffect(() => {
    let isWanted = true;
    void Promise.all((JSON.parse(content) as Eyecatcher[]).map(measure)).then(list => { if (isWanted) setMeasured(list); });
    return () => { isWanted = false; };
  }, [content]);
  return measured.map(eyecatcher => (eyecatcher.zoomSrc
    ? <ZoomableEyecatcher key={eyecatcher.src} {...eyecatcher} />
    : <QvImageView key={eyecatcher.src} uri={eyecatcher.src} accessible={false} accessibilityLabel={eyecatcher.alt} resizeMode="contain" style={styles.badge} />));
}

const styles = StyleSheet.create({ badge: { width, height: 23 }, zoomed: { width: 200, height: 200 } });
