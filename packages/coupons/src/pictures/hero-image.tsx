/*
 * Draws the picture once two answers are in: the width from the layout and the proportions from
 * the image's size. With the width alone, a placeholder half as high as it is wide holds the
 * place.
 */
import { QvImageView } from '@qv/core';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import type { PaybackCoupon } from '../coupon/coupon';
import { HeroImagePlaceholder } from './placeholders';

/** The wide picture of a PAYBACK coupon, as high as its own proportions make it. */
export function HeroImage({ coupon }: { coupon: PaybackCoupon }) {
  const uri = coupon.images.heroImageUrl;
  // Only the first address is measured; a later one changes the picture but keeps these
  // proportions.
  const [firstUri] = useState(uri);
  const [aspectRatio, setAspectRatio] = useState<number>();
  const [width, setWidth] = useState(0);

  useEffect(() => {
    if (!firstUri) return;
    // After a failure, or a height of 0, the placeholder stays.
    Image.getSize(
      firstUri,
      (pixelsWide, pixelsHigh) => setAspectRatio(pixelsHigh > 0 ? pixelsWide / pixelsHigh : undefined),
      () => {},
    );
  }, [firstUri]);

  const picture = aspectRatio ? (
    <QvImageView accessible uri={uri} style={{ aspectRatio }} />
  ) : (
    <HeroImagePlaceholder width={width} height={width / 2} />
  );
  // The outer view is drawn even when empty, since its layout is what tells the width.
  return <View onLayout={event => setWidth(event.nativeEvent.layout.width)}>{uri && width > 0 ? picture : null}</View>;
}
