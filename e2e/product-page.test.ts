/*
 * Tests the product page by touch: pinching, paging and swiping in the zoomed picture, and
 * changing the colour through a list. The gestures are sent through Chromium's DevTools protocol,
 * because they need two fingers at once. Each call of the drag function is one whole gesture, from
 * touching down to letting go, and the gestures build on each other's result.
 */
import type { Page } from 'playwright-core';
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

type Path = [fromX: number, fromY: number, toX: number, toY: number];

/** Gives a function that moves one real finger along each path. */
async function getFingers(phone: Page) {
  const screen = await phone.context().newCDPSession(phone);
  await screen.send('Emulation.setTouchEmulationEnabled', { enabled: true, maxTouchPoints: 2 });
  return async (...paths: Path[]) => {
    // The index of a path is the id of its finger, and stays so in every event, so that the page
    // can tell the fingers apart.
    const touchPoints = paths.map(([x, y], id) => ({ id, x, y }));
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
    // In turns: moved together, the fingers reach a busy page as two events of one instant, and the second is dropped.
    for (const share of [0.2, 0.4, 0.6, 0.8, 1])
      for (const [id, [x, y, toX, toY]] of paths.entries()) {
        touchPoints[id] = { id, x: x + (toX - x) * share, y: y + (toY - y) * share };
        await screen.send('Input.dispatchTouchEvent', { type: 'touchMove', touchPoints });
      }
    // An empty list means that no finger is left on the screen.
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
}

test('a scanned product opens; fingers zoom its picture, page on, and swipe it away', async () => {
  const phone = await openPhone({
    screen: 'ProductDetailLauncher',
    payload: JSON.stringify({ product: { barcode: '2000012181641' } }),
  });
  const drag = await getFingers(phone);
  await phone.getByRole('button', { name: 'Bild vergrößern' }).first().click();
  const zoom = phone.getByTestId('zoom');
  // Waits until the layer has slid in.
  await zoom.hover();

  // The fingers start 50 apart and end 150 apart, which gives the scale of 3 awaited next.
  await drag([170, 400, 120, 400], [220, 400, 270, 400]);
  await zoom.locator('[style*="scale(3)"]').waitFor();
  // Both fingers begin and end 110 apart, while their midpoint moves from 125 to 265.
  await drag([70, 400, 180, 400], [320, 400, 210, 400]);
  await drag([330, 400, 80, 400]);
  await drag([200, 300, 200, 600]);
  await zoom.waitFor({ state: 'detached' });
  // The page beneath has followed the paging: its gallery stands one screen width along, at the
  // second picture.
  await phone.waitForFunction(`document.querySelector('[data-testid="gallery"]').scrollLeft === innerWidth`);
});

test('the page of another colour can be pressed, although it opens while the list of colours is still closing', async () => {
  const phone = await openPhone({ screen: 'ProductDetailLauncher', payload: '{"product":{"wob":1443425}}' });
  await phone.getByRole('button', { name: 'Farbe' }).click();
  await phone.getByRole('button', { name: 'Pfirsich', exact: true }).click();
  await phone.getByRole('heading', { name: 'Produkt: Nagellack Pfirsich' }).waitFor();
  // A click is retried until nothing covers the button. The short limit makes a layer that never
  // goes away fail soon.
  await phone.getByRole('button', { name: 'Farbe' }).click({ timeout: 10_000 });
  await phone.getByRole('button', { name: 'Tannengrün', exact: true }).waitFor();
});
