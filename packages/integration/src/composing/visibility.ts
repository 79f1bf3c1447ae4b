import { createListeners } from '@qv/core';
import { createContext, useContext } from 'react';

interface VisibilityChange {
  isVisible: boolean;
}

/** The moments at which a module comes into view or leaves it. */
export interface VisibilityChangeSubject {
  next: (change: VisibilityChange) => void;
  /** Answers a function that ends the subscription. */
  subscribe: (listener: (change: VisibilityChange) => void) => () => void;
}

export function createVisibilityChangeSubject(): VisibilityChangeSubject {
  const { tell, add } = createListeners<VisibilityChange>();
  return { next: tell, subscribe: add };
}

export const VisibilityChangeSubjectContext = createContext<VisibilityChangeSubject | undefined>(undefined);

export function useVisibilityChangeSubject(): VisibilityChangeSubject {
  const subject = useContext(VisibilityChangeSubjectContext);
  if (!subject)
    throw new Error('useVisibilityChangeEventContext must be used inside VisibilityChangeEventContext.Provider');
  return subject;
}
