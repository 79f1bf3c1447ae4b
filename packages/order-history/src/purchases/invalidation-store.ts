import { create } from 'zustand';

interface InvalidationState {
  /** Loads the purchase list that was shown last, if there was one. */
  reload?: () => unknown;
  update: (reload: () => unknown) => void;
}

/** Lets a cancellation reload the purchase list that is open behind the order. */
export const useInvalidationStore = create<InvalidationState>(set => ({ update: reload => set({ reload }) }));
