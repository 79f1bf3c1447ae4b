import { withoutNulls } from '../http/without-nulls';

/** The fields that came with the opening of a screen; none when its launch text is missing or unreadable. */
export function readLaunchPayload<Payload extends object>(text = ''): Partial<Payload> {
  try {
    const payload = withoutNulls(JSON.parse(text));
    return typeof payload === 'object' && payload !== null && !Array.isArray(payload) ? payload : {};
  } catch {
    return {};
  }
}
