import { format } from 'node:util';

let written: string[] = [];
let expected: (string | RegExp)[] = [];

const matches = (message: string, pattern: string | RegExp) =>
  typeof pattern === 'string' ? message.includes(pattern) : pattern.test(message);

/** This test writes such a `console.error`, once or more. It fails if it writes none, as it does for any other. */
export function expectConsoleError(pattern: string | RegExp) {
  expected.push(pattern);
}

/** Collects instead of throwing: the code under test would catch the throw. */
export function watchConsoleErrors() {
  written = [];
  expected = [];
  console.error = (...parts) => written.push(format(...parts));
}

export function checkConsoleErrors() {
  const faults = [
    ...written
      .filter(message => !expected.some(pattern => matches(message, pattern)))
      .map(message => `Unexpected console.error (if it is meant, call expectConsoleError):\n${message}`),
    ...expected
      .filter(pattern => !written.some(message => matches(message, pattern)))
      .map(pattern => `No console.error matched ${pattern}`),
  ];
  watchConsoleErrors();
  if (faults.length > 0) throw new Error([...new Set(faults)].join('\n\n'));
}
