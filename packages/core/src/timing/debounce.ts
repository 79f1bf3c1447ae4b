/** Runs only the last action of a burst, when nothing has followed it for the given time. */
export class Debounce {
  timeout: ReturnType<typeof setTimeout> | undefined;

  exec(action: () => void, ms = 300) {
    clearTimeout(this.timeout);
    this.timeout = setTimeout(action, ms);
  }
}

const shared = new Debounce();

/** The same for all callers in the app together: a call replaces the waiting action of any other. */
export const debounce = (action: () => void, ms = 0) => shared.exec(action, ms);
