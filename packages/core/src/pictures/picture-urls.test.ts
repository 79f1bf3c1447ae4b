/*
 * Pins the exact text of picture addresses, including the order of the transformations, and the
 * reading of an id from a path.
 */
import { PRODUCT_IMAGE_DERIVATIVE_M, SEAL_IMAGE_DERIVATIVE } from './derivatives';
import { applyCloudinaryTransformations, parsePublicId } from './picture-urls';

/**
 * Holds the placeholder twice, since only the first one is to be filled.
 */
const template = 'https://images.qv.example/{transformations}/a/{transformations}';
const filled = (transformations: string) => `https://images.qv.example/${transformations}/a/{transformations}`;

// Format, quality, crop and height keep the places of the defaults even when overridden; the other
// fields follow in the order given. Hence h_320 stands before w_320.
test.each([
  [template, PRODUCT_IMAGE_DERIVATIVE_M, filled('f_auto,q_auto,c_fit,h_320,w_320'), false],
  [template, SEAL_IMAGE_DERIVATIVE, filled('f_auto,q_auto,c_fit,h_ih,w_75'), false],
  [
    template,
    { crop: 'crop', width: 800, gravity: 'xy_center', xCoordinate: 750 },
    filled('f_auto,q_auto,c_crop,h_ih,w_800,g_xy_center,x_750'),
    false,
  ],
  ['https://images.qv.example/a', SEAL_IMAGE_DERIVATIVE, 'https://images.qv.example/a', true],
  ['', SEAL_IMAGE_DERIVATIVE, undefined, false],
])('%s with %j', (address, derivative, url, isUnchanged) => {
  expect(applyCloudinaryTransformations(address, derivative)).toEqual([url, isUnchanged]);
});

// With a folder after the prefix the folder is the id; otherwise the file name without its ending.
test.each([
  ['products/pim/123/name.jpg', '123'],
  ['products/pim/name.jpg', 'name'],
  ['elsewhere/name.jpg', ''],
])('%s is the picture "%s"', (path, id) => {
  expect(parsePublicId(`https://images.qv.example/${path}`)).toBe(id);
});
