import { createLogger, type Logger } from '../logging/logger';
import { Debounce } from '../timing/debounce';

/** How long a list must be quiet before its last finish counts. */
export const DEFAULT_DEBOUNCE_TIME = 5000;

interface PerformanceTrackerOptions {
  type: string;
  name: string;
  startDirectly?: boolean;
  logger: Logger;
}

/** Times one named step, again and again, and sends each duration to the log. */
export class PerformanceTracker {
  readonly type: string;
  name: string;
  startTime: number | undefined;
  endTime: number | undefined;
  readonly logger: Logger;
  readonly debouncer = new Debounce();

  constructor({ type, name, startDirectly = false, logger }: PerformanceTrackerOptions) {
    this.type = type;
    this.name = name;
    this.logger = logger;
    if (startDirectly) this.startTracking();
  }

  startTracking() {
    this.startTime = performance.now();
    // An earlier finish that still waits would end before this start.
    this.endTime = undefined;
  }

  /** With a delay, only the last finish of a burst is logged, with the time at which it came. */
  finishTracking(delayMs = 0) {
    this.endTime = performance.now();
    if (delayMs === 0) this.doTrack();
    else this.debouncer.exec(() => this.doTrack(), delayMs);
  }

  doTrack() {
    if (this.startTime === undefined || this.endTime === undefined) return;
    this.doDatadogLog(this.endTime - this.startTime);
    this.resetTracker();
  }

  resetTracker() {
    this.startTime = undefined;
    this.endTime = undefined;
  }

  doDatadogLog(trackingTime: number) {
    this.logger.info(`${this.type} - ${this.name} took ${trackingTime} ms`, 'performanceTracker', {
      performance_type: this.type,
      performance_name: this.name,
      trackingTime,
      archive_only: true,
    });
  }
}

export class AECPerformanceTracker extends PerformanceTracker {
  constructor(type: string, name: string, startDirectly = false) {
    super({ type, name, startDirectly, logger: createLogger('app-experience-composing', '1023313308') });
  }
}
