/*
 * Runs the cancellation against a simulated host, from the button on the order to the messages,
 * requests and reloads that follow. Most tests open the order with showOrder, go through the layer
 * with chooseReason and press its button with send. Simulated answers are exchanged on the way to
 * bring about refusals, lost answers and failed refreshes. Time is fake, so nothing that waits
 * goes on until a test passes time.
 */
import { Navigator, startCore } from '@qv/core';
import {
  complete,
  customers,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
  startHost,
} from '@qv/host-simulator/testing';
import { useRenderConfigWithFetchedData } from '@qv/integration';
import { act, fireEvent, renderHook, screen, userEvent } from '@testing-library/react-native';
import { registerOrderHistoryComponents, startOrderHistory, useInvalidationStore } from '../index';
import { OrderCancellationError, OrderNotAvailableError } from '../order/errors';
import type { OrderInfo } from '../order/order';
import { requestOrderCancellation } from './request-order-cancellation';

// The waits of up to 61 seconds below would otherwise be real ones.
jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startOrderHistory();
  registerOrderHistoryComponents();
});

const ORDER = 'GET /orders/v8/order/:orderId';
const CANCEL = 'POST /orders/cancel/order/:orderId';
const OPEN_ORDER = 41872954;
/**
 * Stands in for the purchase list's reload, so that the tests can count how often a cancellation
 * asks for it.
 */
const reloadPurchases = jest.fn();
interface StartPageEntry {
  type: string;
  data?: { orders: OrderInfo[] };
}

/**
 * Answers as the simulator usually does, with the given fields laid over it; the other fields stay
 * as they are.
 */
const changed =
  (fields: object) =>
  async ({ usually }: ServiceRequest) => ({ ...((await usually()) as object), ...fields });

/**
 * Waits for the cancel button, since the order has to load before it can be drawn.
 */
async function openOrder(host: SimulatedHost) {
  host.show('OrderHistoryDetails', { orderId: OPEN_ORDER });
  await screen.findByTestId('order-history-cancel-order-button');
  return host;
}
function showOrder(routes = {}) {
  // The mock is shared by the tests, so the calls of an earlier one have to be forgotten.
  reloadPurchases.mockClear();
  useInvalidationStore.getState().update(reloadPurchases);
  return openOrder(startHost({ customer: customers.anna, routes }));
}
/**
 * The same button serves both steps of the layer, so it is found by its id and not by its label.
 */
const layerButton = () => screen.getByTestId('order-history-request-cancel-order-button');
/**
 * Goes from the order to a chosen reason. It also checks that the second step starts with a
 * disabled button, so a second call in one test proves that the earlier choice is gone.
 */
async function chooseReason(label = 'Sonstiges') {
  await userEvent.press(screen.getByTestId('order-history-cancel-order-button'));
  await userEvent.press(screen.getByText('Weiter'));
  expect(layerButton()).toBeDisabled();
  await userEvent.press(screen.getByRole('radio', { name: label }));
}
/**
 * The half second lets the answer arrive and its consequences be drawn before a test looks at
 * them.
 */
async function send() {
  await userEvent.press(layerButton());
  await passTime(500);
}
async function close() {
  await userEvent.press(screen.getByTestId('design-system-layer-close-button'));
  await passTime(500);
}
/**
 * Counts how often the order itself was loaded; requests to other addresses are left out.
 */
const loadsOf = (host: ReturnType<typeof startHost>) =>
  host.calls('Network', 'GET').filter(([url]) => String(url).includes('/v8/order/'));

test('an accepted cancellation is confirmed, and the order and the purchases load again', async () => {
  const bodies: unknown[] = [];
  const host = await showOrder({
    // push returns the new length, 1 for the first body, which is truthy, so the usual answer
    // follows.
    [CANCEL]: ({ body, usually }: ServiceRequest) => bodies.push(body) && usually(),
  });
  await chooseReason();
  await send();
  // The customer picks "Sonstiges", but the service is sent its code.
  expect(bodies).toEqual([{ reason: 'CXL010', source: 'App' }]);
  expect(host.messages).toEqual([expect.objectContaining({ text: 'Die Stornierung Deiner Bestellung wird geprüft.' })]);
  expect(screen.getByText('Deine Stornierung wird geprüft')).toBeTruthy();
  expect(screen.queryByText('Stornierung anfragen')).toBeNull();
  expect(reloadPurchases).toHaveBeenCalledTimes(1);
  // The events have to come in this order: opening the layer, then sending with the reason.
  expect(JSON.stringify(host.calls('EventTracker', 'trackUserAction'))).toMatch(
    /"order_cancellation".*"order_send_cancellation".*"CXL010"/,
  );
});

test('the start page knows of a cancellation at once', async () => {
  const host = startHost({ customer: customers.anna });
  const config = [{ type: 'QVAppOrderHistoryComponent' }];
  // Mounted before the order is opened, and it stays so: the new status has to reach a page that
  // has already loaded its orders.
  const page = renderHook(() =>
    useRenderConfigWithFetchedData<StartPageEntry>({ config, loginState: { isLoggedIn: true } }),
  );
  await passTime(10);
  const getStatus = () =>
    page.result.current[0][0]?.config.data?.orders.find(({ orderId }) => orderId === OPEN_ORDER)?.status;
  expect(getStatus()).toBe('OPEN');
  await openOrder(host);
  await chooseReason();
  await send();
  expect(getStatus()).toBe('CANCEL_PENDING');
});

// Both ways of answering with a code must lead to the same kind of error.
test.each([
  [refuse(409), OrderCancellationError],
  [complete(409), OrderCancellationError],
  [refuse(500), OrderNotAvailableError],
  [complete(500), OrderNotAvailableError],
])('the answer %j is a failure, and nothing loads again', async (answer, kind) => {
  const host = await showOrder({ [CANCEL]: answer });
  await chooseReason();
  await send();
  expect(host.messages).toEqual([expect.objectContaining({ text: 'Da ist etwas schief gelaufen. (Code 91-88)' })]);
  // The one load is that of opening the order.
  expect(loadsOf(host)).toHaveLength(1);
  expect(reloadPurchases).not.toHaveBeenCalled();
  // The screen shows the same text for both kinds, so the request is made once more directly to
  // tell them apart. It can't be awaited at once, because its answer needs the fake time of the
  // next line.
  const failure = requestOrderCancellation(OPEN_ORDER, 'CXL010').catch(error => error);
  await passTime(10);
  expect(await failure).toBeInstanceOf(kind);
});

const FAILED = 'Da ist etwas schief gelaufen. (Code 91-88)';
// Each row gives the answers used after opening and the text expected; undefined stands for the
// offline message, as the outcome can't be known then.
test.each<[string, object, string | undefined]>([
  ['has taken it', {}, 'Die Stornierung Deiner Bestellung wird geprüft.'],
  ['knows nothing of it', { [ORDER]: changed({ status: 'IN_LVS', cancellationPossible: false }) }, FAILED],
  ["can't be asked", { [ORDER]: refuse(500) }, undefined],
])('a cancellation whose answer is lost is judged by the order: the service %s', async (_, routes, text) => {
  // The order opens with the usual answers; the row's routes come later, or there would be no
  // button to press.
  const host = await showOrder();
  await chooseReason();
  // The service takes the cancellation first and only the answer is replaced, so a later look at
  // the order can find it cancelled.
  const loseAnswer = async ({ usually }: ServiceRequest) => {
    await usually();
    return refuse(904);
  };
  host.answer({ [CANCEL]: loseAnswer, ...routes });
  await send();
  expect(host.messages).toEqual([expect.objectContaining(text ? { text } : { kind: 'offline' })]);
});

test('one cancellation is sent at a time, also when the order is opened anew; without any answer, the order tells', async () => {
  // This promise never settles, so only the time limit can end the request.
  const host = await showOrder({ [CANCEL]: () => new Promise(() => {}) });
  await chooseReason();
  await send();
  expect(screen.getByTestId('order-history-cancel-order-button')).toBeDisabled();
  // Opening the order again makes a new button, which must still know of the request sent by the
  // old one.
  host.close();
  await openOrder(host);
  expect(screen.getByTestId('order-history-cancel-order-button')).toBeDisabled();
  // 61 seconds exceed the 60 that a request may take. The order is then looked up, isn't
  // cancelled, and the failure is told.
  await passTime(61_000);
  expect(screen.getByTestId('order-history-cancel-order-button')).toBeEnabled();
  expect(host.messages).toEqual([expect.objectContaining({ text: FAILED })]);
});

test('two presses that reach a busy phone together send one request', async () => {
  const host = await showOrder();
  await chooseReason();
  // Within one act both presses meet the same drawing, in which the layer is still open, so its
  // closing can't stop the second.
  act(() => {
    fireEvent.press(layerButton());
    fireEvent.press(layerButton());
  });
  await passTime(500);
  expect(host.calls('Network', 'POST')).toHaveLength(1);
});

test('an order that leaves the warehouse while the layer is open is refused in words', async () => {
  const host = await showOrder({ [CANCEL]: refuse(409) });
  await chooseReason();
  // The layer is already open when the order changes, and the 31 seconds give the order's refresh
  // time to fetch the change.
  host.answer({ [ORDER]: changed({ cancellationPossible: false, cancellationReasons: [] }) });
  await passTime(31_000);
  // The new answer has no reasons at all, yet the open layer must keep the choice.
  expect(screen.getByRole('radio', { name: 'Sonstiges' })).toBeChecked();
  await send();
  expect(host.messages).toEqual([expect.objectContaining({ text: expect.stringContaining('91-88') })]);
  // Once the layer is closed the changed order applies, and it can't be cancelled.
  expect(screen.queryByText('Stornierung anfragen')).toBeNull();
});

test('offline nothing is sent', async () => {
  const host = await showOrder();
  await chooseReason();
  // The connection goes only after a reason is chosen, so the sending itself has to notice.
  host.setOnline(false);
  await send();
  expect(host.messages).toEqual([expect.objectContaining({ kind: 'offline', feature: 'OrderHistoryDetails' })]);
  expect(host.calls('Network', 'POST')).toEqual([]);
});

test('the next customer is told nothing about it', async () => {
  // Of the 2000 milliseconds 500 pass in send; the 2000 after the change of customer bring the
  // answer while the next one is logged in.
  const host = await showOrder({ [CANCEL]: slowly(2000) });
  await chooseReason();
  await send();
  // A phone closes her order a moment later, and until then it is drawn on.
  jest.spyOn(Navigator, 'navigateBack').mockImplementationOnce(() => {});
  host.logIn(customers.bela);
  await passTime(2000);
  expect(host.messages).toEqual([]);
});

test('an unknown reason shows as its code, and every opening begins anew', async () => {
  // The app has no text for this code, so the code itself is the label to press.
  await showOrder({ [ORDER]: changed({ cancellationReasons: ['CXL042'] }) });
  await chooseReason('CXL042');
  await close();
  // Passes only if the layer is back at its first step with nothing chosen.
  await chooseReason('CXL042');
});

test('a failed refresh takes away neither the open layer nor the order', async () => {
  const host = await showOrder();
  await chooseReason();
  // Set after opening, so that only the refresh fails and the loaded order is there to be kept.
  host.answer({ [ORDER]: refuse(500) });
  await passTime(31_000);
  expect(screen.getByRole('radio', { name: 'Sonstiges' })).toBeChecked();
  await close();
  expect(screen.getByTestId('order-history-cancel-order-button')).toBeTruthy();
});

test('a cancellation that is sent after a failed refresh shows on the order', async () => {
  const host = await showOrder();
  await chooseReason();
  host.answer({ [ORDER]: refuse(500) });
  await passTime(31_000);
  // The service works again before sending, so the reload after the cancellation can replace the
  // failed refresh.
  host.answerAsUsual();
  await send();
  expect(screen.getByText('Deine Stornierung wird geprüft')).toBeTruthy();
});
