/*
 * Exercises the vote and report buttons under a review in the photo gallery, from the press to the
 * request, the tracking and the storage. Most tests open two reviews on a simulated host whose
 * feedback answer takes two seconds, press buttons by their visible text, and move the time by
 * hand to look at the state before and after the answer. The counts in the labels therefore tell
 * whether a vote is shown, and the recorded posts tell whether it was sent.
 */
import { Storage, startCore } from '@qv/core';
import {
  complete,
  passTime,
  refuse,
  type ServiceRequest,
  type SimulatedHost,
  slowly,
} from '@qv/host-simulator/testing';
import { screen, userEvent } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { GALLERY, heard, openGallery, review, serve, showGallery, swipeTo, WOB } from '../gallery/gallery.test.setup';
import { startReviews } from '../index';

jest.useFakeTimers();

beforeAll(() => {
  startCore();
  startReviews();
});

/**
 * One count comes as text, to show that it is tracked as the number 7.
 */
const modules = [{ helpfulModule: { positiveFeedbackCount: 12, negativeFeedbackCount: '7' } }];
/**
 * The slow answer leaves time to act while a request is still under way.
 */
const open = (answer: unknown = {}) =>
  openGallery([review(0, { modules }), review(1, { modules })], {
    routes: { 'POST /ratings/api/DE/v1/feedback/:reviewId': slowly(2000, answer) },
  });
const button = (name: string) => screen.getByRole('button', { name });
/**
 * Presses one after another, since a label such as "Ja • 13" exists only after the press before
 * it.
 */
async function press(...names: string[]) {
  for (const name of names) await userEvent.press(button(name));
}
/**
 * Keeps what follows /feedback/: the review's id and the kind of feedback.
 */
const posts = (host: SimulatedHost) => host.calls('Network', 'POST').map(([url]) => String(url).split('/feedback/')[1]);
const submitted = (host: SimulatedHost) => heard(host, 'ReviewFeedbackSubmitted');

test('a vote counts at once and only once, and is remembered', async () => {
  const host = await open();
  // The first press raises 12 to 13 at once and disables both answers, so the other two presses do
  // nothing.
  await press('Ja • 12', 'Ja • 13', 'Nein • 7');
  await passTime(2000);
  expect(posts(host)).toEqual(['r0?type=helpful&contentType=review']);
  // The tracked counts are those from before the vote, hence 12 and not 13.
  expect(submitted(host)).toEqual([
    {
      source: 'photoGallery',
      helpfulType: 'helpful',
      reviewId: 'r0',
      wob: WOB,
      positiveFeedbackCount: 12,
      negativeFeedbackCount: 7,
    },
  ]);

  await showGallery(host);
  // Reopened, the buttons know from the storage that a vote was given, but the raised count was
  // only in the old component's state, so the service's 12 is shown.
  expect(button('Ja • 12')).toBeDisabled();
  expect(button('Nein • 7')).toBeDisabled();

  // The next review has a vote of its own, still open.
  swipeTo(1);
  await press('Nein • 7');
  expect(button('Nein • 8')).toBeDisabled();
});

test('a report is sent once, and only when it is confirmed', async () => {
  const host = await open();
  await press('Melden', 'Schließen');
  await passTime(1000);
  expect(posts(host)).toHaveLength(0);

  await press('Melden', 'Bestätigen');
  expect(button('Gemeldet')).toBeOnTheScreen();
  await passTime(2000);
  await showGallery(host);
  // The layer opens for a reported review too, but confirming again sends nothing.
  await press('Gemeldet', 'Bestätigen');
  await passTime(2000);
  expect(posts(host)).toEqual(['r0?type=inappropriate&contentType=review']);
  // Each opening of the layer is tracked, three in all, but the submission only once.
  expect(submitted(host).map(({ helpfulType }) => helpfulType)).toEqual(['report', 'report', 'reportSubmit', 'report']);
});

test('counts that change meanwhile disturb neither the reader, nor a vote, nor an open report', async () => {
  const host = await open();
  await passTime(5000);
  const recounted = [{ helpfulModule: { positiveFeedbackCount: 13, negativeFeedbackCount: 7 } }];
  // The new counts arrive a second late, so the vote falls between the old counts and the new.
  host.answer({
    [GALLERY]: (request: ServiceRequest) =>
      slowly(1000, serve([review(0, { modules: recounted }), review(1, { modules })])(request)),
  });
  await showGallery(host);
  await press('Ja • 12', 'Melden');
  // Cleared here, so that only scrolling caused by the new counts or by what follows is noticed.
  const scrolled = jest.mocked(ScrollView.prototype.scrollTo).mockClear();
  await passTime(1000);
  // The service's 13 may hold the vote already. The larger of 13 and 12 + 1 is shown, not 14.
  expect(button('Ja • 13')).toBeDisabled();
  // The layer must have stayed open while the counts changed, or there would be no button to
  // press.
  await press('Bestätigen');
  await passTime(2000);
  expect(posts(host)).toEqual(['helpful', 'inappropriate'].map(type => `r0?type=${type}&contentType=review`));
  expect(scrolled).not.toHaveBeenCalled();
});

test.each([
  ['refused', refuse(500)],
  ['answered with an error status', complete(500, {})],
])('what is %s is taken back, and can be tried again', async (_, answer) => {
  const host = await open(answer);
  // Vote and report are both under way before the first answer fails, and each must be taken back.
  await press('Ja • 12', 'Melden', 'Bestätigen');
  await passTime(2000);
  expect(button('Melden')).toBeOnTheScreen();
  // A leftover entry would make the review look voted on or reported when it is opened again.
  expect([await Storage.read('feedback-r0'), await Storage.read('reported-r0')]).toEqual([null, null]);
  await press('Ja • 12');
  // Two failed attempts and the new vote.
  expect(posts(host)).toHaveLength(3);
});

test('a vote whose answer was lost may have counted: it stays, and no other can follow', async () => {
  const host = await open(refuse(904));
  await press('Ja • 12');
  await passTime(2000);
  // Voting the other way must have no effect, neither now nor after the gallery is opened again.
  await press('Nein • 7');
  expect(button('Ja • 13')).toBeDisabled();
  await showGallery(host);
  await press('Nein • 7');
  expect(posts(host)).toHaveLength(1);
});

test('without a network nothing is sent, and the vote can be given later', async () => {
  const host = await open();
  host.setOnline(false);
  await press('Ja • 12');
  await passTime(2000);
  host.setOnline(true);
  await press('Nein • 7');
  // The vote given offline never became a request, and it left the buttons free for another
  // choice.
  expect(posts(host)).toEqual(['r0?type=notHelpful&contentType=review']);
});

test('a failure for one review takes nothing back from the next', async () => {
  await open(refuse(500));
  await press('Ja • 12');
  await passTime(1000);
  swipeTo(1);
  await press('Ja • 12');
  // The first answer fails 2000 ms after its press. By now 1000 + 1200 = 2200 ms have passed for
  // it, but only 1200 for the second vote, which is still waiting and must stay.
  await passTime(1200);
  expect(button('Ja • 13')).toBeDisabled();
});

test('what the storage says late of one review is not shown for the next', async () => {
  const answers: ((stored: boolean) => void)[] = [];
  // Every read stays open until the test answers it, so the storage can be made to reply after the
  // swipe.
  const read = jest.spyOn(Storage, 'read').mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  await open();
  // Restored before the swipe, so that the next review reads the real storage.
  read.mockRestore();
  swipeTo(1);
  await passTime(10);
  // Each held read now says that the first review was voted on and reported; the review on screen
  // must show neither.
  for (const answer of answers) answer(true);
  await passTime(10);
  expect(button('Ja • 12')).toBeEnabled();
  expect(button('Melden')).toBeOnTheScreen();
});
