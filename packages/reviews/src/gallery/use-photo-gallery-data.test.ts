/*
 * Runs the gallery hook against the simulated host and reads its requests from the recorded
 * network calls.
 */
import { startCore } from '@qv/core';
import { passTime, startHost } from '@qv/host-simulator/testing';
import { act, renderHook } from '@testing-library/react-native';
import { startReviews } from '../start';
import { usePhotoGalleryData } from './use-photo-gallery-data';

test('asks for each page once and in order, and for none after an empty one', async () => {
  jest.useFakeTimers();
  startCore();
  startReviews();
  const host = startHost();
  const { result } = renderHook(() => usePhotoGalleryData('649007'));
  // Nine pages are wanted at once, yet the hook loads the next only when the last has arrived.
  act(() => result.current.setSize(9));
  for (let turn = 0; turn < 5; turn++) await passTime(1000);

  // The page at offset 20 has no reviews and ends the list, with six wishes left.
  expect(host.calls('Network', 'GET').map(([url]) => String(url).split('offset=')[1])).toEqual(['0', '10', '20']);
  const { reviewDetailData, photoGalleryData, hasMore } = result.current;
  expect([reviewDetailData.length, hasMore]).toEqual([12, false]);
  expect(photoGalleryData).toHaveLength(reviewDetailData.flatMap(review => review.photos).length);
});
