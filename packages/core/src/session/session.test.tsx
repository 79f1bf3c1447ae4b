/*
 * Checks that answers reach only the customer and question they were asked for, first with a bare
 * loader, then with a view that uses the hook. Each test holds its answers back, so it can give
 * them late or in the wrong order.
 */
import { customers, startHost } from '@qv/host-simulator/testing';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { Text } from 'react-native';
import { startCore } from '../start';
import { createLoader } from './loader';
import { useLoad } from './use-load';

beforeAll(startCore);

/** Answers that the test gives by hand, in the order of the questions. */
function createQuestions() {
  const answers: ((text: string) => void)[] = [];
  return {
    answers,
    ask: () =>
      new Promise<string>(resolve => {
        answers.push(resolve);
      }),
  };
}

test("a load that a logout overtakes starts again, and the former customer's answer is dropped", async () => {
  const host = startHost({ customer: customers.anna });
  const { answers, ask } = createQuestions();
  const onResult = jest.fn();
  const loader = createLoader({ load: ask, onResult });
  loader.start();
  host.logOut();
  // The logout has asked a second time, so index 1 is the new session's question and index 0 is
  // Anna's, answered last on purpose.
  answers[1]?.('nobody');
  answers[0]?.('Anna');
  await act(async () => {});
  expect(onResult.mock.calls).toEqual([['nobody']]);
  // The accepted answer ended the loader's subscription, so a change of country asks nothing more
  // and the count stays at 2.
  host.setLocale('de-AT');
  expect(answers).toHaveLength(2);
});

function Orders({ load, year = 2025 }: { load: () => Promise<string>; year?: number }) {
  const { data = 'nothing', loading, reload } = useLoad(load, [year]);
  return <Text onPress={reload}>{`${data} ${loading}`}</Text>;
}

test('a view forgets at once what belongs to another customer or question, but keeps the page while it reloads', async () => {
  const host = startHost({ customer: customers.anna });
  const { answers, ask } = createQuestions();
  const { rerender } = render(<Orders load={ask} />);
  await act(async () => answers[0]?.('parcel'));
  expect(screen.getByText('parcel false')).toBeTruthy();
  await userEvent.press(screen.getByText('parcel false'));
  expect(screen.getByText('parcel true')).toBeTruthy();
  host.logOut();
  expect(screen.getByText('nothing true')).toBeTruthy();
  // This answers the reload that Anna pressed for. The logout has since asked question 2, so the
  // view goes on waiting for that one.
  await act(async () => answers[1]?.('parcel'));
  expect(screen.getByText('nothing true')).toBeTruthy();
  await act(async () => answers[2]?.('letter'));
  expect(screen.getByText('letter false')).toBeTruthy();
  // Another year makes a new question, so the letter disappears in the same render, before any
  // answer.
  rerender(<Orders load={ask} year={2024} />);
  expect(screen.getByText('nothing true')).toBeTruthy();
});
