/*
 * Checks which picture is chosen for a banner's width and the screen's density.
 */
import { PixelRatio } from 'react-native';
import { getImageDimensions } from './banner-picture';

const image = (url: string) => ({ url, width: 600, height: 320 });
const mobile = {
  pixelRatio1x: image('1'),
  pixelRatio2x: image('2'),
  pixelRatio3x: image('3'),
  pixelRatio4x: image('4'),
};

// Density is rounded first: 411 * 3 / 600 is 2.055, hence picture 2. At 200 points and density 1
// the result rounds to 0, which has no picture, so the largest steps in.
test.each([
  [360, 3, '2'],
  [411, 2.625, '2'],
  [360, 1, '1'],
  [200, 1, '4'],
  [800, 2, '3'],
  [1280, 3, '4'],
])('a banner of %d points at density %d shows picture %s', (width, density, url) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(density);
  expect(getImageDimensions({ mobile }, width)?.url).toBe(url);
});
