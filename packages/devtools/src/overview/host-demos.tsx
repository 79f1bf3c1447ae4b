/*
 * Three blocks of demo buttons, each button wired to a host call or to a dialog from `./messages`.
 * No block keeps state: the store number, the selected store and the login flag come in as props,
 * so a block shows a new value only when its parent draws it again. Where a host call takes a
 * callback, it gets either `showStore`, which puts the answer into a dialog, or the empty
 * `doNothing`.
 */
import {
  LauncherParams,
  Navigator,
  RaZavoDuridid,
  type SelectedStore,
  StoreAvailability,
  StoreFinder,
  TemporaryOverlayStyle,
} from '@qv/core';
import { Text } from '@qv/design-system';
import { ActionButton } from '../action-button';
import { showAlert, showLoginRequired, showOfflineMessage, showOverlay, showStore } from './messages';
import { COMPETITION_URL, RELEASE_ACCOUNT_URL } from './sample-addresses';

// The host expects a callback, even where nobody waits for it.
const doNothing = () => {};

interface StoreDemoProps {
  storeNumber: string;
  selectedStore: SelectedStore | null;
}

/**
 * "Get Selected Store" asks the host at the press, while "Show Store from props" shows what the
 * screen was given, so the two dialogs can differ. With no store chosen, the first reads `store:
 * {"data":null}` and the second `store: null`.
 */
export const StoreDemo = ({ storeNumber, selectedStore }: StoreDemoProps) => (
  <>
    <ActionButton label="Open Store Finder" onPress={() => StoreFinder.openStoreFinder(doNothing)} />
    <ActionButton
      label="Open Store Availability"
      onPress={() => StoreAvailability.openStoreAvailability('718916', doNothing)}
    />
    <Text>Store number from event: {storeNumber}</Text>
    <ActionButton label="Get Selected Store" onPress={() => StoreFinder.getSelectedStore(showStore)} />
    <ActionButton label="Show Store from props" onPress={() => showStore(selectedStore)} />
  </>
);

/**
 * Only the first button looks at the login: logged out, it shows the dialog and never gets to
 * `openExternally`. The other two call the host in either state.
 */
export const WebPageDemo = ({ isLoggedIn }: { isLoggedIn: boolean }) => (
  <>
    <ActionButton
      label="Open in browser"
      onPress={() =>
        isLoggedIn
          ? RaZavoDuridid.openExternally('/cart')
          : showLoginRequired('A login is required to fulfill the crosslogin')
      }
    />
    <ActionButton
      label="Open in web view"
      accessibilityLabel="Open authenticated"
      onPress={() => RaZavoDuridid.openAuthenticated(RELEASE_ACCOUNT_URL, 'Account', doNothing)}
    />
    <ActionButton
      label="Open logged in link"
      accessibilityLabel="Open logged in content link"
      onPress={() => RaZavoDuridid.openAuthenticatedContentLink(COMPETITION_URL, 'Adventskalender', doNothing)}
    />
  </>
);

/**
 * The host gets the parameters as JSON text, `{"contentID":"legalNotice_container"}`, after the
 * empty first argument.
 */
const openLegalNotice = () =>
  Navigator.navigateTo('ContentContainer', new LauncherParams('', { contentID: 'legalNotice_container' }));

const { Default, Success, Failure } = TemporaryOverlayStyle;

export const MessageDemo = () => (
  <>
    <ActionButton label="Show alert" onPress={showAlert} />
    <ActionButton label="show legalNotice content" onPress={openLegalNotice} />
    <ActionButton label="Show temporary overlay (default)" onPress={() => showOverlay(Default)} />
    <ActionButton label="Show temporary overlay (success)" onPress={() => showOverlay(Success)} />
    <ActionButton label="Show temporary overlay (failure)" onPress={() => showOverlay(Failure)} />
    <ActionButton label="Show offline message" onPress={showOfflineMessage} />
  </>
);
