/*
 * Shares one flag among all callers of useScreenReaderEnabled. It is false until the first effect
 * has asked the platform; later changes arrive through the listener, and a question that fails
 * leaves the flag as it is.
 */
import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';
import { create } from 'zustand';
import { once } from '@qv/core';

const useScreenReader = create(() => ({ isScreenReaderEnabled: false }));

/** One listener for all tiles, for the life of the app. */
const followScreenReader = once(() => {
  const update = (isScreenReaderEnabled: boolean) => useScreenReader.setState({ isScreenReaderEnabled });
  AccessibilityInfo.addEventListener('screenReaderChanged', update);
  AccessibilityInfo.isScreenReaderEnabled().then(update, () => {});
});

export function useScreenReaderEnabled() {
  useEffect(followScreenReader, []);
  return useScreenReader(({ isScreenReaderEnabled }) => isScreenReaderEnabled);
}
