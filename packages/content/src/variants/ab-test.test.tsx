/*
 * Follows one A/B test through its life on a page: fallback, late group, participation, tap and a
 * group without a variant. The steps build on each other, so their order matters.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { fireEvent, screen } from '@testing-library/react-native';
import { Dimensions, View } from 'react-native';
import { initContent } from '../index';

const variant = (title: string) => ({ modules: [{ type: 'QVCtaButton', data: { title } }] });
const pickUp = {
  type: 'QVAbTest',
  data: {
    testId: 'pick-up',
    variants: { a: variant('Variante A'), b: variant('Variante B') },
    fallback: variant('Für alle'),
  },
};

test('a group that comes late brings its variant, and whoever sees it takes part', async () => {
  startCore();
  initContent();
  const host = startHost({
    routes: {
      'GET /content/api/module/by-identifier/:root/:id': { type: 'ContentContainer', data: { modules: [pickUp] } },
    },
  });
  // The promise stays open until tellGroup is called, which leaves time to see the fallback first.
  let tellGroup = (_group: string) => {};
  const group = new Promise<string>(resolve => {
    tellGroup = resolve;
  });
  jest.spyOn(host.modules.CustomerEngagement, 'getAbTestGroup').mockReturnValue(group);
  // The mock reads y anew at each measuring, so the view can be moved between layouts.
  const area = { y: 0 };
  jest
    .spyOn(
      View.prototype as unknown as { measureInWindow: (answer: (...area: number[]) => void) => void },
      'measureInWindow',
    )
    .mockImplementation(answer => answer(0, area.y, 100, 200));
  host.show('ContentContainer', { contentID: 'ab-test' });

  expect(await screen.findByText('Für alle')).toBeOnTheScreen();
  tellGroup('b');
  expect(await screen.findByText('Variante B')).toBeOnTheScreen();
  expect(screen.queryByText('Für alle')).toBeNull();

  const layOut = () => fireEvent(screen.getByTestId('ab-test-view'), 'layout');
  const participations = () => host.calls('TrackingApi', 'trackAbTestParticipation');
  // Exactly 100 of 200 points are visible, and a share of 0.5 is not enough; one point higher
  // makes it 0.505.
  area.y = Dimensions.get('window').height - 100;
  await layOut();
  expect(participations()).toEqual([]);
  area.y -= 1;
  await layOut();
  expect(participations()).toEqual([['pick-up', 'b']]);

  // The first point becomes the start of the touch, the second its end.
  const touch = async (...ends: [x: number, y: number][]) => {
    for (const [index, [pageX, pageY]] of ends.entries()) {
      await fireEvent(screen.getByTestId('ab-test-view'), index ? 'touchEnd' : 'touchStart', {
        nativeEvent: { changedTouches: [{ pageX, pageY }] },
      });
    }
  };
  // A move of 6 and 8 spans 10 points and is no tap; 5 and 8 span about 9.4 and are one.
  await touch([50, 50], [56, 58]);
  expect(host.calls('TrackingApi', 'trackAbTestClick')).toEqual([]);
  await touch([50, 50], [55, 58]);
  expect(host.calls('TrackingApi', 'trackAbTestClick')).toEqual([['pick-up']]);

  // There is no variant "c", so the fallback returns, and it adds no participation.
  host.setAbTestGroups({ 'pick-up': 'c' });
  expect(await screen.findByText('Für alle')).toBeOnTheScreen();
  expect(participations()).toHaveLength(1);
});
