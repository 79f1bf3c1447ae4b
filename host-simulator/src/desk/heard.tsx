/*
 * Lists what the app has called on the host, newest first, with buttons to show one kind of call.
 * `kindOf` sorts the calls by module, `toLine` gives the short text of a closed entry, and
 * `unpack` makes the arguments of an open one readable.
 */
import { useState } from 'react';
import type { Host, Received } from '../host/host';

const modulesOfKind: Record<string, readonly string[]> = {
  navigation: ['Navigation', 'ComposeNavigationModule', 'RaZavoDuridid', 'Login', 'StoreFinder', 'PaybackApp'],
  HTTP: ['Network'],
  tracking: ['EventTracker', 'TrackingApi'],
  storage: ['NativeStorage', 'Environment'],
  logs: ['Logger', 'ErrorMessage'],
};

/**
 * Timings come from the `Logger` module too, so they have to be picked out before the lookup would
 * file them under logs. A module that isn't listed has no kind and shows under "all".
 */
function kindOf({ module, name, args }: Received) {
  if (module === 'Logger' && (name === 'startpageFullyDrawn' || args[1] === 'performanceTracker')) return 'timings';
  return Object.keys(modulesOfKind).find(kind => modulesOfKind[kind]?.includes(module));
}

/** The app often sends JSON inside of texts, and that inside of JSON. */
function unpack(_key: string, value: unknown): unknown {
  // `JSON.stringify` goes on into whatever this returns and calls it again for the values inside,
  // which unpacks nested texts too. A text that merely begins like JSON fails to parse and stays
  // as it is.
  try {
    return typeof value === 'string' && /^[[{]/.test(value) ? JSON.parse(value) : value;
  } catch {
    return value;
  }
}

/**
 * Keeps numbers and plain texts; objects, empty texts and JSON are left out. The origin of a
 * leading web address is cut off if a path follows.
 */
const toLine = ({ args }: Received) =>
  args
    .filter(value => typeof value === 'number' || (typeof value === 'string' && /^[^[{]/.test(value)))
    .join(' · ')
    .replace(/^https:\/\/[^/]+(?=\/.)/, '');

function Call({ call }: { call: Received }) {
  // Arguments are formatted only while the entry is open, which spares the work for up to 200
  // closed ones.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <details onToggle={event => setIsOpen(event.currentTarget.open)}>
      <summary>
        <i data-kind={kindOf(call)}>{call.module}</i> <b>{call.name}</b> {toLine(call)}
      </summary>
      {isOpen && <pre>{call.args.map(value => JSON.stringify(value ?? null, unpack, 2)).join('\n')}</pre>}
    </details>
  );
}

export function Heard({ host }: { host: Host }) {
  const [shown, setShown] = useState('all');
  // Numbered before filtering, so a call keeps its React key, and with it whether it is open, when
  // the filter changes or new calls arrive. "all" leaves out the timings.
  const calls = [...host.received.entries()]
    .filter(([, call]) => (shown === 'all' ? kindOf(call) !== 'timings' : kindOf(call) === shown))
    .slice(-200)
    .reverse();
  return (
    <section className="heard">
      <h2>What the host heard</h2>
      <nav>
        {['all', ...Object.keys(modulesOfKind), 'timings'].map(kind => (
          <button type="button" key={kind} aria-pressed={kind === shown} onClick={() => setShown(kind)}>
            {kind}
          </button>
        ))}
        <button type="button" onClick={host.forget}>
          clear
        </button>
      </nav>
      <div className="card">
        {calls.map(([number, call]) => (
          <Call key={number} call={call} />
        ))}
      </div>
    </section>
  );
}
