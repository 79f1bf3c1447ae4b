/*
 * Checks the full-screen hint's buttons and its focus for screen readers.
 */
import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { CouponingHintViewScreen } from './couponing-hint-view-screen';
import { NoConnectionIllustration } from './gate-illustrations';

const hint = (primaryButtonText: string) => (
  <CouponingHintViewScreen
    image={<NoConnectionIllustration />}
    message="Schade"
    primaryButtonText={primaryButtonText}
    secondaryButtonText="Zurück"
  />
);

test("a hint takes the screen reader's focus once, and has a second button only below a first", () => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent');
  // An empty primary text hides the second button too, although its text is set.
  render(hint(''));
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(hint('Weiter'));
  expect(screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel)).toEqual(['Weiter', 'Zurück']);
  // Drawing the hint again keeps the same view and the same ref function, so no second focus event
  // follows.
  expect(focus.mock.calls.map(([, event]) => event)).toEqual(['focus']);
});
