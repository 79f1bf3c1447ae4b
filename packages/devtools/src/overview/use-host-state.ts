import { Environment, onHostEvent, PaybackApp, subscribeSelectedStore } from '@qv/core';
import { useEffect, useRef, useState } from 'react';

/** Asks after every update of the view: the core's own copy would hide what the host really says. */
function useCountriesLocale() {
  const [countriesLocale, setCountriesLocale] = useState<string>();
  const isUpdate = useRef(false);
  useEffect(() => {
    if (isUpdate.current) void Environment.currentLocale().then(setCountriesLocale);
    isUpdate.current = true;
  });
  return countriesLocale;
}

/** What the host has told since the view opened. */
export function useHostState() {
  const [storeNumber, setStoreNumber] = useState('');
  const [lastLoginStateEvent, setLastLoginStateEvent] = useState<'login' | 'logout'>();
  const [isPaybackAppInstalled, setIsPaybackAppInstalled] = useState<boolean>();
  const countriesLocale = useCountriesLocale();

  useEffect(() => subscribeSelectedStore(store => store && setStoreNumber(store.storeNumber ?? '')), []);
  useEffect(() => onHostEvent('Login', 'EventLogin', () => setLastLoginStateEvent('login')), []);
  useEffect(() => onHostEvent('Login', 'EventLogout', () => setLastLoginStateEvent('logout')), []);
  useEffect(() => void PaybackApp.isInstalled('1.0.0').then(setIsPaybackAppInstalled), []);

  return { storeNumber, lastLoginStateEvent, isPaybackAppInstalled, countriesLocale };
}
