import { QvImageView } from '@qv/core';
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { QvCoupon } from '../coupon/coupon';
import { CouponImagePlaceholder } from './placeholders';

async function isLoadable(url: string): Promise<boolean> {
  try {
    const cached = await Image.queryCache?.([url]);
    return Boolean(cached?.[url]) || (await Image.prefetch(url));
  } catch {
    return false;
  }
}

/** Takes 0.35 of a row. The placeholder stays until the picture is known to load. */
export function QvCouponImage({ coupon }: { coupon: QvCoupon }) {
  const uri = coupon.images.couponImageUrl;
  const [firstUri] = useState(uri);
  const [loadable, setLoadable] = useState(false);
  useEffect(() => {
    void isLoadable(firstUri).then(setLoadable);
  }, [firstUri]);
  return loadable ? <CouponPicture uri={uri} /> : <Placeholder />;
}

export function CouponPicture({ uri, accessible }: { uri?: string; accessible?: boolean }) {
  return (
    <View style={styles.place}>
      <QvImageView uri={uri} accessible={accessible} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

function Placeholder() {
  return (
    <View style={styles.place}>
      <View style={styles.picture}>
        <CouponImagePlaceholder width="100%" height="100%" preserveAspectRatio="xMidYMid meet" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { flex: 0.35, alignSelf: 'stretch', marginRight: 10 },
  // Out of the flow: a share of the height counts only there when the row grows with its texts.
  picture: { position: 'absolute', top: '5%', width: '100%', height: '90%' },
});
