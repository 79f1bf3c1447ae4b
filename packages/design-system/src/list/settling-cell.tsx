import { useEffect, useState } from 'react';
import { type CellRendererProps, StyleSheet, View } from 'react-native';

/** A second tap comes a third of a second after the first. */
const SETTLING_TIME = 400;

/**
 * Keeps a press for the row that it was meant for: when that has left, the next one has moved to its place, and takes no
 * press for a moment. For the `CellRendererComponent` of a list that loses rows under the finger, whose keys tell the rows apart.
 */
export function SettlingCell({ cellKey: _, item: __, index, style, ...view }: CellRendererProps<unknown>) {
  const [place, setPlace] = useState(index);
  const [isSettling, setIsSettling] = useState(false);
  if (index !== place) {
    setPlace(index);
    if (index < place) setIsSettling(true);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each move begins the time anew
  useEffect(() => {
    if (!isSettling) return;
    const timer = setTimeout(() => setIsSettling(false), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [isSettling, place]);
  // Without its own native view, the phone would build the rows anew whenever this changes.
  return <View {...view} collapsable={false} style={[style, isSettling && styles.settling]} />;
}

const styles = StyleSheet.create({ settling: { pointerEvents: 'none' } });
