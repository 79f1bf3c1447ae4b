/*
 * Tests the reviews of a product: the gallery of customers' photos, where photo, thumbnail and
 * review text have to stay in step, and the ways from a search tile to the reviews. The gallery is
 * moved by each of its means in turn, and after each the scroll positions are compared with the
 * photo expected.
 */
import { closePhones, openPhone } from './phone';

afterAll(closePhones);

test('a photo on the product page opens the gallery; photo, thumbnail and review move together; a vote counts', async () => {
  const phone = await openPhone({
    screen: 'ProductDetailLauncher',
    payload: '{"product":{"wob":649007}}',
    ab: 'GRUM-18346:c',
  });
  const front = phone.locator('.surface:not([hidden])');
  // On a slow phone the thumbnails' opening glide, which ends 2 short, can come last.
  const restsAt = (photo: number) =>
    phone.waitForFunction(`(() => {
      const [photos, thumbnails] = ['photos', 'thumbnails'].map(id => document.querySelector('[data-testid=' + id + ']'));
      return photos?.scrollLeft === ${photo} * photos?.offsetWidth && Math.abs(thumbnails.scrollLeft - ${photo} * 44) <= 2;
    })()`);

  // The second review has two photos, so the third begins at the fourth.
  await front.getByRole('button', { name: 'Zum Bild gehörende Bewertung anzeigen' }).nth(2).click();
  const review = front.getByTestId('review');
  await review.getByText('Macht, was es soll').waitFor();
  // Photos are counted from 0 here, so the fourth is 3. Its thumbnail strip then stands at 3 * 44
  // = 132, give or take 2.
  await restsAt(3);

  await front.getByTestId('photos').hover();
  await phone.mouse.wheel(300, 0);
  await review.getByText('Der Deckel ist eine Zumutung').waitFor();
  await restsAt(4);

  await front.getByRole('button', { name: 'Bild 13', exact: true }).click();
  // The buttons count from 1 and the positions from 0, so picture 13 rests at 12.
  await restsAt(12);
  // From the second page.
  await front.getByRole('button', { name: 'Bild 17', exact: true }).click();
  await review.getByText('Bitte nie die Rezeptur ändern!').waitFor();
  await restsAt(16);

  await review.getByRole('button', { name: 'Ja • 18' }).click();
  // The vote raises 18 to 19, and the disabled button allows no second one.
  await review.getByRole('button', { name: 'Ja • 19', disabled: true }).waitFor();
});

test("a tile's stars lead to the product page, and its quote to the whole review", async () => {
  const phone = await openPhone({
    screen: 'ProductSearchResultLauncher',
    payload: JSON.stringify({ query: 'Pflegeshampoo Hafermilch' }),
  });
  // The count in brackets must match exactly, as other texts may contain it.
  await phone.getByText('(12)', { exact: true }).click();
  await phone.getByText('4.3 (12 Bewertungen)').first().waitFor();

  await phone.getByText('Marlene • vor 3 Tagen • zur Bewertung').click();
  await phone.getByRole('article').getByText('Endlich Ruhe auf der Kopfhaut').waitFor();
});
