import { ConnectionChecker, Screen } from '@qv/core';

export function StartScreen() {
  return <ConnectionChecker><Screen /></ConnectionChecker>;
}
