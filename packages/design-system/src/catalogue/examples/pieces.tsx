/*
 * Building blocks shared by the example modules: handlers for demo presses, a caption, a gear
 * button and a wrapper that draws lines between variants. They keep no state; whatever changes
 * comes in through props.
 */
import { Children, Fragment, type ReactNode } from 'react';
import { Alert } from 'react-native';
import { GearIcon } from '../../icons/glyphs';
import { Pressable } from '../../pressable/pressable';
import { Heading, type HeadingProps } from '../../text/heading';
import { theme } from '../../theme/theme';
import { Separator } from '../../view/separator';

export const noop = () => {};

/** A line between each two of the variants. */
export const Separated = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).map((variant, place) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the variants of an example never change places.
    <Fragment key={place}>
      {place > 0 && <Separator />}
      {variant}
    </Fragment>
  ));

/**
 * A heading of the third rank unless told otherwise; style goes straight on to Heading.
 */
export const Caption = ({
  text,
  kind = 'tertiary',
  style,
}: { text: string } & Pick<HeadingProps, 'kind' | 'style'>) => (
  <Heading kind={kind} style={style}>
    {text}
  </Heading>
);

export const GearButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Einstellungen"
    hitSlop={theme.dimension.spacing.spacingNext.xs.value}
    onPress={onPress}
  >
    <GearIcon width={24} height={24} />
  </Pressable>
);

/**
 * Calling this only prepares a handler; the alert appears when the handler runs. So it can be
 * called while a module loads, as in const press = alertOnPress('Button clicked').
 */
export const alertOnPress = (title: string) => () => Alert.alert(title);
