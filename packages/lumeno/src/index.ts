/** "LumenoScreen". */
export function registerLumenoComponent() {}
