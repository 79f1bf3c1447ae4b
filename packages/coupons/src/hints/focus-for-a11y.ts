import { AccessibilityInfo, type View } from 'react-native';

/** As the `ref` of a view, it puts the screen reader's focus there when the view is first drawn. */
export function focusForA11y(view: View | null) {
  if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
}
