// What the tests of the gallery and of its review share.
import { clearSharedCache } from '@qv/core';
import { passTime, type ServiceRequest, type SimulatedHost, startHost } from '@qv/host-simulator/testing';
import { fireEvent, screen } from '@testing-library/react-native';

/** A number, as the product page hands it on. */
export const WOB = 7;
export const GALLERY = 'GET /ratings/api/DE/v2/reviews/:wob/gallery';
const PHOTO_AREA_HEIGHT = 500;

// Reviews are the same for every customer, so they outlast a test's logout.
beforeEach(clearSharedCache);

type Review = { photos: unknown[] } & Record<string, unknown>;

/** A review as the service sends it. */
export const review = (number: number, fields: object = {}, photoCount = 1): Review => ({
  reviewId: `r${number}`,
  photos: Array.from({ length: photoCount }, () => ({})),
  rating: 4,
  author: 'Mira',
  reviewSubmission: 'vor 3 Tagen',
  title: `Titel ${number}`,
  reviewText: 'Riecht gut.',
  isIncentivized: false,
  modules: [],
  ...fields,
});

export const serve = (all: Review[]) => (request: ServiceRequest) => {
  const offset = Number(request.query.get('offset'));
  const reviews = all.slice(offset, offset + 10);
  const photo = { regularSrc: 'https://photos.example/large.jpg', thumbnailSrc: 'https://photos.example/small.jpg' };
  return { reviews, gallerySlider: reviews.flatMap(({ photos }) => photos.map(() => photo)) };
};

export const layOut = (testID: string, width: number, height: number) =>
  fireEvent(screen.getByTestId(testID), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width, height } } });

/** Opens the gallery and lays it out, as the phone would. */
export async function showGallery(host: SimulatedHost, sliderPosition?: number) {
  host.show('ReviewImageGallery', { wob: WOB, sliderPosition });
  await screen.findByTestId('photos');
  layOut('photo-area', 390, PHOTO_AREA_HEIGHT);
  layOut('photos', 358, 450);
  layOut('thumbnails', 390, 72);
  await passTime(100);
}

export async function openGallery(reviews: Review[], { position = 0, routes = {} } = {}) {
  const host = startHost({ routes: { [GALLERY]: serve(reviews), ...routes } });
  await showGallery(host, position);
  return host;
}

/** Scrolls a slider so many items far. */
export function slide(testID: 'photos' | 'thumbnails', items: number) {
  const list = screen.getByTestId(testID);
  const { length } = list.props.getItemLayout(undefined, 0);
  const visible = testID === 'photos' ? length : 390;
  fireEvent.scroll(list, {
    nativeEvent: {
      contentOffset: { x: items * length, y: 0 },
      contentSize: { width: (list.props.data.length - 1) * length + visible, height: 72 },
      layoutMeasurement: { width: visible, height: 72 },
    },
  });
}

export function swipeTo(photo: number) {
  fireEvent(screen.getByTestId('photos'), 'touchStart');
  slide('photos', photo);
}

export async function scrollReview(y: number, reviewHeight = 1000) {
  fireEvent.scroll(screen.getByTestId('review'), {
    nativeEvent: {
      contentOffset: { x: 0, y },
      contentSize: { width: 390, height: PHOTO_AREA_HEIGHT + reviewHeight },
      layoutMeasurement: { width: 390, height: 700 },
    },
  });
  await passTime(200);
}

/** What analytics heard of one kind of event. */
export const heard = (host: SimulatedHost, event: string): Record<string, unknown>[] =>
  host
    .calls('EventTracker', 'trackUserAction')
    .filter(([type]) => type === event)
    .map(([, , , keyword]) => JSON.parse(keyword as string));
