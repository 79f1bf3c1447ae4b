import { createContext } from 'react';

/** Told when a part of composed content can't be drawn, by whichever boundary keeps the failure from the rest. */
export const MissingPartContext = createContext<(() => void) | undefined>(undefined);
