/*
 * Draws the demo blocks as one long column and holds the state behind them. The token, the storage
 * value and the host's events come from hooks called here and go down as props or text. Login and
 * selected store arrive as screen props, while `useHostState` listens to the host's events, so one
 * change can be watched arriving by two ways. `LoggingDemo` is memoised and gets no props, which
 * keeps it out of the redraws that typing and events cause.
 */
import { Environment, LauncherParams, Login, Navigator, PaybackApp, type ScreenProps } from '@qv/core';
import { CouponDebugView } from '@qv/coupons';
import { Text } from '@qv/design-system';
import { Platform, View } from 'react-native';
import { ActionButton } from '../action-button';
import { Column } from '../column';
import { AbTestVariantFor } from './ab-test-variant-for';
import { CsrfTokenDemo, useCsrfToken } from './csrf-token-demo';
import { callUnreachableHost, crashApp } from './failures';
import { MessageDemo, StoreDemo, WebPageDemo } from './host-demos';
import { LoggingDemo } from './logging-demo';
import { SampleImages } from './sample-images';
import { StorageDemo, useStorageTest } from './storage-demo';
import { sendCustomEvents, TrackingDemo } from './tracking-demo';
import { useHostState } from './use-host-state';

/** A block for each thing that the host can do, to try a host app by hand. */
export function Overview({ customerId, isLoggedIn = false, selectedStore = null }: ScreenProps<'Overview'>) {
  // The hook is given the login flag so that a login or logout makes it read the stored token
  // again.
  const csrfToken = useCsrfToken(isLoggedIn);
  // The input's state lives here and not in `StorageDemo`, so each typed letter redraws the whole
  // column.
  const storageTest = useStorageTest();
  // Except for `storeNumber`, which starts empty, these are `undefined` until the host has
  // answered or sent an event.
  const { isPaybackAppInstalled, countriesLocale, storeNumber, lastLoginStateEvent } = useHostState();

  // React draws nothing for a bare boolean, hence `String(Boolean(...))`; an answer still pending
  // therefore reads `false`, the same as a real no. "Push View" asks the host for this same screen
  // again, with the parameter "Hallo".
  return (
    <Column>
      <Text>Is PAYBACK app installed: {String(Boolean(isPaybackAppInstalled))}</Text>
      <ActionButton
        label="Open PAYBACK app"
        testID="open-payback-app"
        onPress={() => PaybackApp.open('pay', null, null)}
      />
      <LoggingDemo />
      <View>
        <Text>Environment: {Environment.current}</Text>
        <Text>Countries locale: {countriesLocale}</Text>
        <Text>Has camera: {String(Boolean(Environment.hasCamera))}</Text>
      </View>
      <ActionButton
        label="Push View"
        testID="push-view"
        onPress={() => Navigator.navigateTo('Overview', new LauncherParams('Hallo'))}
      />
      <ActionButton label="Open Scanner" testID="open-scanner" onPress={Navigator.navigateToScanner} />
      <ActionButton label="Send Custom Event" testID="send-custom-event" onPress={sendCustomEvents} />
      <StoreDemo storeNumber={storeNumber} selectedStore={selectedStore} />
      <ActionButton
        label="Network Calls"
        testID="network-calls"
        onPress={() => Navigator.navigateTo('NetworkCalls', new LauncherParams('Network Calls'))}
      />
      <WebPageDemo isLoggedIn={isLoggedIn} />
      <MessageDemo />
      <ActionButton label="Show login" onPress={() => Login.startLogin()} />
      <View>
        <Text>Prop: {isLoggedIn ? `Logged in as ${customerId ?? ''}` : 'Not logged in'}</Text>
        <Text>Last login event: {lastLoginStateEvent}</Text>
      </View>
      <ActionButton label="Crash App" onPress={crashApp} />
      <ActionButton label="Crash App (handled)" onPress={callUnreachableHost} />
      {Platform.OS === 'android' && <Text>Script engine: on</Text>}
      <CsrfTokenDemo {...csrfToken} />
      <StorageDemo {...storageTest} />
      <ActionButton label="Secondary Button" />
      <AbTestVariantFor />
      <TrackingDemo />
      <CouponDebugView />
      <SampleImages />
    </Column>
  );
}
