/*
 * Checks that what a slide remembers belongs to its content and not to its position, by rendering
 * one list and then replacing it with another.
 */
import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { byContentId, Slider, type SliderItemProps } from './slider';

/**
 * State keeps the contentId of the first render, so an instance reused for other content would say
 * "b remembers a".
 */
function Slide({ item: { data } }: SliderItemProps<{ contentId: string }>) {
  const [remembered] = useState(data.contentId);
  return <Text>{`${data.contentId} remembers ${remembered}`}</Text>;
}

const slider = (contentIds: string[]) => (
  <Slider
    data={{ items: contentIds.map(contentId => ({ type: 'QVTeaser', data: { contentId } })) }}
    ItemRenderComponent={Slide}
    keyExtractor={byContentId}
  />
);

// In the second case "a" moves and is doubled, which gives the keys c, a and a-2.
test.each([
  [['a'], ['b']],
  [
    ['a', 'b'],
    ['c', 'a', 'a'],
  ],
])('when %j is refreshed to %j, no slide inherits from the one that stood in its place', (before, after) => {
  render(slider(before));
  screen.rerender(slider(after));
  expect(screen.getAllByText(/remembers/).map(({ props }) => props.children)).toEqual(
    after.map(id => `${id} remembers ${id}`),
  );
});
