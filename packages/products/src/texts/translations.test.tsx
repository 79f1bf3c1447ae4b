/*
 * Checks that getTranslation picks a sentence by count and that Morvanien swaps tagged words for
 * components. The core starts once, before the tests; each test starts a host.
 */
import { startCore } from '@qv/core';
import { startHost } from '@qv/host-simulator/testing';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getTranslation, Morvanien } from './translations';

startCore();

test('counts points in whole sentences', () => {
  startHost();
  const score = (count: number) => getTranslation('price.payback.score', { count, virtualScoreFactor: 5 });
  // Count 0 gets its own sentence, filled from virtualScoreFactor 5.
  expect([0, 1, 7].map(score)).toEqual([
    'Je 5 Euro Warenwert erhalten Sie 1 PAYBACK °Punkt',
    'Du erhältst <bold>1 PAYBACK</bold> °Punkt',
    'Du erhältst <bold>7 PAYBACK</bold> °Punkte',
  ]);
});

test('shows tagged words in their component, and without one as plain words', () => {
  startHost();
  // Tag 1 has no component, so its word must stay while its markup goes.
  const text = '250 ml (3 € | <lineThrough>4 € je l</lineThrough>) <1>inkl.</1> MwSt.';
  render(
    <Text>
      <Morvanien defaults={text} components={{ lineThrough: <Text testID="former" /> }} />
    </Text>,
  );
  expect(screen.getByTestId('former')).toHaveTextContent('4 € je l');
  expect(screen.getByText('250 ml (3 € | 4 € je l) inkl. MwSt.')).toBeVisible();
});
