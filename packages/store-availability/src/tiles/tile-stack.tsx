/*
 * Draws the availability lines at the foot of one product tile. The hook loads the hints for a
 * `wob`; they become one line each, in the order online, delivery, pickup, and each line gets a
 * link that opens the map for the same `wob`.
 */
import { deepEqual } from '@qv/core';
import { memo } from 'react';
import { View } from 'react-native';
import { AvailabilityItem } from '../hints/availability-item';
import type { AvailabilityHintModel } from '../hints/hint';
import { LoadingAvailabilityHint } from '../hints/loading-hint';
import { LinkToMap } from '../maps/link-to-map';
import { openStoreAvailabilityMap } from '../maps/open-maps';
import { useTileViewModel } from './view-model';

/** The lines at the bottom of a product tile. */
export const TileStack = memo(function TileStack({ wob }: { wob: number }) {
  const { onlineHint, deliveryHint, pickupHint, isLoading } = useTileViewModel(wob);
  // `isLoading` counts only while the online or pickup hint is missing, so hints already there
  // stay on screen during a further load. A missing delivery hint holds nothing back.
  if (!onlineHint || !pickupHint) return isLoading ? <TileStackLoading /> : null;
  return (
    <View>
      <TileLine hint={onlineHint} wob={wob} />
      {!!deliveryHint?.code && <TileLine hint={deliveryHint} wob={wob} />}
      <TileLine hint={pickupHint} wob={wob} />
    </View>
  );
});

/**
 * Compared by content, so a hint built anew with equal values draws nothing. The link is made in
 * here because its handler is a new function each time.
 */
const TileLine = memo(function TileLine({ hint, wob }: { hint: AvailabilityHintModel; wob: number }) {
  const link = <LinkToMap handlePress={() => openStoreAvailabilityMap(wob, 'basic')} />;
  return <AvailabilityItem {...hint} linkToMap={link} />;
}, deepEqual);

export function TileStackLoading() {
  return (
    <View>
      <LoadingAvailabilityHint />
      <LoadingAvailabilityHint numberOfLines={2} />
    </View>
  );
}
