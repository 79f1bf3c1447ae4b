import { setSystem, system } from './system';

/** The phone's clipboard: the library itself in the browser, its native module in tests. */
export default {
  setString: (clipboard: string) => setSystem({ clipboard }),
  getString: async () => system.clipboard,
  hasString: async () => system.clipboard !== '',
  addListener() {},
  removeListeners() {},
};
