/** "PaybackScreen" and its help pages. */
export function initPaybackModule() {}
