/**
 * Turns whatever was thrown into the record that a crash report carries, and decides whether an
 * event is sent. `describeUnhandled` reads the stack into frames and marks the error as unhandled,
 * which is the very mark that `shouldSendEvent` looks for.
 */
export interface CrashEvent {
  event_id: string;
  /** Seconds since 1970. */
  timestamp: number;
  platform: 'javascript';
  level: 'fatal' | 'error';
  environment: string;
  tags: Record<string, string | undefined>;
  user: { id: string | undefined };
  exception?: { values?: readonly CrashedException[] };
}

export interface CrashedException {
  type: string;
  value: string;
  mechanism?: { type: string; handled?: boolean };
  stacktrace?: { frames: readonly StackFrame[] };
}

interface StackFrame {
  function: string;
  filename: string;
  lineno: number;
  colno: number;
}

/**
 * "at load (app.js:12:5)" gives "load", "app.js", 12 and 5. Without brackets, as in "at
 * app.js:12:5", the name is missing and becomes "?".
 */
const stackLine = /^\s*at (?:(.*?) \()?(?:address at )?(.*):(\d+):(\d+)\)?$/;

/** The calls that led to the error, the outermost first. */
function readStack(stack = ''): StackFrame[] {
  return stack
    .split('\n')
    .flatMap(line => {
      // A line that doesn't match, such as the message at the top of the stack, has no row and is
      // dropped.
      const [, name = '?', filename = '', row, column] = stackLine.exec(line) ?? [];
      return row ? [{ function: name, filename, lineno: Number(row), colno: Number(column) }] : [];
    })
    .reverse();
}

export function describeUnhandled(failure: unknown, mechanism: string): CrashedException {
  // A script can throw anything, also what is no error.
  const { name, message, stack } = failure instanceof Error ? failure : new Error(String(failure));
  return {
    type: name,
    value: message,
    mechanism: { type: mechanism, handled: false },
    stacktrace: { frames: readStack(stack) },
  };
}

/** Only what nobody handled is worth a report. */
export function shouldSendEvent<Event extends Pick<CrashEvent, 'exception'>>(event: Event): Event | undefined {
  return event.exception?.values?.some(({ mechanism }) => mechanism?.handled === false) ? event : undefined;
}
