import { ErrorBoundary } from '@qv/core';
import type { ReactNode } from 'react';
import { COST_CENTER, TEAM } from './logger';

/** Around what we lend to other features: a view that fails shows nothing, and its failure is logged as ours. */
export const ErrorLogger = ({ scope, children }: { scope: string; children?: ReactNode }) => (
  <ErrorBoundary errorContext={{ scope, team: TEAM, 'qv-costcenter': COST_CENTER }}>{children}</ErrorBoundary>
);
