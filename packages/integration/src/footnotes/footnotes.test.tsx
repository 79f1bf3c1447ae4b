/*
 * Checks the numbering of footnotes at two levels: directly on a store, and through rendered
 * screens where teasers register footnotes and the block lists them.
 */
import { render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { Footnotes } from './footnotes';
import { createFootnotesRegistryStore, FootnotesRegistryProvider, useRegisterFootnotes } from './footnotes-registry';

function Teaser({ footnote }: { footnote: string }) {
  const registerFootnote = useRegisterFootnotes();
  // The initializer registers on the first render only and keeps the symbol in state. Being drawn
  // before the block, the teasers have registered by the time it reads the list.
  const [symbol] = useState(
    () => registerFootnote({ ID: footnote, getComponent: () => <Text>{footnote}</Text> })?.enumerationSymbol,
  );
  return <Text>{`Teaser ${symbol}`}</Text>;
}

test('a footnote keeps its number when it is used again, with its newest text', () => {
  const store = createFootnotesRegistryStore();
  const register = (ID: string, text: string) =>
    store.getState().registerFootnote({ ID, getComponent: () => text })?.enumerationSymbol;
  // The second "a" finds the first entry and takes over its number 1 while its component replaces
  // the old one in place, so "new" still comes before "other".
  expect([register('a', 'old'), register('b', 'other'), register('a', 'new')]).toEqual(['(1)', '(2)', '(1)']);
  expect(store.getState().footnotes.map(({ getComponent }) => getComponent())).toEqual(['new', 'other']);
});

test('each screen numbers and lists its own footnotes', () => {
  render(
    <>
      <FootnotesRegistryProvider>
        <Teaser footnote="only in shops" />
        <Teaser footnote="while stocks last" />
        <Footnotes />
      </FootnotesRegistryProvider>
      <FootnotesRegistryProvider>
        <Teaser footnote="without deposit" />
        <Footnotes />
      </FootnotesRegistryProvider>
    </>,
  );
  // The pattern matches every text that is not empty, in tree order. The second provider has its
  // own store, so its teaser starts at (1) again.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual([
    'Teaser (1)',
    'Teaser (2)',
    '(1)',
    'only in shops',
    '(2)',
    'while stocks last',
    'Teaser (1)',
    '(1)',
    'without deposit',
  ]);
});
