/*
 * Checks that `List` numbers by position among its children: '' still takes position 1, so 'drei'
 * at position 2 becomes '3.'.
 */
import { render, screen } from '@testing-library/react-native';
import { List } from './list';
import { ListItem } from './list-item';

test('an entry that is left out keeps its number', () => {
  render(<List ordered>{['eins', '', 'drei'].map(text => text && <ListItem key={text}>{text}</ListItem>)}</List>);
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(['1.', 'eins', '3.', 'drei']);
});
