import { ErrorBoundary } from '@qv/core';
import { MissingPartContext } from '@qv/integration';
import { type ReactNode, useContext } from 'react';
import { errorContext } from './error-context';

interface ModuleBoundaryProps {
  type: string;
  /** What the module is drawn from. */
  retryOn: unknown;
  children: ReactNode;
}

/** A module that fails costs itself, unless the page is worth nothing without it. */
export const ModuleBoundary = ({ type, ...boundary }: ModuleBoundaryProps) => (
  <ErrorBoundary
    errorContext={{ module: type, ...errorContext }}
    onError={useContext(MissingPartContext)}
    {...boundary}
  />
);
