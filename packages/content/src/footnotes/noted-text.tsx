import { Text, type TextProps } from '@qv/design-system';
import { appendFootnotes, convertFootnotes, type RegisteredFootnote } from './use-footnotes';

interface NotedTextProps extends Omit<TextProps, 'children'> {
  text?: string;
  footnotes: readonly RegisteredFootnote[];
}

/** Words with the numbers of their footnotes, which screen readers read out in full. */
export function NotedText({ text, footnotes, ...look }: NotedTextProps) {
  return text ? (
    <Text {...look} accessibilityLabel={convertFootnotes(text, footnotes)}>
      {appendFootnotes(text, footnotes)}
    </Text>
  ) : null;
}
