/*
 * Shows a text with its matches in bold, or with all but its matches. `splitAtMatches` cuts the
 * text, and each part becomes a nested text keyed by its start, which no two parts share.
 */
import { Text as NativeText, type StyleProp, type TextStyle } from 'react-native';
import { Text } from '../text/text';
import { type ColorName, theme } from '../theme/theme';
import { splitAtMatches } from './matches';

export interface HighlightedTextProps {
  text: string;
  highlight?: string;
  color?: ColorName;
  style?: StyleProp<TextStyle>;
  /** Marks every match in place of the first one. */
  useGlobalHighlighting?: boolean;
  /** Marks what doesn't match: the part that the customer hasn't typed. */
  invertedHighlighting?: boolean;
}

export function HighlightedText({
  text,
  highlight = '',
  color,
  style,
  useGlobalHighlighting = false,
  invertedHighlighting = false,
}: HighlightedTextProps) {
  // For 'Milch' and 'mil', 'Mil' is bold, or 'ch' when inverted. An empty `highlight` marks
  // nothing, even inverted; one that isn't found, inverted, marks the whole text.
  return (
    <Text color={color} style={style}>
      {splitAtMatches(text, highlight, useGlobalHighlighting).map(({ start, text: part, isMatch }) => (
        <NativeText key={start} style={highlight && isMatch !== invertedHighlighting ? marked : undefined}>
          {part}
        </NativeText>
      ))}
    </Text>
  );
}

const marked = { fontFamily: theme.typography.fontFamily.bold };
