import type { PressableProps } from '@qv/design-system';
import { ConditionalPressable } from './conditional-pressable';

/** A tile that answers to the finger as a whole. A screen reader finds a button in it instead, and so the controls beside that button. */
export const TouchSurface = (surface: Pick<PressableProps, 'onPress' | 'style' | 'children'>) => (
  <ConditionalPressable {...surface} renderPressable={Boolean(surface.onPress)} accessible={false} focusable={false} />
);
