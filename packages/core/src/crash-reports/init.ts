import { once } from '../once';
import { subscribeSession } from '../session/session';
import { setCrashReporting } from './client';
import { getCrashReportingConfiguration } from './configuration';

// The configuration names the customer: the next one's crashes must not be filed under that name.
const followCustomer = once(() => subscribeSession(change => change !== 'country' && void initCrashReporting()));

/** Reads the host's configuration and reports, as it says, the errors that nobody handled. */
export async function initCrashReporting(): Promise<void> {
  followCustomer();
  try {
    const { enabled, dsn, environment, userId, uuid, tenant } = await getCrashReportingConfiguration();
    const id = userId ?? uuid;
    setCrashReporting(
      enabled === true && dsn && environment
        ? { dsn, environment, tags: { user_datadog: id, tenant }, user: { id } }
        : undefined,
    );
  } catch {
    // Crash reporting stays as it was.
  }
}
