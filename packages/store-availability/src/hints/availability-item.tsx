/*
 * Draws one hint as a row: status icon, then a body with headline and further lines, then an
 * optional suffix. AvailabilityItem first looks for a key that has a text and draws nothing
 * without one; the translation itself happens in Morvanien, inside the headline. The small layout
 * components hold the styles and are exported, so that other rows can be put together from the
 * same parts.
 */
import { useLocale } from '@qv/core';
import { Text, type TextProps, theme } from '@qv/design-system';
import type { PropsWithChildren, ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { findShowableKey } from '../texts/showable-key';
import { Morvanien } from '../texts/translations';
import type { AvailabilityHintModel } from './hint';
import { AvailabilityStatusIcon } from './status-icon';

export interface AvailabilityItemProps
  extends Pick<AvailabilityHintModel, 'code' | 'hintText' | 'values' | 'count'>,
    Pick<TextProps, 'weight' | 'size'> {
  /**
   * The size before scaling: the status icon multiplies it by the customer's font scale.
   */
  iconSize?: number;
  /** Draws the part of the text that is marked as a link. */
  linkToMap?: ReactElement;
  /** Stands behind the text, or below it where there is no room. */
  headlineSuffix?: ReactNode;
  /** Stands at the end of the row. */
  suffix?: ReactNode;
  /** Further lines. */
  children?: ReactNode;
}

/** One hint; nothing when there are no words for it. */
export function AvailabilityItem({
  code,
  hintText,
  values,
  count,
  weight = 'normal',
  size = 's',
  iconSize = 18,
  linkToMap,
  headlineSuffix,
  suffix,
  children,
}: AvailabilityItemProps) {
  // Lines are drawn anew only for another hint, which may be the same in another language.
  useLocale();
  // The search gets values and count too, since whether a text can be shown may depend on what
  // fills it. The hook above has to stay ahead of the early return below, or the order of hooks
  // would change between renders.
  const key = findShowableKey({ code, hintText, values, count });
  if (!key) return null;
  return (
    <AvailabilityHint>
      {!!code && (
        <AvailabilityIcon>
          <AvailabilityStatusIcon statusCode={code} size={iconSize} />
        </AvailabilityIcon>
      )}
      <AvailabilityBody>
        <AvailabilityHeadline weight={weight} size={size} headlineSuffix={headlineSuffix}>
          <Morvanien i18nKey={key} values={values} count={count} components={linkToMap && [linkToMap]} />
        </AvailabilityHeadline>
        {children}
      </AvailabilityBody>
      {suffix}
    </AvailabilityHint>
  );
}

export const AvailabilityHint = ({ children }: PropsWithChildren) => <View style={styles.hint}>{children}</View>;
export const AvailabilityIcon = ({ children }: PropsWithChildren) => <View style={styles.icon}>{children}</View>;
export const AvailabilityBody = ({ children }: PropsWithChildren) => <View style={styles.body}>{children}</View>;
export const SubtextContainer = ({ children }: PropsWithChildren) => <View style={styles.subtext}>{children}</View>;

type HeadlineProps = Pick<AvailabilityItemProps, 'weight' | 'size' | 'headlineSuffix' | 'children'>;

/**
 * Whatever is left after taking out the suffix, children included, goes to Text; the fixed style
 * comes last and so wins.
 */
export function AvailabilityHeadline({ headlineSuffix, ...text }: HeadlineProps) {
  return (
    <View style={styles.headline}>
      <Text {...text} style={styles.text} />
      {headlineSuffix ? <View style={styles.headlineSuffix}>{headlineSuffix}</View> : null}
    </View>
  );
}

/**
 * The body takes the width that icon and suffix leave. In the headline, the suffix asks for at
 * least 115 and wraps below the text when less is left: in a row of 300, a text 200 wide leaves
 * 100, so the suffix moves down and grows to fill its line.
 */
const styles = StyleSheet.create({
  hint: { flexDirection: 'row', alignItems: 'flex-start', maxWidth: '100%' },
  icon: { marginRight: 4 },
  body: { flex: 1, alignItems: 'flex-start' },
  headline: { flexDirection: 'row', flexWrap: 'wrap', alignSelf: 'stretch' },
  text: { maxWidth: '100%', paddingRight: theme.dimension.spacing.xs.value },
  headlineSuffix: { flexBasis: 115, flexGrow: 1, alignItems: 'flex-start' },
  subtext: { alignSelf: 'stretch', alignItems: 'flex-start', justifyContent: 'space-between' },
});
