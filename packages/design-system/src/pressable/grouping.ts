import { createContext } from 'react';

/** Whether a pressable above announces its content as a whole, so that its texts are no stops of their own for a screen reader. */
export const AnnouncedAsWhole = createContext(false);
