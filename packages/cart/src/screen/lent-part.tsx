import { SafePart } from '@qv/core';
import { type ReactNode, useState } from 'react';

interface LentPartProps {
  children: ReactNode;
  /** A part that has failed starts anew when this changes; one that hasn't keeps what it shows. */
  retryOn?: string | number;
  onFailure?: () => void;
}

/** Keeps the loading and the failing of what another feature lends away from the cart. */
export function LentPart({ children, retryOn, onFailure }: LentPartProps) {
  const [attempt, setAttempt] = useState(0);
  const [failure, setFailure] = useState<Pick<LentPartProps, 'retryOn'>>();
  if (failure && failure.retryOn !== retryOn) {
    setFailure(undefined);
    setAttempt(attempt + 1);
  }
  const fail = () => {
    setFailure({ retryOn });
    onFailure?.();
  };
  return (
    <SafePart key={attempt} onError={fail}>
      {children}
    </SafePart>
  );
}
