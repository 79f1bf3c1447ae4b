/** Lets through the first call of a burst, at once, and drops the others. */
export class Throttle {
  inThrottle = false;

  exec(action: () => void, ms = 300) {
    if (this.inThrottle) return;
    this.inThrottle = true;
    setTimeout(() => {
      this.inThrottle = false;
    }, ms);
    action();
  }
}

let isWaiting = false;

/** Runs the first action of a burst when the time is over. All callers in the app share the one burst. */
export function throttle(action: () => void, ms = 300) {
  if (isWaiting) return;
  isWaiting = true;
  setTimeout(() => {
    try {
      action();
    } finally {
      isWaiting = false;
    }
  }, ms);
}
