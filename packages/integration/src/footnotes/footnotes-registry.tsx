import { createContext, type ReactNode, useContext, useState } from 'react';
import { createStore, type StoreApi, useStore } from 'zustand';

/** A footnote as a module registers it; fields of its own stay in the record. */
export interface NewFootnote {
  ID: unknown;
  /** Draws the text in the footnotes block. */
  getComponent: () => ReactNode;
}
export interface Footnote extends NewFootnote {
  /** From 1, in the order of first registration. */
  position: number;
  /** Such as "(3)". */
  enumerationSymbol: string;
  reference: string;
}

export interface FootnotesRegistry {
  footnotes: readonly Footnote[];
  /** Answers nothing where no screen collects footnotes. */
  registerFootnote: <New extends NewFootnote>(footnote: New) => (New & Footnote) | null;
}

export function createFootnotesRegistryStore(): StoreApi<FootnotesRegistry> {
  return createStore<FootnotesRegistry>()((set, get) => ({
    footnotes: [],
    registerFootnote: footnote => {
      const { footnotes } = get();
      const known = footnotes.find(({ ID }) => ID === footnote.ID);
      if (known) {
        const { position, enumerationSymbol, reference } = known;
        const renewed = { ...footnote, position, enumerationSymbol, reference };
        set({ footnotes: footnotes.map(entry => (entry === known ? renewed : entry)) });
        return renewed;
      }
      const position = footnotes.length + 1;
      const added = {
        reference: `footnote-text-${position}`,
        position,
        enumerationSymbol: `(${position})`,
        ...footnote,
      };
      set({ footnotes: [...footnotes, added] });
      return added;
    },
  }));
}

const withoutScreen: FootnotesRegistry = {
  footnotes: [],
  registerFootnote: () => {
    console.error('registerFootnote called on dummy store');
    return null;
  },
};
const dummyStore: StoreApi<FootnotesRegistry> = {
  getState: () => withoutScreen,
  getInitialState: () => withoutScreen,
  setState: () => {},
  subscribe: () => () => {},
};

export const FootnotesRegistryContext = createContext(dummyStore);

/** Goes around everything on a screen that shows footnotes: each screen numbers its own. */
export function FootnotesRegistryProvider({ children }: { children?: ReactNode }) {
  const [store] = useState(createFootnotesRegistryStore);
  return <FootnotesRegistryContext.Provider value={store}>{children}</FootnotesRegistryContext.Provider>;
}

export const useFootnotesRegistryContext = <Selected,>(selector: (registry: FootnotesRegistry) => Selected): Selected =>
  useStore(useContext(FootnotesRegistryContext), selector);
export const useFootnotes = () => useFootnotesRegistryContext(({ footnotes }) => footnotes);
export const useRegisterFootnotes = () => useFootnotesRegistryContext(({ registerFootnote }) => registerFootnote);
