/*
 * Checks the simulated image loading from both sides: React Native's static `Image` calls, and the
 * load events of the core's image view.
 */
import { QvImageView } from '@qv/core';
import { render } from '@testing-library/react-native';
import { Image } from 'react-native';
import { sealUrl } from '../pictures';

const seal = sealUrl('Bio', 'leaf');
const missing = 'https://images.qv.example/nothing';

test('a sample picture has a size and is cached once it was fetched; any other fails', async () => {
  // Empty only because the Jest setup forgets cached pictures before each test.
  expect(await Image.queryCache?.([seal])).toEqual({});
  expect(await Image.prefetch(seal)).toBe(true);
  await expect(Image.prefetch(missing)).rejects.toThrow();
  expect(await Image.queryCache?.([seal, missing])).toEqual({ [seal]: 'disk/memory' });
  expect((await Image.getSize(seal)).width).toBeGreaterThan(0);
  await expect(Image.getSize(missing)).rejects.toThrow();
});

test("the host's picture says whether it has loaded", () => {
  const heard: string[] = [];
  const show = (uri: string) => (
    <QvImageView uri={uri} onLoad={() => heard.push('load')} onError={() => heard.push('error')} />
  );
  render(show(seal));
  // A second tree, apart from the seal's. Drawing it again with the same address must not report
  // again, hence one `error`.
  const { rerender } = render(show(missing));
  rerender(show(missing));
  expect(heard).toEqual(['load', 'error']);
});
