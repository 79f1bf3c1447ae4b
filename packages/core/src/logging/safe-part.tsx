import { type ComponentProps, type ReactNode, Suspense } from 'react';
import { ErrorBoundary } from './error-boundary';

interface SafePartProps extends ComponentProps<typeof ErrorBoundary> {
  /** Keeps the place while the part loads. */
  placeholder?: ReactNode;
}

/** Keeps the loading and the failing of a part away from the page around it. */
export const SafePart = ({ children, placeholder, ...boundary }: SafePartProps) => (
  <ErrorBoundary {...boundary}>
    <Suspense fallback={placeholder}>{children}</Suspense>
  </ErrorBoundary>
);
