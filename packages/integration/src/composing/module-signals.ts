import { create } from 'zustand';

interface ModuleSignals {
  keyAttrib: Record<string, unknown>;
  update: (key: string, value: unknown) => void;
}

/** Through this store modules of one screen signal each other, such as that one of them shows nothing. */
export const useComposingAPIStore = create<ModuleSignals>()(set => ({
  keyAttrib: {},
  update: (key, value) => set(({ keyAttrib }) => ({ keyAttrib: { ...keyAttrib, [key]: value } })),
}));
