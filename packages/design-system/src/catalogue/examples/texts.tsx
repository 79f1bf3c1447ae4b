/*
 * Demos of headings, text and lists, drawn from fixed arrays. Caption serves as the heading, since
 * it hands its kind and style on to Heading, and Separated draws the lines between variants.
 */
import { CheckIcon, GiftCardIcon } from '../../icons/glyphs';
import { List } from '../../list/list';
import { ListItem, type ListItemProps } from '../../list/list-item';
import { Text } from '../../text/text';
import { theme } from '../../theme/theme';
import { Caption, Separated } from './pieces';

const { m } = theme.dimension.spacing.spacingNext;

/**
 * Returns a bare array, hence the keys. The const assertion keeps the four names as literal types;
 * as plain strings they would not fit the kind that Caption accepts.
 */
export const HeadingExample = () =>
  (['primary', 'secondary', 'tertiary', 'quaternary'] as const).map(kind => (
    <Caption key={kind} kind={kind} text={`Heading ${kind}`} style={{ marginBottom: m.value }} />
  ));

export const TextExample = () => (
  <Separated>
    <Text>Default Text</Text>
    <Text color="color2">Custom Color Text</Text>
    <Text size="s">Custom Size Text</Text>
  </Separated>
);

const item = 'Listenelement';
/**
 * One entry for each item of the unordered list: no marker props at all, an icon, and an icon with
 * its own colour.
 */
const MARKED: ListItemProps[] = [{}, { icon: GiftCardIcon }, { icon: CheckIcon, iconColor: 'color6' }];
/**
 * Three short entries around one long enough to wrap, so the second line of an item can be checked
 * against its number.
 */
const NUMBERED = [
  item,
  item,
  'Dieser Satz ist so lang, dass er am Ende der Zeile umbrechen muss, und beweist damit, dass er es richtig tut.',
  item,
];

/* biome-ignore-start lint/suspicious/noArrayIndexKey: fixed lists, whose entries have nothing but their place. */
export const ListExample = () => (
  <Separated>
    <List>
      {MARKED.map((marker, place) => (
        <ListItem key={place} {...marker}>
          {item}
        </ListItem>
      ))}
    </List>
    <List ordered>
      {NUMBERED.map((text, place) => (
        <ListItem key={place}>{text}</ListItem>
      ))}
    </List>
  </Separated>
);
/* biome-ignore-end lint/suspicious/noArrayIndexKey: as above. */
