import { useEffect, useState } from 'react';
import { Login } from '../host/offered-modules';
import { subscribeSession } from '../session/session';
import { startLogin } from './start-login';

export const getLoginState = () =>
  new Promise<boolean>(resolve => {
    Login.isLoggedIn(resolve);
  });

/** Whether somebody is logged in, absent until the host has answered, and a way to log in. */
export function useLogin(): [isLoggedIn: boolean | undefined, startLogin: () => void] {
  const [isLoggedIn, setIsLoggedIn] = useState<boolean>();
  // Without dependencies: each drawing asks again, so that a missed event can't leave a wrong state.
  useEffect(() => {
    Login.isLoggedIn(setIsLoggedIn);
  });
  useEffect(() => subscribeSession(change => change !== 'country' && setIsLoggedIn(change === 'login')), []);
  return [isLoggedIn, startLogin];
}
