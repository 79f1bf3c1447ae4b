import { ErrorBoundary } from '@qv/core';
import { type ReactNode, Suspense } from 'react';
import { productSearchErrorContext } from './error-context';

/** Keeps the loading and the failing of a part away from the page around it. */
export const SearchBoundary = ({ children }: { children?: ReactNode }) => (
  <ErrorBoundary errorContext={productSearchErrorContext}>
    <Suspense>{children}</Suspense>
  </ErrorBoundary>
);
