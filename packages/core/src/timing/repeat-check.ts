import { rememberCustomer } from '../session/session';

/** Recognises a double press: the call that was let through last, made again by the same customer within the given time. */
export function createRepeatCheck(millis: number) {
  let last: { call: string; at: number; isSameCustomer: () => boolean } | undefined;
  return (call = ''): boolean => {
    const pause = Date.now() - (last?.at ?? Number.NEGATIVE_INFINITY);
    // A clock that was set back must not lock a button.
    const isRepeat = last?.call === call && pause >= 0 && pause < millis && last.isSameCustomer();
    if (!isRepeat) last = { call, at: Date.now(), isSameCustomer: rememberCustomer() };
    return isRepeat;
  };
}
