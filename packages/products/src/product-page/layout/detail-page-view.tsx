/*
 * Puts the product page together: the gallery as background, the sections as foreground of one
 * scrolling sheet, and a bar that repeats the buy box's action. `DetailPageView` holds what
 * changes while scrolling, the bar's visibility, and provides the registry of scroll listeners;
 * the rest goes to a memoised page. A scroll event passes from the sheet to the registry's
 * listeners and then to the sticky action's handler. The buy box gets the callback that measures
 * where its action stands.
 */
import { ScrollListenerRegistryContext, useScrollListenerRegistry } from '@qv/core';
import { theme } from '@qv/design-system';
import type { ScrollAnchor } from '@qv/integration';
import { memo, use, useState } from 'react';
import { Dimensions, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { PriceLegend } from '../../price-legend/price-legend';
import { BuyBoxView } from '../buy-box/buy-box-view';
import { PaybackScoreInfoView } from '../buy-box/payback-score-info-view';
import { ProductInformation } from '../descriptions/product-information';
import { DetailImagesView } from '../gallery/detail-images-view';
import { FeedbackBox } from '../notices/feedback-box';
import { useInfantNotification } from '../notices/use-infant-notification';
import type { DetailPageViewModel } from '../view-model';
import { AnchorBlock } from './anchor-block';
import { BottomEmbeddings } from './bottom-embeddings';
import { DetailA11yInformation } from './detail-a11y-information';
import { ParallaxSheet } from './parallax-sheet';
import { ProductBlock } from './product-block';
import { STICKY_ACTION_HEIGHT, StickyAction, useStickyAction } from './sticky-action';
import { useScrollToAnchor } from './use-scroll-to-anchor';

interface DetailPageViewProps extends DetailPageViewModel {
  anchor?: ScrollAnchor;
}
/**
 * `showStickyAction` stays out: as a property it would change with the bar and defeat the memo.
 */
type ScrollingPageProps = DetailPageViewProps & Omit<ReturnType<typeof useStickyAction>, 'showStickyAction'>;

// Memoised, so that the sticky bar comes and goes without the page being drawn again.
const ScrollingPage = memo(function ScrollingPage({
  anchor,
  onScroll,
  measureBuyBoxActionPosition,
  ...page
}: ScrollingPageProps) {
  // Read once, so that the page doesn't jump when the window changes.
  const [maxHeight] = useState(() => Dimensions.get('window').height / 2);
  // Holds the refs of the blocks and scrolls to them. `anchor` is where the launch wants to go;
  // `scrollToAnchor` serves the gallery's badges and the way from the product block to the
  // reviews.
  const { scrollView, targets, scrollToAnchor } = useScrollToAnchor(anchor, maxHeight);
  const registry = use(ScrollListenerRegistryContext);
  // The sheet has one scroll handler, so lent pieces hear of scrolling through the registry. They
  // aren't given the event, just the notice.
  const handleScroll: ScrollViewProps['onScroll'] = event => {
    registry?.notifyScrollListeners();
    onScroll(event);
  };

  const pictures = (
    <DetailImagesView
      {...page.imagesViewModel}
      eyecatchers={page.eyecatchersViewModel}
      topRight={page.topRight}
      apiProduct={page.apiProduct}
      scrollToAnchor={scrollToAnchor}
    />
  );
  // The empty view named top marks where the sections begin, and distances to the blocks count
  // from it. `collapsable={false}` keeps Android from dropping a view that draws nothing itself
  // and then couldn't be measured. The coupon block exists just when there are coupons; without
  // it, scrolling there does nothing.
  const sections = (
    <>
      <View>
        <View ref={targets.top} nativeID="top" collapsable={false} />
        <DetailA11yInformation {...page.a11y} />
        <ProductBlock {...page} scrollToReviewSection={() => scrollToAnchor('review')} />
        <BuyBoxView {...page.buyBoxViewModel} measureBuyBoxActionPosition={measureBuyBoxActionPosition} />
        {page.payback && <PaybackScoreInfoView paybackScoreInfo={page.payback} />}
        {page.coupon.length > 0 && (
          <AnchorBlock ref={targets.coupon} anchor="coupon" spacing={betweenModules.value} style={styles.coupons}>
            {page.coupon}
          </AnchorBlock>
        )}
      </View>
      <ProductInformation descriptionGroup={page.descriptionGroup} seals={page.seals} />
      <BottomEmbeddings {...page} reviewTarget={targets.review} />
      <FeedbackBox onInteraction={() => scrollView.current?.scrollToEnd({ animated: true })} />
      <PriceLegend />
    </>
  );
  return (
    <ParallaxSheet
      ref={scrollView}
      maxHeight={maxHeight}
      onScroll={handleScroll}
      contentContainerStyle={styles.sections}
      background={pictures}
      foreground={sections}
    />
  );
});

export function DetailPageView(page: DetailPageViewProps) {
  // The bar's visibility changes here, above the memo. The remaining values have to keep their
  // identity between drawings, or the whole page is drawn again when the bar comes or goes.
  const { showStickyAction, ...sticky } = useStickyAction();
  // One registry surrounds page and bar, so a lent action can listen to the scrolling in both
  // places.
  const registry = useScrollListenerRegistry();
  useInfantNotification(page.notification);
  return (
    <ScrollListenerRegistryContext value={registry}>
      <View style={styles.page}>
        <ScrollingPage {...page} {...sticky} />
        <StickyAction show={showStickyAction}>{page.buyBoxViewModel.action}</StickyAction>
      </View>
    </ScrollListenerRegistryContext>
  );
}

const { betweenModules, screenHorizontal } = theme.dimension.spacing;

/**
 * The padding at the bottom is as high as the bar, so the bar doesn't cover the end of the page.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: theme.palette.backgroundPage.hex },
  coupons: { paddingHorizontal: screenHorizontal.value },
  sections: { gap: betweenModules.value, paddingBottom: STICKY_ACTION_HEIGHT },
});
