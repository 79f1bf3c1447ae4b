/*
 * Orders the blocks at the foot of the page: the lent sections, the price promise after the first
 * of them, and the reviews, which come last or, in group b, first.
 */
import { useAbTest } from '@qv/core';
import { View as PaddedView, theme } from '@qv/design-system';
import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import { ContentModule } from '../../categories/content-module';
import { REVIEWS_FIRST_TEST } from '../ab-tests';
import type { DetailPageViewModel } from '../view-model';
import { AnchorBlock } from './anchor-block';

interface BottomEmbeddingsProps extends Pick<DetailPageViewModel, 'bottomEmbeddings' | 'review' | 'showFennlo'> {
  reviewTarget: Ref<View>;
}

export function BottomEmbeddings({ bottomEmbeddings, review, showFennlo, reviewTarget }: BottomEmbeddingsProps) {
  const { group } = useAbTest(REVIEWS_FIRST_TEST);
  // Drawn even when there are no reviews, so the page has a target to scroll to.
  const reviews = (
    <AnchorBlock key="review-block" ref={reviewTarget} anchor="review" spacing={betweenModules} style={styles.reviews}>
      {review}
    </AnchorBlock>
  );
  const pricePromise = showFennlo && (
    <PaddedView key="price-promise">
      <ContentModule identifier="fennlobanner" />
    </PaddedView>
  );
  const [first, ...further] = bottomEmbeddings;
  // Sections A and B give A, promise, B. With no sections `first` is undefined and the promise, if
  // shown, is alone; React draws nothing for undefined or false.
  const sections = [first, pricePromise, ...further];
  // One list with keys: when the group arrives, the reviews move and don't load anew.
  return group === 'b' ? [reviews, ...sections] : [...sections, reviews];
}

const betweenModules = theme.dimension.spacing.betweenModules.value;

// The block brings its own space, in place of the page's.
const styles = StyleSheet.create({ reviews: { marginTop: -betweenModules } });
