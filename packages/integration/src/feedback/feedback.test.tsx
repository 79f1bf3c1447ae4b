/*
 * Plays the banner and the tile through as a customer would, by pressing buttons and typing,
 * against a simulated host. What the components track is read back from the host's recorded calls,
 * so the tests cover the way from the press to the event. Config, texts and callbacks are shared;
 * host, user and the callbacks' counts start afresh before each test.
 */
import { startHost } from '@qv/host-simulator/testing';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { FeedbackBanner } from './feedback-banner';
import { FeedbackBannerTile } from './feedback-banner-tile';
import type { FeedbackBannerConfig } from './feedback-config';

const texts = {
  inputFieldSubmitButtonText: 'Senden',
  textInputHeadline: 'Erzähl mehr',
  feedbackThankYouText: 'Danke!',
};
/**
 * One option of each kind: "Preis" completes the feedback, "Anderes" has a text config and asks
 * for words.
 */
const tagBubbles = [
  { buttonText: 'Preis' },
  { buttonText: 'Anderes', textInputFeedbackConfig: { description: 'Was genau?', submitButtonText: 'Abschicken' } },
];
/**
 * The ids decide the names that the tests press: "happy" is "Glücklicher Smiley", "sad" is
 * "Trauriger Smiley".
 */
const config: FeedbackBannerConfig = {
  headline: 'Wie findest Du das?',
  showFeedbackBanner: true,
  accessibilityLabelFeedbackbannerClose: 'Schließen',
  feedbackTextAreaConfigShortForm: { description: 'Deine Meinung', submitButtonText: 'Abschicken' },
  emojis: ['happy', 'sad'].map(id => ({
    id,
    ...texts,
    feedbackResponseOptionsScreen: { headline: 'Warum?', tagBubbles },
  })),
};
const calls = { onFocus: jest.fn(), onSubmitted: jest.fn(), onClose: jest.fn() };

let host: ReturnType<typeof startHost>;
let user: ReturnType<typeof userEvent.setup>;
beforeEach(() => {
  jest.useFakeTimers();
  // `calls` lives as long as the module, so without this the counts of one test would leak into
  // the next.
  jest.clearAllMocks();
  host = startHost();
  user = userEvent.setup();
});
afterEach(() => jest.useRealTimers());

const press = (name: string) => user.press(screen.getByRole('button', { name }));
/**
 * A button without a disabled state counts as enabled; a missing button makes `getByRole` throw
 * instead.
 */
const isDisabled = (name: string) => Boolean(screen.getByRole('button', { name }).props.accessibilityState?.disabled);
/** What was tracked, less what is the same for every answer of a phone. */
const tracked = () =>
  host.calls('EventTracker', 'trackUserAction').map(([type, , , keyword]) => {
    // Drops what depends on the phone and shortens the type: `feedbackBannerClose` with its
    // details becomes `['Close', details]`. An event without a keyword gives empty details.
    const { operatingSystems, osVersion, appVersion, ...details } = JSON.parse(String(keyword ?? '{}'));
    return [String(type).replace('feedbackBanner', ''), details];
  });

test('an emoji, a reason and a text lead to the thank-you line; personal words are not tracked', async () => {
  render(<FeedbackBanner feedbackBannerConfig={config} additionalEventData={{ page: 'pds' }} {...calls} />);
  await press('Trauriger Smiley');
  await press('Anderes');
  // Nothing has been typed yet: the chosen option alone is enough to send.
  expect(isDisabled('Abschicken')).toBe(false);
  await user.type(screen.getByLabelText('Was genau?'), 'meine Email ist x');
  await press('Abschicken');
  expect(screen.getByText('Danke!')).toBeTruthy();
  expect(calls.onSubmitted).toHaveBeenCalledTimes(1);
  const answer = { emoji: 'sad', feedbackResponse: 'Anderes', page: 'pds' };
  // One entry per step, each with the choices so far. The typed text mentions "Email", so a notice
  // stands in its place in the last entry.
  expect(tracked()).toEqual([
    ['Interaction', { emoji: 'sad', page: 'pds' }],
    ['Interaction', answer],
    ['Interaction', { ...answer, textInput: 'String got filtered because it includes information about: Email' }],
  ]);
  // The close button is still there beside the thank-you line, and its event carries the screen's
  // data but no answer.
  await press('Schließen');
  expect(screen.queryByText('Danke!')).toBeNull();
  expect(tracked().at(-1)).toEqual(['Close', { page: 'pds' }]);
});

test('a reason that needs no words completes the feedback, and a second press on the emoji takes it back', async () => {
  render(<FeedbackBanner feedbackBannerConfig={config} {...calls} />);
  await press('Glücklicher Smiley');
  await press('Glücklicher Smiley');
  expect(screen.queryByText('Warum?')).toBeNull();
  // The first press is tracked, taking it back is not.
  expect(tracked()).toHaveLength(1);
  await press('Glücklicher Smiley');
  await press('Preis');
  expect(screen.getByText('Danke!')).toBeTruthy();
  // No text was sent, so this callback stays silent although the feedback is complete.
  expect(calls.onSubmitted).not.toHaveBeenCalled();
});

test('in the short form a text can be sent once a reason is chosen, and survives the choice', async () => {
  render(<FeedbackBanner feedbackBannerConfig={{ ...config, isShortForm: true }} />);
  await press('Glücklicher Smiley');
  // The short form drops the question as soon as an emoji is chosen.
  expect(screen.queryByText('Wie findest Du das?')).toBeNull();
  const field = screen.getByLabelText('Deine Meinung');
  await user.type(field, 'gut');
  // There is a text, but no option yet.
  expect(isDisabled('Abschicken')).toBe(true);
  await press('Anderes');
  // By now the field is labelled "Was genau?", yet it still holds "gut", because it was not
  // mounted anew.
  await press('Abschicken');
  expect(tracked().at(-1)).toEqual(['Interaction', { emoji: 'happy', feedbackResponse: 'Anderes', textInput: 'gut' }]);
});

test('in a product grid the text is asked for in a layer, which keeps it when it is closed', async () => {
  render(
    <FeedbackBannerTile feedbackBannerTileConfig={config} additionalEventData={{ gridType: 'brand' }} {...calls} />,
  );
  await press('Trauriger Smiley');
  await user.type(screen.getByLabelText('Eingabefeld für Ihr Feedback'), 'zu teuer');
  // The layer is open, so the row ignores this press and the count stays at one.
  await press('Glücklicher Smiley');
  expect(tracked()).toHaveLength(1);
  // This button belongs to the layer; the tile doesn't read the close label of the config.
  await press('Schließen');
  // Lets the timers that closing has started run out, inside `act` so that React applies the
  // updates they cause.
  act(() => {
    jest.runOnlyPendingTimers();
  });
  expect(tracked().at(-1)).toEqual(['Close', { gridType: 'brand' }]);
  await press('Glücklicher Smiley');
  await press('Feedback absenden');
  expect(screen.getByText('Danke!')).toBeTruthy();
  act(() => {
    jest.runOnlyPendingTimers();
  });
  // Skips the sad face and the closing, which are entries 0 and 1. The text typed for the sad face
  // goes out with the happy one.
  expect(tracked().slice(2)).toEqual([
    ['Interaction', { emoji: 'happy', gridType: 'brand' }],
    ['Interaction', { emoji: 'happy', textInput: 'zu teuer', gridType: 'brand' }],
  ]);
});
