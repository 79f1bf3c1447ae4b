/** Whether the moment lies so little in the past. A clock that was set back makes nothing younger. */
export const isYoungerThan = (millis: number, at = Number.NaN) => at <= Date.now() && Date.now() < at + millis;
