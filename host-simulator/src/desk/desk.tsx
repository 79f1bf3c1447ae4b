/*
 * Draws the desk: the phone in an iframe, and beside it the controls that change the phone's
 * surroundings. `Desk` holds the frame's window, and `usePhone` watches it until the page inside
 * has set `host` and `system`, then draws again whenever one of them reports a change. The
 * controls keep little state of their own: they read `host.surroundings` and `system.system`, call
 * a method there, and show the new value with the next drawing. `Answers` is the exception, as it
 * remembers which answer was chosen for which route.
 */
import { LOCALES } from '@qv/core';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { complete, type Routes, refuse, type Service, slowly } from '../backend/routes';
import { abTests, consents } from '../host/choices';
import { customers, postalCodes, stores } from '../host/customers';
import type { Host } from '../host/host';
import { type Tab, tabs } from '../host/screens';
import type * as System from '../phone/system';
import screens from '../screens.json';
import { Account } from './account';
import { Choice, Flag } from './fields';
import { Heard } from './heard';

/**
 * Both are optional, because the frame's window exists before the page inside has set them.
 */
interface PhoneWindow extends Window {
  host?: Host;
  system?: typeof System;
}

/** The host inside the phone's frame, drawn again whenever it or the phone's system changes. */
function usePhone(frame: PhoneWindow | null | undefined) {
  // The host stays the same object while its contents change, so a growing counter is what makes
  // React draw again.
  const [, draw] = useState(0);
  const [phone, setPhone] = useState<{ host: Host; system: typeof System }>();
  useEffect(() => {
    if (!frame) return;
    // Goes on after the first find: a reloaded frame keeps its window object but gets a new host,
    // which shows up here within about 200 ms.
    const timer = setInterval(() => {
      const { host, system } = frame;
      // Returning `known` for the same host keeps the state identical, so that React neither draws
      // nor subscribes anew at each tick.
      if (host && system) setPhone(known => (known?.host === host ? known : { host, system }));
    }, 200);
    return () => clearInterval(timer);
  }, [frame]);
  useEffect(() => {
    if (!phone) return;
    const changed = () => draw(count => count + 1);
    const ends = [phone.host.subscribe(changed), phone.system.watchSystem(changed)];
    // Both subscriptions end when another host takes over or the desk goes away.
    return () => {
      for (const end of ends) end();
    };
  }, [phone]);
  return phone;
}

/**
 * The usual service runs first, so whatever it changes has happened before the delay begins.
 */
const slow: Service = async ({ usually }) => slowly(3000, await usually());
/**
 * The keys are the labels in the select and also what `chosen` stores. The empty choice is no key
 * here, which is how it comes to mean the usual answer.
 */
const answers: Routes = {
  'slow, 3 s': slow,
  'refuses 404': refuse(404),
  'refuses 500': refuse(500),
  'completes with 500': complete(500, { message: 'broken' }),
};

/** Lets one service answer badly: those that the app has called so far. */
function Answers({ host }: { host: Host }) {
  // The query is cut off and the set drops repetitions, so a path called with different queries is
  // one row. A call named `get` for the path `/stock` with `?wob=1` becomes `GET /stock`. The rows
  // stand in the order of their first call.
  const called = [
    ...new Set(
      host.received
        .filter(call => call.module === 'Network')
        .map(call => `${call.name.toUpperCase()} ${new URL(String(call.args[0])).pathname}`),
    ),
  ];
  const [chosen, setChosen] = useState<Record<string, string>>({});
  const choose = (route: string, label: string) => {
    // Kept in a variable because `chosen` still holds the old choices until the next drawing,
    // while the loop below needs the new ones.
    const next = { ...chosen, [route]: label };
    setChosen(next);
    // Clears what was set before, then the loop sets all remaining choices again. That is how a
    // route set back to `answers` loses its bad answer while the others keep theirs.
    host.answerAsUsual();
    for (const [key, name] of Object.entries(next)) if (answers[name]) host.answer({ [key]: answers[name] });
  };
  return (
    <details className="card">
      <summary>{`Services (${called.length})`}</summary>
      {called.map(route => (
        <Choice
          key={route}
          name={route}
          value={chosen[route] ?? ''}
          options={[['', 'answers'], ...Object.keys(answers).map(label => [label, label] as const)]}
          onChange={label => choose(route, label)}
        />
      ))}
    </details>
  );
}

function AbTests({ host }: { host: Host }) {
  const { abTestGroups } = host.surroundings;
  // The new group replaces the test's old one, and the filter drops empty groups, so that choosing
  // "in no group" removes the test's id altogether instead of storing an empty text.
  const choose = (id: string, group: string) =>
    host.setAbTestGroups(Object.fromEntries(Object.entries({ ...abTestGroups, [id]: group }).filter(([, is]) => is)));
  return (
    <details className="card">
      <summary>A/B tests</summary>
      {Object.entries(abTests).map(([id, { about, groups, initial }]) => (
        <Choice
          key={id}
          name={about}
          note={id}
          value={abTestGroups[id] ?? ''}
          options={[
            ...(initial ? [] : [['', 'in no group'] as const]),
            ...Object.entries(groups).map(([group, effect]) => [group, `${group}: ${effect}`] as const),
          ]}
          onChange={group => choose(id, group)}
        />
      ))}
    </details>
  );
}

/**
 * The type gives the rows of the JSON file a common shape, in which `payload` and `customer` may
 * be missing. `customer` is a key of `customers`, not an id.
 */
const launches: readonly { key: string; payload?: object; customer?: string }[] = screens;

/**
 * Logs in the customer with this key; a key that names nobody, such as the empty one, logs out.
 * Comparing ids leaves a customer alone who is already logged in, even with another postal code,
 * and does nothing for a guest who stays one. From one customer to another the log-out comes
 * first.
 */
function changeHands(host: Host, key: string) {
  const next = customers[key];
  if (next?.id === host.surroundings.customer?.id) return;
  if (host.surroundings.customer) host.logOut();
  if (next) host.logIn(next);
}

/** The app keeps a postal code for a day, so the customer logs in anew. */
function PostalCode({ host }: { host: Host }) {
  const { customer } = host.surroundings;
  const address = customer?.address;
  // Guests and customers without an address have no postal code to change.
  if (!address) return null;
  const move = (zip: string) => {
    host.logOut();
    // Logs in a copy, so the entry in `customers` keeps its own postal code.
    host.logIn({ ...customer, address: { ...address, zip } });
  };
  // Turns the names into words for the label: `smallOrders` becomes "small orders".
  const options = Object.entries(postalCodes).map(
    ([name, zip]) => [zip, `${zip}: ${name.replace(/[A-Z]/g, ' $&').toLowerCase()}`] as const,
  );
  return <Choice name="Express delivery" value={address.zip} options={options} onChange={move} />;
}

function OpenScreen({ host }: { host: Host }) {
  // Rows are told apart by their index, since the same key may occur with different payloads. A
  // payload `{"wob":1117063}` is shown as `wob:1117063`, and absent parts are left out of the
  // label.
  const rows = launches.map(({ key, payload, customer }, row) => {
    const label = [key, payload && JSON.stringify(payload).replace(/["{}]/g, ''), customer && `as ${customer}`];
    return [String(row), label.filter(Boolean).join(' · ')] as const;
  });
  const open = (row: string) => {
    const launch = launches[Number(row)];
    if (!launch) return;
    // Before the screen opens, so that it opens for the right customer. A row without a customer
    // opens logged out.
    changeHands(host, launch.customer ?? '');
    // A tab is switched to, unless the row has a payload: `showTab` takes none, so such a row goes
    // through `open` with the payload as JSON.
    if (Object.hasOwn(tabs, launch.key) && !launch.payload) host.showTab(launch.key as Tab);
    else host.open(launch.key, launch.key, JSON.stringify(launch.payload));
  };
  // The value stays empty, so the select falls back to "choose …" and the same screen can be
  // chosen twice in a row.
  return <Choice name="Open a screen" value="" options={[['', 'choose …'], ...rows]} onChange={open} />;
}

function Controls({ host, system, children }: { host: Host; system: typeof System; children: ReactNode }) {
  const { surroundings: now } = host;
  // Found by id and not by object, because `PostalCode` logs in a changed copy of the customer.
  const customer = Object.entries(customers).find(([, { id }]) => id === now.customer?.id)?.[0] ?? '';
  return (
    <section>
      <h1>qv in a simulated host</h1>
      <div className="card">
        {children}
        <Choice
          name="Customer"
          value={customer}
          options={[['', 'logged out'], ...Object.entries(customers).map(([key, { name }]) => [key, name] as const)]}
          onChange={key => changeHands(host, key)}
        />
        <Choice
          name="Country"
          value={now.locale}
          options={LOCALES.map(locale => [locale, locale] as const)}
          onChange={host.setLocale}
        />
        <Choice
          name="Store"
          value={String(now.selectedStore?.storeId ?? '')}
          options={[
            ['', 'none'],
            ...stores.map(
              ({ storeId, address: { street, zip, city } }) => [storeId, `${street}, ${zip}, ${city}`] as const,
            ),
          ]}
          onChange={id => host.selectStore(stores.find(store => store.storeId === id))}
        />
        <PostalCode host={host} />
        <Account host={host} />
        <OpenScreen host={host} />
      </div>
      <div className="card">
        <Flag name="online" value={now.isOnline} onChange={host.setOnline} />
        <Flag
          name="in the foreground"
          value={system.system.appState === 'active'}
          onChange={active => system.setAppState(active ? 'active' : 'background')}
        />
        <Flag name="screen reader" value={system.system.screenReader} onChange={system.setScreenReader} />
        <Flag name="less motion" value={system.system.reducedMotion} onChange={system.setReducedMotion} />
        <Flag
          name="notifications allowed"
          value={system.system.notifications}
          onChange={notifications => system.setSystem({ notifications })}
        />
      </div>
      <details className="card" open>
        <summary>Consents</summary>
        {Object.entries(consents).map(([id, effect]) => (
          <Flag
            key={id}
            name={effect}
            value={now.consents[id] === true}
            onChange={isGiven => host.setConsents({ ...now.consents, [id]: isGiven })}
          />
        ))}
      </details>
      <AbTests host={host} />
      <Answers host={host} />
      {Object.entries({
        'Opened outside the app': system.system.opened.at(-1),
        'On the clipboard': system.system.clipboard,
      }).map(
        ([name, text]) =>
          text && (
            <div className="card" key={name}>
              <small>{name}</small>
              <p>{text}</p>
            </div>
          ),
      )}
    </section>
  );
}

export function Desk() {
  // Both this and the font scale are part of the frame's address, so changing either loads the
  // phone anew, with a new host. They live here and not in `Controls`, which gets their selects as
  // children.
  const [os, setOs] = useState('android');
  const [fontScale, setFontScale] = useState('1');
  const frame = useRef<HTMLIFrameElement>(null);
  const [phoneWindow, setPhoneWindow] = useState<PhoneWindow | null>();
  const phone = usePhone(phoneWindow);
  return (
    <div className="desk">
      <iframe
        ref={frame}
        title="Phone"
        src={`phone.html?os=${os}&fontScale=${fontScale}`}
        onLoad={() => setPhoneWindow(frame.current?.contentWindow)}
      />
      {phone && (
        <>
          <Controls host={phone.host} system={phone.system}>
            <Choice
              name="Phone"
              value={os}
              options={[
                ['android', 'Android'],
                ['ios', 'iOS'],
              ]}
              onChange={setOs}
            />
            <Choice
              name="Type"
              value={fontScale}
              options={[
                ['1', 'normal'],
                ['1.3', 'large, 130 %'],
                ['1.6', 'larger, 160 %'],
                ['2', 'largest, 200 %'],
              ]}
              onChange={setFontScale}
            />
          </Controls>
          <Heard host={phone.host} />
        </>
      )}
    </div>
  );
}
