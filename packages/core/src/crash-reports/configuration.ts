/*
 * Fetches the crash-reporting settings from the host, and rejects without the host's module, which
 * `initCrashReporting` takes as a reason to change nothing.
 */
import type { CrashReportingConfiguration } from '../host/contract';
import { hostModules } from '../host/modules';

export async function getCrashReportingConfiguration(): Promise<CrashReportingConfiguration> {
  const host = hostModules.NativeCrashReportingConfiguration;
  if (!host) throw new Error("The host's crash-reporting configuration is not available.");
  return host.configuration();
}
