/*
 * Checks which source of style wins in Text and what Heading and InputLabel make of it. Each row
 * gives an element containing "x" and the style entries expected of it.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import type { TextStyle } from 'react-native';
import { Heading } from './heading';
import { InputLabel } from './input-label';
import { Text } from './text';

const x = 'x';

// Only the listed entries are compared, so a row says nothing about the rest of the style. The
// rows on precedence set one entry twice: `style` beats the size's 16 or larger, and a direct
// `fontSize` of 12 beats the 30 in `style`.
test.each<[string, ReactElement, TextStyle]>([
  ['the plain text', <Text key="">x</Text>, { fontFamily: 'DOVevorIZ-Regular', fontSize: 16, color: '#22363A' }],
  [
    'an error, whatever its colour',
    <Text key="" kind="error" color="color2">
      x
    </Text>,
    { color: '#B3203F' },
  ],
  [
    'margins of the older scale',
    <Text key="" marginTop="s" marginLeft="bottomH1">
      x
    </Text>,
    { marginTop: 15, marginLeft: 12 },
  ],
  [
    'the style over the size',
    <Text key="" size="xl" style={{ fontSize: 30, color: 'red' }}>
      x
    </Text>,
    { fontSize: 30, color: 'red' },
  ],
  [
    'style entries over the style',
    <Text key="" textAlign="center" fontSize={12} style={{ fontSize: 30 }}>
      x
    </Text>,
    { textAlign: 'center', fontSize: 12 },
  ],
  [
    'a small heading',
    <Heading key="" kind="quaternary">
      {x}
    </Heading>,
    { fontFamily: 'DOVevorIZ-Medium', fontSize: 16, color: '#004C54' },
  ],
  [
    'the label of an inactive field',
    <InputLabel key="" disabled>
      {x}
    </InputLabel>,
    { color: '#5C6B6E' },
  ],
])('draws %s', (_, element, style) => {
  render(element);
  expect(screen.getByText('x')).toHaveStyle(style);
});

// The label and its asterisk are separate children of one text, so they are found as a single
// string.
test('marks a required field', () => {
  const iban = 'IBAN';
  render(<InputLabel required>{iban}</InputLabel>);
  expect(screen.getByText('IBAN*')).toBeOnTheScreen();
});
