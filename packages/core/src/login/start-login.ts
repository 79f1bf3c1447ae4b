import { Login } from '../host/offered-modules';
import { createRepeatCheck } from '../timing/repeat-check';

const isRepeat = createRepeatCheck(1000);

/** Opens the host's login; a second press doesn't open it twice. */
export function startLogin() {
  if (!isRepeat()) Login.startLogin();
}
