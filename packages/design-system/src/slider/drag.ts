import { useState } from 'react';
import { PanResponder } from 'react-native';
import { useLatest } from '../use-latest';

export interface Drag {
  onGrab: () => void;
  /** The way from where the finger went down. */
  onDrag: (distance: number) => void;
  onDrop: () => void;
}

/** Handlers for a view that the finger moves sideways, from the first touch on and whatever scrolls around it. */
export function useDrag(drag: Drag) {
  const latest = useLatest(drag);
  const [responder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onStartShouldSetPanResponderCapture: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onGrab(),
      onPanResponderMove: (_, { dx }) => latest.current.onDrag(dx),
      onPanResponderRelease: () => latest.current.onDrop(),
      onPanResponderTerminate: () => latest.current.onDrop(),
    }),
  );
  return responder.panHandlers;
}
