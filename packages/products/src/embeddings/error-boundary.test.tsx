/*
 * Draws two lent pieces, one of which throws, and checks that the other still shows and that the
 * host's logger gets the error.
 */
import { expectConsoleError, startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { withErrorBoundary } from './error-boundary';

function Broken(): never {
  throw new Error('broken');
}

test('a piece that fails is left out, alone, and reported', () => {
  const host = startHost();
  expectConsoleError('broken');
  // The broken piece comes first, so the price appears only if the failure ends at its own
  // boundary.
  const embeddings = [
    { key: 'broken', getEmbedding: () => <Broken /> },
    { key: 'price', getEmbedding: ({ price }: { price: string }) => <Text>{price}</Text> },
  ];
  render(<View>{embeddings.map(withErrorBoundary({ price: '3,95 €' }))}</View>);
  expect(screen.getByText('3,95 €')).toBeVisible();
  expect(host.calls('Logger', 'error')).toEqual([['broken', 'errorBoundary', expect.anything()]]);
});
