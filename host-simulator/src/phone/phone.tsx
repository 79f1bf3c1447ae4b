/*
 * Draws the phone around the host's open screens: status bar, toolbar, tab bar, dialogs and
 * toasts. `Phone` redraws on every change of the host or the system and passes the news down.
 * Screens that the app has registered get a `Surface` with a React root of their own, others a
 * `HostPage`. All open screens stay mounted and only the front one is visible, so going back finds
 * a screen as it was left.
 */
import { type ReactNode, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { createRoot, type Root } from 'react-dom/client';
import { AppRegistry } from 'react-native-web';
import type { Host } from '../host/host';
import { type OpenScreen, type Tab, tabs } from '../host/screens';
import { insets } from './device';
import { HostPage } from './host-page';
import { IsInFrontContext } from './modal';
import { Sign } from './signs';
import { answerDialog, pressBack, system, watchSystem } from './system';

/** Draws again whenever the host or the phone's system changes. */
function useHost(host: Host) {
  // The number is never read. The host stays the same object when it changes, so React needs some
  // new value to draw again.
  const [, draw] = useState(0);
  useEffect(() => {
    const changed = () => draw(count => count + 1);
    const ends = [host.subscribe(changed), watchSystem(changed)];
    return () => {
      for (const end of ends) end();
    };
  }, [host]);
}

/** A root of its own for each open screen; the host's changes reach it as new properties. */
function Surface({ host, screen, isVisible }: { host: Host; screen: OpenScreen; isVisible: boolean }) {
  const box = useRef<HTMLDivElement>(null);
  const root = useRef<Root>(undefined);
  // Must stand above the effect that renders: effects run in order, and that one needs
  // `root.current`. The empty list keeps one root for as long as the screen is open.
  useEffect(() => {
    const own = createRoot(box.current as HTMLDivElement);
    root.current = own;
    // React may not unmount a root while it draws another.
    return () => {
      setTimeout(() => own.unmount());
    };
  }, []);
  // As text the properties are compared by content, so a redraw that leaves them alike doesn't
  // render the app's screen again. Only what JSON can carry gets through.
  const properties = JSON.stringify(host.launchProperties(screen, isVisible));
  useEffect(() => {
    const { element } = AppRegistry.getApplication(screen.key, { initialProps: JSON.parse(properties) });
    root.current?.render(<IsInFrontContext value={isVisible}>{element}</IsInFrontContext>);
  }, [screen.key, properties, isVisible]);
  return <div ref={box} className="surface" hidden={!isVisible} />;
}

/**
 * The system's back handling goes first; the host closes its front screen only if `pressBack`
 * reports that nobody took the press.
 */
const back = (host: Host) => {
  if (!pressBack()) host.close();
};

function Toolbar({ host, screen }: { host: Host; screen: OpenScreen }) {
  if (screen.key === 'StartScreen') {
    return (
      <header className="toolbar brand">
        <Sign name="mark" label="qv" />
        <button
          type="button"
          aria-label={host.surroundings.customer ? 'Mein Konto' : 'Anmelden'}
          onClick={() =>
            host.surroundings.customer ? host.open('Account', 'Mein Konto') : host.modules.Login.startLogin()
          }
        >
          <Sign name="user" />
        </button>
      </header>
    );
  }
  // A tab's first screen has the tab's own key and gets no back button; a screen opened on top of
  // it does.
  return (
    <header className="toolbar">
      {screen.key !== screen.tab && (
        <button type="button" aria-label="Zurück" onClick={() => back(host)}>
          <Sign name="back" />
        </button>
      )}
      <h1>{screen.title}</h1>
    </header>
  );
}

function TabBar({ host }: { host: Host }) {
  // The latest call decides: after `setCartBadge(3)` the cart shows 3, and after any other call to
  // this module, or none at all, the count is 0 and the badge disappears.
  const badge = host.received.findLast(call => call.module === 'TabBarBadge');
  const count = badge?.name === 'setCartBadge' ? Number(badge.args[0]) : 0;
  return (
    <nav className="tabs" style={{ paddingBottom: insets.bottom }}>
      {Object.entries(tabs).map(([key, name]) => (
        <button
          type="button"
          key={key}
          aria-current={host.tab === key ? 'page' : undefined}
          onClick={() => host.switchTab(key as Tab)}
        >
          <Sign name={key} />
          {key === 'CartScreen' && count > 0 && <b>{count}</b>}
          <span>{name}</span>
        </button>
      ))}
    </nav>
  );
}

/**
 * Without `onDismiss` there is no backdrop to press, and only the buttons inside can end the
 * dialog.
 */
function Sheet({ children, onDismiss }: { children: ReactNode; onDismiss?: () => void }) {
  return (
    <div className="dimmed">
      {onDismiss && <button type="button" className="backdrop" aria-label="Schließen" onClick={onDismiss} />}
      <div className="dialog" role="alertdialog" aria-modal="true">
        {children}
      </div>
    </div>
  );
}

/**
 * Dialogs come from three places: the system's, the host's messages and the share sheet. Pressing
 * the backdrop of a cancelable system dialog answers without a button. The share sheet reports a
 * dismissal for the backdrop as well as for its cancel button, so whoever shares gets an answer
 * either way.
 */
function Dialogs({ host }: { host: Host }) {
  const dialog = host.messages.find(message => message.kind === 'dialog');
  return (
    <>
      {system.dialog && (
        <Sheet onDismiss={system.dialog.options.cancelable ? () => answerDialog() : undefined}>
          <h2>{system.dialog.title}</h2>
          <p>{system.dialog.message}</p>
          <div>
            {system.dialog.buttons.map(button => (
              <button type="button" key={button.text} onClick={() => answerDialog(button)}>
                {button.text}
              </button>
            ))}
          </div>
        </Sheet>
      )}
      {dialog && (
        <Sheet>
          <p>{dialog.text}</p>
          <div>
            <button type="button" onClick={host.dismissMessages}>
              {dialog.actionTitle || 'OK'}
            </button>
          </div>
        </Sheet>
      )}
      {system.shared && (
        <Sheet onDismiss={() => system.shared?.done('dismissedAction')}>
          <h2>{'title' in system.shared.content ? system.shared.content.title : 'Teilen'}</h2>
          <p>{'message' in system.shared.content ? system.shared.content.message : system.shared.content.url}</p>
          <div>
            <button type="button" onClick={() => system.shared?.done('dismissedAction')}>
              Abbrechen
            </button>
            <button type="button" onClick={() => system.shared?.done('sharedAction')}>
              Senden
            </button>
          </div>
        </Sheet>
      )}
    </>
  );
}

function Toast({ host }: { host: Host }) {
  const message = host.messages.findLast(({ kind }) => kind !== 'dialog');
  // Each new message starts its own three seconds: if one comes at 0 s and the next at 2 s, the
  // toast goes at 5 s. A redraw with the same message object leaves the timer alone.
  useEffect(() => {
    if (!message) return;
    const timer = setTimeout(host.dismissMessages, 3000);
    return () => clearTimeout(timer);
  }, [message, host]);
  return (
    <output className={`toast ${message?.style ?? ''}`} hidden={!message}>
      {message?.text}
    </output>
  );
}

/**
 * A text such as "14:05" compares by value, as `useSyncExternalStore` needs; a new Date object at
 * each reading would count as a change every time.
 */
const readHour = () => new Date().toLocaleTimeString('de-DE', { hour: '2-digit', minute: '2-digit' });
/**
 * Looks every ten seconds, so the clock is at most about that much late, yet the phone is redrawn
 * only when the minute changes.
 */
const watchHour = (changed: () => void) => {
  const timer = setInterval(changed, 10_000);
  return () => clearInterval(timer);
};

export function Phone({ host }: { host: Host }) {
  useHost(host);
  const hour = useSyncExternalStore(watchHour, readHour);
  const { front } = host;
  // Comes after the hooks, which have to run even while no screen is open.
  if (!front) return null;
  // Decides below who draws a screen. React's key is the screen's id and not its key, so the same
  // page can be open twice with separate state.
  const registered = new Set(AppRegistry.getAppKeys());
  return (
    <div className="phone" data-screen={front.key}>
      <div className="status" style={{ height: insets.top }}>
        <span>{hour}</span>
        <Sign name={host.surroundings.isOnline ? 'online' : 'offline'} />
      </div>
      <Toolbar host={host} screen={front} />
      <main>
        {host.screens.map(screen =>
          registered.has(screen.key) ? (
            <Surface key={screen.id} host={host} screen={screen} isVisible={screen === front} />
          ) : (
            <HostPage key={screen.id} host={host} screen={screen} isVisible={screen === front} />
          ),
        )}
        <Toast host={host} />
      </main>
      <TabBar host={host} />
      <Dialogs host={host} />
    </div>
  );
}
