/*
 * Drives the repeated questions on a fake clock and records when each one is asked. The module's
 * table of questions and its random spread last for the whole run, so times are checked as ranges
 * or against each other, not as fixed values.
 */
import { passTime, startHost } from '@qv/host-simulator/testing';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { AppState, type AppStateStatus, Text } from 'react-native';
import { HttpError } from '../http/failures';
import { createListeners } from '../listeners';
import { registerComponent } from '../screens/register';
import { unlistedScreen } from '../screens/screen-keys';
import { useLoad } from '../session/use-load';
import { startCore } from '../start';
import { mayHeal, useAskAgain } from './use-ask-again';

jest.useFakeTimers();
const appStates = createListeners<AppStateStatus>();
// App states come from the tests through this list, and whatever the code subscribes is added to
// it.
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, hear) => ({ remove: appStates.add(hear) }));

beforeAll(startCore);
let host: ReturnType<typeof startHost>;
let asked: [question: string, seconds: number][];
beforeEach(() => {
  host = startHost();
  asked = [];
});

/**
 * The time is noted when the request begins, in seconds since this function was made; the request
 * then lasts the given number of seconds.
 */
const createAsk = (question: string, seconds = 0) => {
  const startedAt = Date.now();
  return async () => {
    asked.push([question, (Date.now() - startedAt) / 1000]);
    await new Promise(resolve => setTimeout(resolve, seconds * 1000));
  };
};

test('asks after growing pauses that begin when the last request has ended, until nothing is missing', async () => {
  const ask = createAsk('prices', 2);
  const { rerender } = renderHook((isMissing: boolean) => useAskAgain(isMissing, ask, 'prices'), {
    initialProps: true,
  });
  await passTime(2_400_000);
  const pauses = asked.map(([, at], index) => at - (asked[index - 1]?.[1] ?? -2) - 2);
  const [first = 0] = pauses;
  // The first pause is 5 seconds times a spread of 0.8 to 1.2, so 4 to 6, with 0.3 to spare on
  // both sides.
  expect(first).toBeGreaterThan(3.7);
  expect(first).toBeLessThan(6.3);
  // Doubling gives 1, 2, 4, 8, 16 and 32 times the first pause, then stops at 60 times, which is
  // 300 seconds against 5.
  for (const [index, pause] of pauses.entries()) expect(pause).toBeCloseTo(first * Math.min(2 ** index, 60), 0);
  rerender(false);
  const { length } = asked;
  await passTime(600_000);
  expect(asked).toHaveLength(length);
});

test('views of one question ask once, and what failed at nearly the same time is asked together', async () => {
  const ask = ['prices', 'prices', 'hearts'].map(question => createAsk(question));
  const show = (index: number, question: string) => renderHook(() => useAskAgain(true, ask[index] ?? fail, question));
  show(0, 'prices');
  show(1, 'prices');
  await passTime(500);
  // Hearts starts half a second later with a pause of the same length. With a spread of 1, prices
  // rings at 5 seconds, and hearts counts as nearly due from 0.5 + 3.75 = 4.25, so it is asked
  // along.
  show(2, 'hearts');
  await passTime(7000);
  expect(asked).toEqual([
    ['prices', expect.any(Number)],
    ['hearts', asked[0]?.[1]],
  ]);
});

test('the pauses also grow for a store that misses nothing while it loads, beside other questions', async () => {
  const [askForCoupons, askForPrices] = [createAsk('coupons', 20), createAsk('prices')];
  renderHook(() => useAskAgain(true, askForPrices, 'prices'));
  renderHook(() => {
    const [isMissing, setIsMissing] = useState(true);
    const load = async () => {
      // Stops missing the answer while the request runs, as a store does that clears its error on
      // loading.
      setIsMissing(false);
      await askForCoupons();
      setIsMissing(true);
    };
    useAskAgain(isMissing, load, 'coupons');
  });
  for (let second = 0; second < 300; second += 1) await passTime(1000);
  // With a spread of 1, the questions come at about 5, 35, 75, 135 and 235 seconds. If the pause
  // began anew each time, there would be one every 25 seconds, twelve in all.
  expect(asked.filter(([question]) => question === 'coupons').length).toBeLessThan(7);
});

const leaveApp = () => act(() => appStates.tell('background'));
test.each([
  ['the screen', () => host.open('Cover'), () => act(() => host.close())],
  ['the app', leaveApp, () => act(() => appStates.tell('active'))],
  ['the network', () => host.setOnline(false), () => host.setOnline(true)],
])(
  'while %s is away nothing is asked; its return asks at once, and begins the pauses anew',
  async (_, leave, comeBack) => {
    const ask = createAsk('hearts');
    registerComponent(unlistedScreen('Page'), () => {
      useAskAgain(true, ask, 'hearts');
      return null;
    });
    host.show('Page');
    // Lets the pause grow well beyond its first length, so that the checks after the return can
    // tell a fresh start from a continued one.
    await passTime(60_000);
    asked = [];
    leave();
    await passTime(3_600_000);
    expect(asked).toEqual([]);
    comeBack();
    await passTime(1000);
    expect(asked).toHaveLength(1);
    // A fresh pause lasts 6 seconds at most, so the second question must have come by now.
    await passTime(6000);
    expect(asked).toHaveLength(2);
  },
);

function Offers({ load, onError }: { load: () => Promise<string>; onError: (error: unknown) => void }) {
  const { data, error, loading } = useLoad(load, []);
  useEffect(() => void (error && onError(error)), [error, onError]);
  return <Text>{`${data} ${loading}`}</Text>;
}

test('a load that failed heals without a spinner or another word; a refusal for good is left alone', async () => {
  const answers = [new HttpError(500), new HttpError(500), 'offers'];
  const load = jest.fn(async () => {
    await new Promise(resolve => setTimeout(resolve, 1000));
    const answer = answers.shift();
    if (typeof answer !== 'string') throw answer;
    return answer;
  });
  const onError = jest.fn();
  render(<Offers load={load} onError={onError} />);
  await passTime(1000);
  // The first new attempt falls within these 8 seconds, and the text must show neither loading nor
  // a change meanwhile.
  for (let second = 0; second < 8; second += 0.5) {
    expect(screen.getByText('undefined false')).toBeTruthy();
    await passTime(500);
  }
  await passTime(20_000);
  expect(screen.getByText('offers false')).toBeTruthy();
  expect(onError).toHaveBeenCalledTimes(1);

  answers.push(new HttpError(403));
  render(<Offers load={load} onError={onError} />);
  await passTime(600_000);
  // Three calls for the first view, two failed and one answered, and a single one for the view
  // that was refused.
  expect(load).toHaveBeenCalledTimes(4);
});

test('what may heal is told by the code, also of a failure that was thrown anew', () => {
  const failures = [
    undefined,
    new Error('damaged'),
    new HttpError(500),
    new Error('order', { cause: new HttpError(404) }),
  ];
  expect(failures.map(mayHeal)).toEqual([false, true, true, false]);
});
