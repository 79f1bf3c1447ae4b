import { setCrashReporting } from './client';
import { getCrashReportingConfiguration } from './configuration';

/** Reads the host's configuration and reports, as it says, the errors that nobody handled. */
export async function initCrashReporting(): Promise<void> {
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
