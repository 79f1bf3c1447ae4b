/*
 * Checks which picture or placeholder is on the screen before and after an address has been tried.
 * React Native's `Image` is spied on, so nothing is loaded, and the fake clock decides when the
 * answers arrive.
 */
import { QvImageView } from '@qv/core';
import { passTime } from '@qv/host-simulator/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import type { PaybackCoupon, QvCoupon } from '../coupon/coupon';
import { HeroImage } from './hero-image';
import { CouponImagePlaceholder, HeroImagePlaceholder } from './placeholders';
import { QvCouponImage } from './qv-coupon-image';

jest.useFakeTimers();
// Takes the spies off `Image` again, so that each test sets its own answers.
afterEach(() => jest.restoreAllMocks());

const url = 'https://pictures.example/tea';
/**
 * Gives the kinds of view on the screen in the order of this list, however often each is drawn.
 */
const drawn = () =>
  [QvImageView, CouponImagePlaceholder, HeroImagePlaceholder].filter(view => screen.UNSAFE_queryByType(view));

// In the first row the fetch would fail, so a picture there proves that a cached address isn't
// fetched.
test.each([
  ['is cached', { [url]: 'disk' as const }, () => Promise.reject(new Error('Offline')), QvImageView],
  ['can be fetched', {}, async () => true, QvImageView],
  ['is refused', {}, async () => false, CouponImagePlaceholder],
  ['fails', {}, () => Promise.reject(new Error('Offline')), CouponImagePlaceholder],
])("an own coupon's picture that %s", async (_, cache, prefetch, view) => {
  jest.spyOn(Image, 'queryCache').mockResolvedValue(cache);
  jest.spyOn(Image, 'prefetch').mockImplementation(prefetch);
  render(<QvCouponImage coupon={{ images: { couponImageUrl: url } } as QvCoupon} />);
  // Even a cached picture starts as a placeholder, because the cache answers asynchronously.
  expect(drawn()).toEqual([CouponImagePlaceholder]);
  // Lets the pending promises settle without moving the clock.
  await passTime(0);
  expect(drawn()).toEqual([view]);
});

test('the wide picture waits for its place, then for its proportions', async () => {
  // The size arrives 100 ms late: 900 by 300, hence the proportion of 3 below.
  jest.spyOn(Image, 'getSize').mockImplementation((_, answer) => void setTimeout(() => answer?.(900, 300), 100));
  render(<HeroImage coupon={{ images: { heroImageUrl: url } } as PaybackCoupon} />);
  // Without a width, not even the placeholder is drawn.
  expect(drawn()).toEqual([]);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 360 } } });
  expect(screen.UNSAFE_getByType(HeroImagePlaceholder).props).toEqual({ width: 360, height: 180 });
  await passTime(100);
  expect(screen.UNSAFE_getByType(QvImageView).props).toMatchObject({ uri: url, style: { aspectRatio: 3 } });
});
