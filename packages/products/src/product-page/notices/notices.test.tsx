/*
 * Tests the infant notice and the feedback box against a simulated host, with storage deciding
 * whether either is shown. The shared cache is cleared before each test, but module state lives
 * on, so the order of the feedback tests matters.
 */
import { clearSharedCache, Storage, startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { act, render, renderHook, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { FeedbackBox } from './feedback-box';
import { useInfantNotification } from './use-infant-notification';

const question = 'Wie findest Du diese Produktseite?';

/**
 * The empty act lets the pending storage reads and requests settle before anything is checked.
 */
async function showBox(onInteraction = () => {}) {
  render(<FeedbackBox onInteraction={onInteraction} />);
  await act(async () => {});
}

beforeAll(startCore);
beforeEach(clearSharedCache);

test("a product's notice is shown until the customer has confirmed one", async () => {
  startHost();
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  // No notice gives no alert, the second is shown but left unconfirmed, and so the third appears
  // too. Confirming it sets the flag that keeps the fourth away.
  for (const title of [undefined, 'Übersehen', 'Bestätigt', 'Zu spät']) {
    renderHook(() => useInfantNotification(title ? { title, text: 'Stillen ist das Beste.' } : undefined));
    await act(async () => {});
    if (title === 'Bestätigt') alert.mock.lastCall?.[2]?.[0]?.onPress?.();
  }
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Übersehen', 'Bestätigt']);
});

// Austria is ruled out by its country, Germany by the stored flag. In both cases not even the
// configuration may be requested.
test.each([
  ['de-AT', false],
  ['de-DE', true],
])('no feedback is asked for in %s when it was given before: %s', async (locale, wasGiven) => {
  const host = startHost({ locale });
  Storage.store('feedbackBox-v1', wasGiven);
  await showBox();
  expect(screen.queryByText(question)).toBeNull();
  expect(host.calls('Network', 'GET')).toEqual([]);
});

// Last, because the box then stays away for as long as the app runs.
test('a feedback box that was closed is offered no more', async () => {
  startHost();
  const onInteraction = jest.fn();
  await showBox(onInteraction);
  await screen.findByText(question);
  await userEvent.press(screen.getByRole('button', { name: 'Feedback schließen' }));
  // The box passes the interaction on after a short timeout, hence the wait.
  await waitFor(() => expect(onInteraction).toHaveBeenCalled());
  expect(await Storage.read('feedbackBox-v1')).toBe(true);
  await showBox();
  expect(screen.queryByText(question)).toBeNull();
});
