import { Component, type ReactNode, Suspense } from 'react';

/** Leaves out what fails while it is drawn, for good and without a word: it was lent by another feature, which reports its own failures. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

interface Embedding<Given extends unknown[]> {
  key: string;
  getEmbedding: (...given: Given) => ReactNode;
}

/** A lent piece that fails or is slow costs only its own place. */
export const LentBoundary = ({ children }: { children: ReactNode }) => (
  <ErrorBoundary>
    <Suspense>{children}</Suspense>
  </ErrorBoundary>
);

// Building a piece can fail as well as drawing it, so it happens inside the boundary.
const LentPiece = ({ build }: { build: () => ReactNode }) => build();

/** Draws what other features lend to a product, each piece safe from the others. */
export const withErrorBoundary =
  <Given extends unknown[]>(...given: Given) =>
  ({ key, getEmbedding }: Embedding<Given>) => (
    <LentBoundary key={key}>
      <LentPiece build={() => getEmbedding(...given)} />
    </LentBoundary>
  );
