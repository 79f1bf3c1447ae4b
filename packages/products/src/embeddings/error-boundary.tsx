import { Component, type ReactNode } from 'react';

/** Leaves out what fails while it is drawn, for good and without a word: it was lent by another feature, which reports its own failures. */
export class ErrorBoundary extends Component<{ children?: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };
  static getDerivedStateFromError = () => ({ hasFailed: true });
  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

interface Embedding<Props> {
  key: string;
  getEmbedding: (product: Props) => ReactNode;
}

/** Draws what other features lend to a product, each piece safe from the others. */
export const withErrorBoundary =
  <Props,>(product: Props) =>
  ({ key, getEmbedding }: Embedding<Props>) => <ErrorBoundary key={key}>{getEmbedding(product)}</ErrorBoundary>;
