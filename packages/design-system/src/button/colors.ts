/*
 * Decides the fill, border and content colours of a button from its kind, its state and the main
 * colour it is given. The palette is read once, when the module loads.
 */
import { theme } from '../theme/theme';

export type ButtonKind = 'primary' | 'secondary' | 'invisible';
export type ButtonState = 'normal' | 'pressed' | 'disabled';
interface ButtonColors {
  fill: string;
  border: string;
  content: string;
}

const { background, color4, color5, color10, inactive } = theme.palette;

/**
 * The table is built per call because `main` differs between buttons. With "red", a primary button
 * is red with `color5` content, and pressed it turns to `color4` with red content. No disabled
 * entry uses `main`. A pressed secondary button has a transparent border, not a missing one, so
 * its size stays the same.
 */
export function buttonColors(kind: ButtonKind, state: ButtonState, main: string): ButtonColors {
  const table: Record<ButtonKind, Record<ButtonState, ButtonColors>> = {
    primary: {
      normal: { fill: main, border: main, content: color5.hex },
      pressed: { fill: color4.hex, border: color4.hex, content: main },
      disabled: { fill: inactive.hex, border: inactive.hex, content: color5.hex },
    },
    secondary: {
      normal: { fill: background.hex, border: main, content: main },
      pressed: { fill: color4.hex, border: 'transparent', content: main },
      disabled: { fill: background.hex, border: inactive.hex, content: color10.hex },
    },
    invisible: {
      normal: { fill: 'transparent', border: 'transparent', content: main },
      pressed: { fill: 'transparent', border: 'transparent', content: main },
      disabled: { fill: background.hex, border: 'transparent', content: color10.hex },
    },
  };
  return table[kind][state];
}
