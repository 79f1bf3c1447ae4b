import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

interface Size {
  width: number;
  height: number;
}

/** The size of a view, which takes the handler for its layouts; none before the first. */
export function useComponentSize(): [size: Size | undefined, onLayout: (event: LayoutChangeEvent) => void] {
  const [size, setSize] = useState<Size>();
  return [size, ({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })];
}
