import { AuthorizationMode, fetch } from '../http/fetch';
import { type CrashEvent, describeUnhandled, shouldSendEvent } from './event';

interface CrashReportSettings {
  /** The address of the project with its public key, such as "https://key@reports.example/42". */
  dsn: string;
  environment: string;
  tags: CrashEvent['tags'];
  user: CrashEvent['user'];
}

type GlobalHandler = (error: unknown, isFatal?: boolean) => void;
interface ScriptEngine {
  ErrorUtils?: { getGlobalHandler: () => GlobalHandler; setGlobalHandler: (handler: GlobalHandler) => void };
  HermesInternal?: {
    enablePromiseRejectionTracker?: (options: {
      allRejections: boolean;
      onUnhandled: (id: number, error: unknown) => void;
    }) => void;
  };
}

const longestDelayOfCrash = 2000;
const wait = (millis: number) =>
  new Promise<void>(resolve => {
    setTimeout(resolve, millis);
  });

let settings: CrashReportSettings | undefined;
let isHooked = false;

const randomHex = (length: number) =>
  Array.from({ length }, () => Math.floor(Math.random() * 16).toString(16)).join('');

/** Where the project of a `dsn` takes its reports. */
function reportAddress(dsn: string): string | undefined {
  const [, protocol, host, project] = /^(https?:\/\/)[^@/]+@(.+)\/(\d+)$/.exec(dsn) ?? [];
  return project && `${protocol}${host}/api/${project}/envelope/`;
}

async function report(failure: unknown, mechanism: string, level: CrashEvent['level']) {
  const address = settings && reportAddress(settings.dsn);
  if (!settings || !address) return;
  try {
    const { dsn, ...context } = settings;
    const event = shouldSendEvent<CrashEvent>({
      event_id: randomHex(32),
      timestamp: Date.now() / 1000,
      platform: 'javascript',
      level,
      ...context,
      exception: { values: [describeUnhandled(failure, mechanism)] },
    });
    if (!event) return;
    const body = [{ event_id: event.event_id, dsn }, { type: 'event' }, event]
      .map(part => JSON.stringify(part))
      .join('\n');
    await fetch(address, {
      method: 'post',
      headers: { 'Content-Type': 'text/plain;charset=UTF-8' },
      body,
      authorizationMode: AuthorizationMode.none,
    });
  } catch {
    // Whoever reports a failure must not cause another.
  }
}

export const isReportingCrashes = () => settings !== undefined;

/** To be awaited before a crash takes its course: it ends the app, and a report under way with it. */
export const reportCrash = (error: unknown, mechanism: string) =>
  Promise.race([report(error, mechanism, 'fatal'), wait(longestDelayOfCrash)]);

function hookIntoEngine() {
  const { ErrorUtils, HermesInternal } = globalThis as ScriptEngine;
  const former = ErrorUtils?.getGlobalHandler();
  ErrorUtils?.setGlobalHandler((error, isFatal) => {
    if (isFatal) {
      void reportCrash(error, 'onerror').then(() => former?.(error, isFatal));
    } else {
      void report(error, 'onerror', 'error');
      former?.(error, isFatal);
    }
  });
  // While developing, React Native follows the rejections itself.
  if (!__DEV__) {
    HermesInternal?.enablePromiseRejectionTracker?.({
      allRejections: true,
      onUnhandled: (_, error) => {
        void report(error, 'onunhandledrejection', 'error');
      },
    });
  }
}

/** Reports from now on with these settings; without any, not at all. */
export function setCrashReporting(next: CrashReportSettings | undefined) {
  settings = next;
  if (!settings || isHooked) return;
  isHooked = true;
  hookIntoEngine();
}
