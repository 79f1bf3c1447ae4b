import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import type { ModalProps } from 'react-native';
import { Modal as WebModal } from 'react-native-web';

export const IsInFrontContext = createContext(true);

/** The window beneath still guards the focus while a new one mounts, and would take it from a field that wants it. */
function OnceInFront({ children }: { children: ReactNode }) {
  const [isInFront, setIsInFront] = useState(false);
  useEffect(() => setIsInFront(true), []);
  return isInFront && children;
}

/** On a phone a new screen covers the layers of the former one; the browser's lie above everything. */
export function Modal({ children, ...rest }: ModalProps) {
  if (!use(IsInFrontContext)) return null;
  return (
    <WebModal {...rest}>
      <OnceInFront>{children}</OnceInFront>
    </WebModal>
  );
}
