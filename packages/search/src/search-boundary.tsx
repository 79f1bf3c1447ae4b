/*
 * Draws its children inside a SafePart that carries the product search's error context.
 */
import { SafePart } from '@qv/core';
import type { ReactNode } from 'react';
import { productSearchErrorContext } from './error-context';

export const SearchBoundary = ({ children }: { children?: ReactNode }) => (
  <SafePart errorContext={productSearchErrorContext}>{children}</SafePart>
);
