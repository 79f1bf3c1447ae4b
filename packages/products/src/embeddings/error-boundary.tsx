import { SafePart } from '@qv/core';
import type { ReactNode } from 'react';

interface Embedding<Given extends unknown[]> {
  key: string;
  getEmbedding: (...given: Given) => ReactNode;
}

// Building a piece can fail as well as drawing it, so it happens inside the boundary.
const LentPiece = ({ build }: { build: () => ReactNode }) => build();

/** Draws what other features lend to a product, each piece safe from the others. */
export const withErrorBoundary =
  <Given extends unknown[]>(...given: Given) =>
  ({ key, getEmbedding }: Embedding<Given>) => (
    <SafePart key={key}>
      <LentPiece build={() => getEmbedding(...given)} />
    </SafePart>
  );
