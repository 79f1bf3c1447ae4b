import { createContext, type ReactNode, use } from 'react';

const Visibility = createContext<boolean | undefined>(true);

/** Tells the parts of a screen whether the host shows it now; a host that doesn't say so doesn't show it. */
export const VisibilityProvider = ({ isVisible, children }: { isVisible?: boolean; children?: ReactNode }) => (
  <Visibility value={isVisible}>{children}</Visibility>
);
export const useVisibility = () => use(Visibility);
