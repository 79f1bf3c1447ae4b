/*
 * Checks the catalogue screen as a whole: searching, clearing the search, and opening every
 * section. Both tests run on fake timers and find sections by their header buttons.
 */
import { fireEvent, render, screen, userEvent, within } from '@testing-library/react-native';
import { Testspace } from './testspace';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Reads the titles of closed sections only, in screen order; an open one is left out of the list.
 */
const sections = () =>
  screen.getAllByRole('button', { expanded: false }).map(header => within(header).getByText(/./).props.children);

test('the search leaves only the examples whose titles match, and brings the others back as they were at first', async () => {
  // User events wait between steps. With fake timers those waits end only if the clock is moved on
  // for them.
  const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });
  render(<Testspace />);
  expect(sections()).toHaveLength(33);

  await user.press(screen.getByRole('button', { name: 'Switch' }));
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(screen.getByRole('switch')).toBeChecked();

  // Typed in capitals, yet titles in mixed case are expected, so the match must ignore case.
  await user.type(screen.getByPlaceholderText('Komponenten suchen'), 'BUTTON');
  expect(sections()).toEqual(['Button', 'ShareButton', 'RadioButton, RadioButtonField', 'SearchFieldButton']);
  expect(screen.queryByText('Components that display text')).toBeNull();

  // All 33 are closed again, Switch among them, and its value is back to off: a section that the
  // search removed starts anew.
  await user.press(screen.getByRole('button', { name: 'Suchbegriff löschen' }));
  expect(sections()).toHaveLength(33);
  await user.press(screen.getByRole('button', { name: 'Switch' }));
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('every example can be drawn', () => {
  // The spy only listens; errors are still printed, which helps to find the example at fault.
  const complaints = jest.spyOn(console, 'error');
  render(<Testspace />);
  // Collected before the first press, because an opened header no longer matches the query for
  // closed ones.
  const headers = screen.getAllByRole('button', { expanded: false });
  for (const header of headers) fireEvent.press(header);
  for (const header of headers) expect(header).toBeExpanded();
  expect(complaints).not.toHaveBeenCalled();
});
