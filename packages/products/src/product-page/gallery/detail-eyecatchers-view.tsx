/*
 * Loads the badges of a product together with the customer's coupon and shows them once both are
 * there. The loader measures each picture, so that a badge with a zoom gets its right height from
 * the start. The result is shared under a key and can outlast a page; a press on the coupon
 * therefore looks up the scroll function in a module variable, which the mounted view keeps up to
 * date.
 */
import { QvImageView, SafePart, useLifecycle, useShared } from '@qv/core';
import { Pressable } from '@qv/design-system';
import { type DetailEmbeddingProps, getDetailpageCouponEyecatcher, type ScrollAnchor } from '@qv/integration';
import { Image, StyleSheet, View } from 'react-native';
import type { Eyecatcher as ProductEyecatcher } from '../../data/tile-product';
import { NotificationLayer, useLayerState } from '../../notification-layer/notification-layer';

const WIDTH = 50;
/**
 * A picture of 100 by 120 gets 50 * 120 / 100 = 60; one of 100 by 200 would get 100 and is held at
 * 80.
 */
const MOST_HEIGHT = 80;

// The coupon badge is cached with its press action, and outlives the page that loaded it.
let scrollShownPage: ((anchor: ScrollAnchor) => void) | undefined;

/** The height that keeps the picture's shape; nothing if its size can't be read. */
const loadImage = (src: string) =>
  Image.getSize(src).then(
    ({ width, height }) => (height ? Math.min((WIDTH * height) / width, MOST_HEIGHT) : undefined),
    () => undefined,
  );

async function eyecatcherLoader(product: DetailEmbeddingProps, eyecatchers: readonly ProductEyecatcher[]) {
  // Coupon and sizes load side by side, and the slowest decides when they show. A picture that
  // can't be measured doesn't hold up the rest, as loadImage turns its failure into undefined. The
  // callback reads the variable at the press, not now.
  const [coupon, measuredEyecatchers] = await Promise.all([
    getDetailpageCouponEyecatcher(product, () => scrollShownPage?.('coupon')),
    Promise.all(eyecatchers.map(async eyecatcher => ({ ...eyecatcher, height: await loadImage(eyecatcher.src) }))),
  ]);
  return { coupon, measuredEyecatchers };
}

/**
 * An unmeasured height falls back to the width, which gives a square of 50 by 50.
 */
function Eyecatcher({ src, alt, zoomSrc, height = WIDTH }: ProductEyecatcher & { height?: number }) {
  const { open, openLayer, closeLayer } = useLayerState(false);
  const picture = { accessibilityLabel: alt, resizeMode: 'contain' } as const;
  // Without a larger picture there is nothing to open: the badge is no button and has a fixed
  // height, whatever was measured.
  if (!zoomSrc) return <QvImageView {...picture} uri={src} accessible={false} style={styles.plain} />;
  return (
    <View>
      <Pressable accessibilityRole="button" accessibilityLabel={alt} onPress={openLayer}>
        <QvImageView uri={src} resizeMode="contain" style={{ width: WIDTH, height }} />
      </Pressable>
      <NotificationLayer open={open} closeLayer={closeLayer}>
        <QvImageView {...picture} uri={zoomSrc} accessible style={styles.enlarged} />
      </NotificationLayer>
    </View>
  );
}

export interface DetailEyecatchersViewProps {
  eyecatchers?: readonly ProductEyecatcher[];
  apiProduct: DetailEmbeddingProps;
  scrollToAnchor: (anchor: ScrollAnchor) => void;
}

/** The product's badges and the customer's coupon for it. They appear together, so that none of them jumps. */
export function DetailEyecatchersView({ eyecatchers = [], apiProduct, scrollToAnchor }: DetailEyecatchersViewProps) {
  // Runs again with a new scroll function, so that a cached coupon doesn't call the one of an
  // earlier page.
  useLifecycle(() => {
    scrollShownPage = scrollToAnchor;
  }, [scrollToAnchor]);
  // The key holds the product and the addresses of its badges, so a change in either loads anew.
  // Until then data is missing and nothing is drawn.
  const { data } = useShared(
    ['detailEyecatchers', apiProduct.wob, eyecatchers.map(({ src }) => src).join('')],
    () => eyecatcherLoader(apiProduct, eyecatchers),
    { reloadOnReturn: true },
  );
  return (
    <>
      {data?.measuredEyecatchers.map(eyecatcher => (
        <Eyecatcher key={eyecatcher.src} {...eyecatcher} />
      ))}
      {data?.coupon && (
        <View style={styles.coupon}>
          <SafePart>{data.coupon}</SafePart>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  plain: { width: WIDTH, height: 23 },
  enlarged: { width: 200, height: 200 },
  coupon: { maxWidth: WIDTH },
});
