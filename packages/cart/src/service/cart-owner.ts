import { rememberSession } from '@qv/core';

let owner = {};

/** The cart has changed hands, which a screen may learn without an event of the host. */
export function changeCartOwner() {
  owner = {};
}

/** Remembers whose cart is being worked on; the answer tells whether it is still theirs. */
export function rememberCartOwner() {
  const [asker, isSameSession] = [owner, rememberSession()];
  return () => asker === owner && isSameSession();
}
