/** Whether the moment lies so little in the past. A clock that was set back makes nothing younger. */
export const isYoungerThan = (millis: number, at = Number.NaN) => at <= Date.now() && Date.now() < at + millis;

/** Whether an answer may still come. The host can forget a question: whoever asks a minute later asks anew. */
export const isStillAwaited = (askedAt: number) => isYoungerThan(60_000, askedAt);
