/*
 * Checks `SettlingCell` in a real `FlatList` whose rows vanish when pressed, so that the rows
 * below move up under the finger.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { FlatList, Text } from 'react-native';
import { SettlingCell } from './settling-cell';

jest.useFakeTimers();

/**
 * Keys come from the row itself: a cell keeps its state as it moves and can notice its new index.
 */
function Rows() {
  const [rows, setRows] = useState(['a', 'b', 'c', 'd']);
  return (
    <FlatList
      data={rows}
      keyExtractor={row => row}
      CellRendererComponent={SettlingCell}
      renderItem={({ item }) => <Text onPress={() => setRows(held => held.filter(row => row !== item))}>{item}</Text>}
    />
  );
}

test('a row that has just moved up takes no press for a moment, and one that stayed where it was does', () => {
  render(<Rows />);
  const press = (row: string) => fireEvent.press(screen.getByText(row));
  const rows = () => screen.getAllByText(/./).map(({ props }) => props.children);
  press('b');
  press('c');
  expect(rows()).toEqual(['a', 'c', 'd']);
  // 'a' kept index 0 and still takes a press, while 'c' moves again and its 400 ms begin anew.
  press('a');
  expect(rows()).toEqual(['c', 'd']);
  act(() => jest.advanceTimersByTime(300));
  press('c');
  expect(rows()).toEqual(['c', 'd']);
  // 450 ms since the last move, which is past the 400.
  act(() => jest.advanceTimersByTime(150));
  press('c');
  expect(rows()).toEqual(['d']);
});
