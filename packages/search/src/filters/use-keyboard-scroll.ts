import { useEffect, useRef } from 'react';
import { Keyboard, type ScrollView, type ViewProps } from 'react-native';

/** The sheet shrinks for the keyboard only after a field has its focus, and iOS then leaves that field out of view. */
export function useKeyboardScroll() {
  const list = useRef<ScrollView>(null);
  const group = useRef({ top: 0, hasFocus: false });

  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', () => {
      if (group.current.hasFocus) list.current?.scrollTo({ y: group.current.top });
    });
    return () => shown.remove();
  }, []);

  const groupWithFields: ViewProps = {
    onLayout({ nativeEvent }) {
      group.current.top = nativeEvent.layout.y;
    },
    onFocus() {
      group.current.hasFocus = true;
    },
    onBlur() {
      group.current.hasFocus = false;
    },
  };
  return { list, groupWithFields };
}
