/*
 * Supplies the examples of components that trigger something: buttons, links, pressables and
 * sharing. Except for the share button, the variants stand in tables, and the example turns each
 * row into one component, so a further variant needs just a further row. Texts or colours from the
 * rows double as React keys and have to differ accordingly. Handlers are no-ops, as the examples
 * are about look and touch.
 */
import { StyleSheet, View } from 'react-native';
import { Button, type ButtonProps } from '../../button/button';
import { CartIcon } from '../../icons/glyphs';
import { Link } from '../../link/link';
import { List } from '../../list/list';
import { ListItem } from '../../list/list-item';
import { Pressable, type PressableProps } from '../../pressable/pressable';
import { ShareButton } from '../../share/share-button';
import { Text } from '../../text/text';
import { theme } from '../../theme/theme';
import { noop } from './pieces';

const { spacingNext, s } = theme.dimension.spacing;

/**
 * A row holds the props of one button. children is required to be a string here because it also
 * becomes the accessibility label.
 */
const BUTTONS: (ButtonProps & { children: string })[] = [
  { children: 'Primary Button', kind: 'primary', icon: CartIcon },
  { children: 'Disabled Primary Button', kind: 'primary', icon: CartIcon, disabled: true },
  { children: 'Secondary Button', kind: 'secondary', icon: CartIcon },
  { children: 'Disabled Secondary Button', kind: 'secondary', icon: CartIcon, disabled: true, buttonColor: 'pink' },
  { children: 'Payback Button', kind: 'primary', buttonColor: '#0069B1' },
  { children: 'Payback Button', kind: 'secondary', buttonColor: '#0069B1' },
];

/**
 * Two rows share their text and differ in kind, so the key is made of both; the text alone would
 * give duplicate keys. Label, handler and style follow the spread and therefore apply to every
 * row, whatever it contains.
 */
export const ButtonExample = () =>
  BUTTONS.map(button => (
    <Button
      key={`${button.kind} ${button.children}`}
      {...button}
      accessibilityLabel={button.children}
      onPress={noop}
      style={styles.button}
    />
  ));

/**
 * as const keeps 'none' a literal type; widened to string, it could no longer be checked against
 * the particular styles that a link accepts. The first row leaves style out and shows the default.
 */
const LINKS = [{ text: 'Link Default' }, { text: 'Link style="none"', style: 'none' }] as const;

/**
 * text is taken out as key and content, and what remains of the row is spread last, so a row may
 * override the size and colour set here.
 */
export const LinkExample = () => (
  <View style={styles.links}>
    {LINKS.map(({ text, ...look }) => (
      <Link key={text} size="m" color="color2" linkAction={noop} {...look}>
        {text}
      </Link>
    ))}
  </View>
);

const GUIDANCE = [
  'On Android, everything that can be pressed, such as cards and buttons, answers with a ripple. Use this component for it.',
  'Where a ripple would disturb, you may use the Pressable of React Native instead.',
];

/**
 * captions and background belong to the example, everything else in a row is handed to Pressable.
 * A caption is plain text next to the prop it describes and has to be changed along with it.
 */
const PRESSABLES: (PressableProps & { captions: string[]; background: string })[] = [
  {
    captions: ['borderRadius: theme.radius.xl.value'],
    background: theme.palette.backgroundInfo.hex,
    borderRadius: theme.radius.xl.value,
  },
  {
    captions: ['disableRipple: true', 'The Pressable of React Native would do here as well.'],
    background: theme.palette.backgroundWarning.hex,
    disableRipple: true,
  },
  {
    captions: ['custom androidRipple property'],
    background: theme.palette.backgroundSuccess.hex,
    android_ripple: { color: '#00ff00' },
  },
];

/**
 * The background colour is the key of each pressable, so two rows must not use the same one.
 * Within a row the same holds for the captions.
 */
export const PressableExample = () => (
  <>
    <List>
      {GUIDANCE.map(text => (
        <ListItem key={text}>{text}</ListItem>
      ))}
    </List>
    <View style={styles.pressables}>
      {PRESSABLES.map(({ captions, background, ...pressable }) => (
        <Pressable
          key={background}
          {...pressable}
          containerStyle={styles.pressable}
          style={{ padding: 20, backgroundColor: background }}
        >
          {captions.map(caption => (
            <Text key={caption}>{caption}</Text>
          ))}
        </Pressable>
      ))}
    </View>
  </>
);

export const ShareButtonExample = () => (
  <ShareButton accessibilityLabel="ShareButton" message="sharing is caring" dialogTitle="" onPress={noop} />
);

const styles = StyleSheet.create({
  button: { marginVertical: spacingNext.xxs.value },
  links: { gap: spacingNext.m.value },
  pressables: { gap: s.value, marginTop: spacingNext.xs.value },
  pressable: { marginVertical: 10 },
});
