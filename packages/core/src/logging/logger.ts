/*
 * Builds the log functions for one owner: each call adds the team and cost centre to its
 * attributes and hands the result to the host's Logger module. Gaps in the input cost a console
 * warning, not an exception.
 */
import { hostModules } from '../host/modules';

type Attributes = Record<string, unknown>;

// The host fills these in itself.
const reservedNames = new Set([
  'device_model',
  'version',
  'device_os_version',
  'unique_identifier',
  'tenant',
  'country_code',
  'version_code',
]);

/**
 * The warning comes with every call that uses such a name; the rest of the attributes still go
 * out.
 */
function withoutReserved(attributes: Attributes): Attributes {
  return Object.fromEntries(
    Object.entries(attributes).filter(([name]) => {
      if (reservedNames.has(name)) console.warn(`Attribute "${name}" is predefined and will be ignored.`);
      return !reservedNames.has(name);
    }),
  );
}

type LogOperation = (message: string, subsystem?: string | null, attributes?: Attributes) => void;
export type Logger = Record<'info' | 'warn' | 'error', LogOperation>;

/** Log lines that carry the name of the team that owns the code, and its cost centre. */
export function createLogger(team?: string | null, costCenter?: string | null): Logger {
  if (team === undefined || costCenter === undefined)
    console.warn('team or qv-costcenter is missing for logger configuration');

  const logAs =
    (level: keyof Logger): LogOperation =>
    (message, subsystem, attributes = {}) => {
      // Null passes without this warning, yet is sent as 'unknown' just like undefined.
      if (subsystem === undefined) console.warn(`subsystem is missing for log message ${message}`);
      // The attributes come last, so one called team replaces the owner's.
      const record = { team: team ?? 'missing', 'qv-costcenter': costCenter, ...withoutReserved(attributes) };
      // A host without a Logger module gets nothing, and the caller isn't told.
      hostModules.Logger?.[level](message, subsystem ?? 'unknown', record);
    };
  return { info: logAs('info'), warn: logAs('warn'), error: logAs('error') };
}
