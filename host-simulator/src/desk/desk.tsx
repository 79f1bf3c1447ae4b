import { LOCALES } from '@qv/core';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { complete, type Routes, refuse, type Service, slowly } from '../backend/routes';
import { customers, stores } from '../host/customers';
import type { Host, Received } from '../host/host';
import type * as System from '../phone/system';

interface PhoneWindow extends Window {
  host?: Host;
  system?: typeof System;
}

/** The host inside the phone's frame, drawn again whenever it or the phone's system changes. */
function usePhone(frame: PhoneWindow | null | undefined) {
  const [, draw] = useState(0);
  const [phone, setPhone] = useState<{ host: Host; system: typeof System }>();
  useEffect(() => {
    if (!frame) return;
    const timer = setInterval(() => {
      const { host, system } = frame;
      if (host && system) setPhone(known => (known?.host === host ? known : { host, system }));
    }, 200);
    return () => clearInterval(timer);
  }, [frame]);
  useEffect(() => {
    if (!phone) return;
    const changed = () => draw(count => count + 1);
    const ends = [phone.host.subscribe(changed), phone.system.watchSystem(changed)];
    return () => {
      for (const end of ends) end();
    };
  }, [phone]);
  return phone;
}

function Choice({
  name,
  value,
  options,
  onChange,
}: {
  name: string;
  value: string;
  options: readonly (readonly [value: string, label: string])[];
  onChange: (value: string) => void;
}) {
  return (
    <label>
      {name}
      <select value={value} onChange={event => onChange(event.target.value)}>
        {options.map(([key, label]) => (
          <option key={key} value={key}>
            {label}
          </option>
        ))}
      </select>
    </label>
  );
}

function Flag({ name, value, onChange }: { name: string; value: boolean; onChange: (value: boolean) => void }) {
  return (
    <label>
      <input type="checkbox" checked={value} onChange={event => onChange(event.target.checked)} />
      {name}
    </label>
  );
}

const slow: Service = async ({ usually }) => slowly(3000, await usually());
const answers: Routes = {
  'slow, 3 s': slow,
  'refuses 404': refuse(404),
  'refuses 500': refuse(500),
  'completes with 500': complete(500, { message: 'broken' }),
};

/** Lets one service answer badly: those that the app has called so far. */
function Answers({ host }: { host: Host }) {
  const called = [
    ...new Set(
      host.received
        .filter(call => call.module === 'Network')
        .map(call => `${call.name.toUpperCase()} ${new URL(String(call.args[0])).pathname}`),
    ),
  ];
  const [chosen, setChosen] = useState<Record<string, string>>({});
  const choose = (route: string, label: string) => {
    const next = { ...chosen, [route]: label };
    setChosen(next);
    host.answerAsUsual();
    for (const [key, name] of Object.entries(next)) if (answers[name]) host.answer({ [key]: answers[name] });
  };
  return (
    <details>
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

const kinds: Record<string, readonly string[]> = {
  all: [],
  navigation: ['Navigation', 'ComposeNavigationModule', 'RaZavoDuridid', 'Login', 'StoreFinder'],
  tracking: ['EventTracker', 'TrackingApi'],
  logs: ['Logger', 'ErrorMessage'],
  HTTP: ['Network'],
};

function Heard({ host }: { host: Host }) {
  const [kind, setKind] = useState('all');
  const numbered = host.received.map((call: Received, number) => ({ ...call, number }));
  const list = numbered
    .filter(call => kind === 'all' || kinds[kind]?.includes(call.module))
    .slice(-80)
    .reverse();
  return (
    <section>
      <h2>What the host heard</h2>
      <p>
        {Object.keys(kinds).map(name => (
          <button type="button" key={name} aria-pressed={name === kind} onClick={() => setKind(name)}>
            {name}
          </button>
        ))}
        <button type="button" onClick={host.forget}>
          clear
        </button>
      </p>
      <ol>
        {list.map(call => (
          <li key={call.number}>
            <b>{`${call.module}.${call.name}`}</b> {call.args.map(value => JSON.stringify(value) ?? '–').join(', ')}
          </li>
        ))}
      </ol>
    </section>
  );
}

function Controls({ host, system, children }: { host: Host; system: typeof System; children: ReactNode }) {
  const { surroundings: now } = host;
  const customer = Object.entries(customers).find(([, { id }]) => id === now.customer?.id)?.[0] ?? '';
  const [screen, setScreen] = useState('');
  return (
    <section>
      <h1>qv in a simulated host</h1>
      {children}
      <Choice
        name="Customer"
        value={customer}
        options={[['', 'logged out'], ...Object.entries(customers).map(([key, { name }]) => [key, name] as const)]}
        onChange={key => {
          if (now.customer) host.logOut();
          const next = customers[key];
          if (next) host.logIn(next);
        }}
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
            store =>
              [
                String(store.storeId),
                Object.values(store.address as object)
                  .slice(1)
                  .join(', '),
              ] as const,
          ),
        ]}
        onChange={id => host.selectStore(stores.find(store => store.storeId === id))}
      />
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
      <label>
        A/B groups (test=b …)
        <input
          defaultValue={Object.entries(now.abTestGroups)
            .map(pair => pair.join('='))
            .join(' ')}
          onBlur={event =>
            host.setAbTestGroups(
              Object.fromEntries(
                event.target.value
                  .split(/\s+/)
                  .filter(Boolean)
                  .map(pair => pair.split('=')),
              ),
            )
          }
        />
      </label>
      <label>
        Consents (template ids)
        <input
          defaultValue={Object.keys(now.consents).join(' ')}
          onBlur={event =>
            host.setConsents(
              Object.fromEntries(
                event.target.value
                  .split(/\s+/)
                  .filter(Boolean)
                  .map(id => [id, true]),
              ),
            )
          }
        />
      </label>
      <form
        onSubmit={event => {
          event.preventDefault();
          host.open(screen, screen);
        }}
      >
        <label>
          Open a screen{' '}
          <input value={screen} onChange={event => setScreen(event.target.value)} placeholder="DesignSystem" />
        </label>
      </form>
      <Answers host={host} />
      {system.system.opened.length > 0 && <p>{`Opened outside the app: ${system.system.opened.at(-1)}`}</p>}
    </section>
  );
}

export function Desk() {
  const [os, setOs] = useState('android');
  const frame = useRef<HTMLIFrameElement>(null);
  const [phoneWindow, setPhoneWindow] = useState<PhoneWindow | null>();
  const phone = usePhone(phoneWindow);
  return (
    <div className="desk">
      <iframe
        ref={frame}
        title="Phone"
        src={`phone.html?os=${os}`}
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
          </Controls>
          <Heard host={phone.host} />
        </>
      )}
    </div>
  );
}
