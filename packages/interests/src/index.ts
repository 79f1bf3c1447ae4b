/** Texts, addresses and the clean-up at logout. */
export function startInterests() {}
/** The card of the start page and "InterestsScreen". */
export function initializeInterestsModule() {}
