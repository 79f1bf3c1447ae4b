import { create } from 'zustand';

interface InvalidationState {
  /** Loads the purchase list that was opened last, while it is open. */
  reload?: () => unknown;
  update: (reload: (() => unknown) | undefined) => void;
}

/** Lets a cancellation reload the purchase list that is open behind the order. */
export const useInvalidationStore = create<InvalidationState>(set => ({ update: reload => set({ reload }) }));
