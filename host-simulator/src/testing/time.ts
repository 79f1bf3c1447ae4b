import { act } from '@testing-library/react-native';

/** Lets time pass without waiting for it, in a file that says `jest.useFakeTimers()`. */
export const passTime = (millis: number) => act(() => jest.advanceTimersByTimeAsync(millis));
