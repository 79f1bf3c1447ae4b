import { useEffect, useState } from 'react';
import { onHostEvent } from '../host/modules';
import { Login } from '../host/offered-modules';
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
  useEffect(() => onHostEvent('Login', 'EventLogin', () => setIsLoggedIn(true)), []);
  useEffect(() => onHostEvent('Login', 'EventLogout', () => setIsLoggedIn(false)), []);
  return [isLoggedIn, startLogin];
}
