/*
 * Runs whole pages against a simulated host: a test sets the answers to the content request, shows
 * a screen, then looks at what appears and at the calls that the host received. The core and the
 * content feature are started once, before all tests, as everything else relies on their
 * registrations. No two tests ask for the same contentID, so a page that is kept from one can't
 * turn up in another.
 */
import { registerComponent, startCore, unlistedScreen } from '@qv/core';
import { complete, expectConsoleError, passTime, refuse, slowly, startHost } from '@qv/host-simulator/testing';
import { ContentListRenderer, getComposingModule } from '@qv/integration';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Linking, ScrollView, StyleSheet } from 'react-native';
import { initContent } from '../index';

/**
 * Serves as a key in the routes and answers for pages with any contentID, so a test only has to
 * vary the id.
 */
const page = 'GET /content/api/module/by-identifier/:root/:id';
const footnote = (contentId: string) => ({
  data: { contentId, text: { tagName: 'div', childNodes: [{ tagName: 'p', childNodes: [`Hinweis ${contentId}`] }] } },
});
const button = (title: string, ...footnotes: string[]) => ({
  type: 'QVCtaButton',
  data: { title, footnotes: footnotes.map(footnote) },
});
/**
 * A picture without it fails because its set is empty, which a later test brings about on purpose.
 */
const original = { url: '/a.png', width: 960, height: 480 };
const pageOf = (...modules: (object | null)[]) => ({ type: 'ContentContainer', data: { modules } });

beforeAll(() => {
  startCore();
  initContent();
});

test('modules share their footnotes, which the page numbers from top to bottom', async () => {
  // B is named by two buttons and has to keep the 2 that it got first, while C gets 3. The unknown
  // type in between draws nothing and doesn't disturb the count.
  const host = startHost({
    routes: {
      [page]: pageOf(button('Eins', 'A', 'B'), { type: 'Unknown', data: {} }, button('Zwei', 'C', 'B'), button('Drei')),
    },
  });
  host.show('ContentContainer', { contentID: 'footnotes' });
  expect(await screen.findByText('Eins (1) (2)')).toBeOnTheScreen();
  expect(screen.getByText('Zwei (2) (3)')).toBeOnTheScreen();
  expect(screen.getByText('Drei')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Hinweis/).map(({ props }) => props.children)).toEqual([
    ['Hinweis A'],
    ['Hinweis B'],
    ['Hinweis C'],
  ]);
  // The second button names C first, yet reads out B before it, because footnotes are sorted by
  // their number.
  expect(screen.getByRole('button', { name: /^Zwei Fußnote mit dem Inhalt: Hinweis B/ })).toBeOnTheScreen();
});

// The hint ends with 25 and a cause, which tracking gets as two strings: a 500 with a body gives
// 25-50, a refused 404 gives 25-40.
test.each([
  ['500 with a body', complete(500, { message: 'out of order' }), '50'],
  ['a refused call', refuse(404), '40'],
])('%s gives a hint with its code, and the page after another try', async (_, answer, cause) => {
  const host = startHost({ routes: { [page]: answer } });
  host.show('ContentContainer', { contentID: `failing-${cause}` });
  expect(await screen.findByText(new RegExp(`\\(25-${cause}\\)$`))).toBeOnTheScreen();
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual([['25', cause]]);
  host.answer({ [page]: pageOf(button('Wieder da')) });
  await userEvent.press(screen.getByText('Erneut versuchen'));
  expect(await screen.findByText('Wieder da')).toBeOnTheScreen();
});

test('a page that failed in another tab says so here as well', async () => {
  const host = startHost({ routes: { [page]: refuse(500) } });
  // The second round asks for a page whose failure may already be known, and has to end in the
  // hint all the same.
  for (const _ of ['there', 'here']) {
    host.show('ContentContainer', { contentID: 'failing-twice' });
    expect(await screen.findByText('Erneut versuchen')).toBeOnTheScreen();
  }
});

test('a page that was loaded before stays when it is asked for again and that fails', async () => {
  jest.useFakeTimers();
  const host = startHost();
  for (const answer of [pageOf(button('Gelesen')), refuse(500)]) {
    host.answer({ [page]: answer });
    host.show('ContentContainer', { contentID: 'read' });
    await passTime(3000);
  }
  jest.useRealTimers();
  // Two calls prove that the page really was asked for again, so the old text has outlived a
  // failure and not just a skipped request.
  expect(host.calls('Network', 'GET')).toHaveLength(2);
  expect(screen.getByText('Gelesen')).toBeOnTheScreen();
});

test('offline there is no page, not even one that was loaded before', async () => {
  const host = startHost({ routes: { [page]: pageOf(button('Gelesen')) } });
  host.show('ContentContainer', { contentID: 'offline' });
  await screen.findByText('Gelesen');
  host.setOnline(false);
  host.show('ContentContainer', { contentID: 'offline' });
  expect(await screen.findByText('Keine Internetverbindung')).toBeOnTheScreen();
  // Being offline isn't tracked as an alert, unlike a failed answer.
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual([]);
  await userEvent.press(screen.getByText('Erneut versuchen'));
  expect(screen.queryByText('Gelesen')).toBeNull();
  // Nothing is pressed from here on: the page has to come by itself with the network.
  host.setOnline(true);
  expect(await screen.findByText('Gelesen')).toBeOnTheScreen();
});

test('a page that was opened offline comes with the network, and no failure before it', async () => {
  jest.useFakeTimers();
  const host = startHost({ isOnline: false, routes: { [page]: slowly(100, refuse(904)) } });
  host.show('ContentContainer', { contentID: 'opened-offline' });
  await passTime(1000);
  host.answer({ [page]: slowly(100, pageOf(button('Gelesen'))) });
  host.setOnline(true);
  // The answer takes 100, so the first step of 50 stops while the page is still waiting and the
  // second goes well past it.
  for (const millis of [50, 1000]) await passTime(millis);
  jest.useRealTimers();
  expect(screen.getByText('Gelesen')).toBeOnTheScreen();
  expect(host.calls('EventTracker', 'trackAlertView')).toEqual([]);
});

test('texts keep their words in order and their links at work', async () => {
  // Mixes nested runs, a numbered list, a phone number and a tag that rich text doesn't know,
  // whose words have to vanish with it.
  const childNodes = [
    { tagName: 'h2', childNodes: ['Fragen ', { tagName: 'em', childNodes: ['und Antworten'] }] },
    {
      tagName: 'ol',
      childNodes: [
        {
          tagName: 'li',
          childNodes: ['Ruf ', { tagName: 'span', class: 'phone', childNodes: ['0800 555 01 42'] }, ' an'],
        },
      ],
    },
    { tagName: 'u', childNodes: ['Unbekanntes'] },
  ];
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  // A single module is a page of its own.
  startHost({
    routes: { 'GET /content/api/module/by-id/7': { type: 'QVText', data: { text: { tagName: 'div', childNodes } } } },
  }).show('ContentContainer', { numericId: 7 });
  expect(await screen.findByRole('header', { name: 'Fragen und Antworten' })).toBeOnTheScreen();
  expect(screen.getByText('1.')).toBeOnTheScreen();
  expect(screen.getByText('Ruf 0800 555 01 42 an')).toBeOnTheScreen();
  expect(screen.queryByText('Unbekanntes')).toBeNull();
  await userEvent.press(screen.getByText('0800 555 01 42'));
  expect(openURL).toHaveBeenCalledWith('tel:0800%20555%2001%2042');
});

const element = (tagName: string, ...childNodes: unknown[]) => ({ tagName, childNodes });
const text = (...childNodes: unknown[]) => ({ type: 'QVText', data: { text: element('div', ...childNodes) } });

test('blocks inside a paragraph or a run keep their words, their place and their link', async () => {
  // The numbers give the order in which the words have to appear, so the list must stay in its
  // place within the paragraph: Wort 1 before it, Wort 2 in it, Wort 3 after it.
  const blocks = text(
    element('p', 'Wort 1', element('ul', element('li', 'Wort 2')), 'Wort 3'),
    element('strong', element('em', element('p', 'Wort 4'))),
    element('span', element('h2', 'Wort 5')),
    { ...element('a', element('p', 'Wort 6')), href: 'https://qv.example' },
  );
  startHost({ routes: { [page]: pageOf(blocks) } }).show('ContentContainer', { contentID: 'nested' });
  expect(await screen.findByRole('header', { name: 'Wort 5' })).toBeOnTheScreen();
  expect(screen.getAllByText(/^Wort/).map(({ props }) => String(props.children))).toEqual(
    [1, 2, 3, 4, 5, 6].map(number => `Wort ${number}`),
  );
  expect(screen.getByRole('link', { name: 'Wort 6' })).toBeOnTheScreen();
});

test("a text isn't padded by the phone's notch and home bar", async () => {
  startHost({ routes: { [page]: pageOf(text('Mittendrin')) } }).show('ContentContainer', { contentID: 'insets' });
  await screen.findByText('Mittendrin');
  // The array limits the JSON to these two keys, so the name is looked for among element types and
  // children and not in other props.
  expect(JSON.stringify(screen.toJSON(), ['type', 'children'])).not.toContain('SafeAreaView');
});

// The last column says whether the module throws. Null and a missing title are passed over without
// an error, whereas missing picture data and a footnote without text end in a TypeError that a
// boundary has to catch.
test.each([
  ['a picture without data', { type: 'CMPicture' }, true],
  ['a module that is null', null, false],
  ['a button without title', { type: 'QVCtaButton', data: { title: null, footnotes: [footnote('A')] } }, false],
  [
    'a footnote without text',
    { type: 'QVCtaButton', data: { title: 'Eins', footnotes: [{ data: { contentId: 'A' } }] } },
    true,
  ],
])('%s costs only its own place', async (contentID, module, fails) => {
  if (fails) expectConsoleError('TypeError');
  startHost({ routes: { [page]: pageOf(module, button('Heil')) } }).show('ContentContainer', { contentID });
  expect(await screen.findByText('Heil')).toBeOnTheScreen();
  // Only Heil may be left: a button without a title draws nothing, and one with a broken footnote
  // goes as a whole.
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('a layer that needs the whole text hears that a module of it has failed', async () => {
  expectConsoleError('TypeError');
  const missingPart = jest.fn();
  // The node has a query and no data, so the container is fetched first and the failure happens
  // inside it.
  const moduleList = [{ type: 'ContentContainer', query: { identifier: 'consent' } }];
  registerComponent(unlistedScreen('Layer'), () => (
    <ContentListRenderer moduleList={moduleList} fallback={null} missingPart={missingPart} />
  ));
  startHost({ routes: { [page]: pageOf({ type: 'QVText', data: {} }, button('Heil')) } }).show('Layer');
  expect(await screen.findByText('Heil')).toBeOnTheScreen();
  // The module lies within two boundaries, its own and the one that the page puts around it. The
  // inner one stops the error, so the layer hears of it once.
  expect(missingPart).toHaveBeenCalledTimes(1);
});

test.each([
  ['QVAccordion', 0],
  ['QVTeaserSlider', 15],
])('a page that begins with a "%s" stands %i below the toolbar', async (type, distance) => {
  // Both first modules have empty data, so only their type can account for the different
  // distances.
  const routes = { [page]: pageOf({ type, data: {} }, button('Danach')) };
  startHost({ routes }).show('ContentContainer', { contentID: type });
  await screen.findByText('Danach');
  const area = screen.UNSAFE_getByType(ScrollView).parent;
  expect(StyleSheet.flatten(area?.props.style).paddingTop ?? 0).toBe(distance);
});

test('an embedded module that failed comes back when the editors have mended it', () => {
  const host = startHost();
  // Taken from the registry and drawn without a page request, the way another screen would embed
  // it.
  const Container = getComposingModule('StartPageContentContainer')?.renderComponent ?? (() => null);
  const draw = (module: object) => (
    <Container moduleData={{ type: 'StartPageContentContainer', data: pageOf(module) }} />
  );
  render(draw({ type: 'CMPicture', data: { caption: 'Sommer', original } }));
  expectConsoleError('A set of pictures is empty');
  screen.rerender(draw({ type: 'CMPicture', data: { caption: 'Herbst' } }));
  expect(screen.queryByText(/Sommer|Herbst/)).toBeNull();
  expect(host.calls('Logger', 'error')).toHaveLength(1);
  // The new data reaches the boundary as retryOn, which is what brings the module back after its
  // failure.
  screen.rerender(draw({ type: 'CMPicture', data: { caption: 'Herbst', original } }));
  expect(screen.getByText('Herbst')).toBeOnTheScreen();
});

test('an accordion shows the sections that the editors or the reader have opened', async () => {
  // Only the first section is marked as open. The unknown module in it comes before the button and
  // must not keep that from being drawn.
  const children = [
    { acTitle: 'Versand', acOpen: true, modules: [{ type: 'Unknown', data: {} }, button('Kosten')] },
    { acTitle: 'Rückgabe', modules: [button('Etikett')] },
  ];
  const host = startHost({ routes: { [page]: pageOf({ type: 'QVAccordion', data: { children } }) } });
  host.show('ContentContainer', { contentID: 'accordion' });
  expect(await screen.findByText('Kosten')).toBeOnTheScreen();
  expect(screen.queryByText('Etikett')).toBeNull();
  await userEvent.press(screen.getByText('Rückgabe'));
  expect(await screen.findByText('Etikett')).toBeOnTheScreen();
});

test.each(['QVPictureGroup', 'QVPictureSlider'])('a %s reads out each picture with its footnotes', async type => {
  // The first picture has words and a footnote, the second only an alternative text, which then
  // has to serve as its label.
  const items = [{ headline: 'Tee', caption: 'Bio', footnotes: [footnote('A')] }, { alt: 'Eine Tasse' }].map(words => ({
    type: 'CMPicture',
    data: { original, ...words },
  }));
  const host = startHost({ routes: { [page]: pageOf({ type, data: { items, mobileViewportItemsPerRow: 2 } }) } });
  host.show('ContentContainer', { contentID: type });
  expect(await screen.findByText('Bio (1)')).toBeOnTheScreen();
  expect(screen.getByLabelText(/^Tee, Bio Fußnote mit dem Inhalt: Hinweis A/)).toBeOnTheScreen();
  // More than one element may carry this label, so the first one is enough.
  expect(screen.getAllByLabelText('Eine Tasse')[0]).toBeOnTheScreen();
});
