/*
 * Turns the editors' tree of rich text into native views. `RichText` picks the colours once and
 * hands them down unchanged as `look`. `Blocks` has `toBlocks` sort the nodes into headings,
 * paragraphs, lists and loose lines, and `Block` draws each by its tag. Inside a line of text
 * `drawRuns` and `runs` call each other down to the plain words, while a list item starts again at
 * `Blocks`, so lists can nest.
 */
import { CheckIcon, type ColorName, Heading, type SizeName, Text, theme, useFontScale } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Linking, View } from 'react-native';
import { handleLink } from '../links/handle-link';
import { LayoutContextAwareView } from '../page/layout-context';
import { ContentViewType } from '../service/records';
import { Bulletpoint, Count, ICON_SIZE, List, ListItem } from './list';
import { isElement, type RichTextElement, type RichTextItem, type RichTextNode, readWords, toBlocks } from './nodes';

interface Look {
  text: ColorName;
  /** Headings and italic words. */
  accent: ColorName;
  ground?: string;
  /**
   * Decides on spacing, not on colour: an inverted text keeps the outer margins of its blocks and
   * sets its headings closer to what stands above.
   */
  isInverted: boolean;
  size?: SizeName;
}
const plain: Look = { text: 'color3', accent: 'color2', isInverted: false };
const inverted: Look = { text: 'color5', accent: 'color5', ground: theme.palette.color2.hex, isInverted: true };

interface NodeProps {
  node: RichTextElement;
  look: Look;
}

const { xs, s, spacingNext } = theme.dimension.spacing;
const lineHeight = theme.typography.lineHeight.xl.value;
/**
 * The keys also tell `Block` what a heading is. A new level has to join `BLOCKS` in nodes.ts as
 * well, or `toBlocks` never passes it on as a block.
 */
const headings = { h1: 'primary', h2: 'secondary', h3: 'tertiary', h4: 'quaternary' } as const;

function TextLink({ node, look, onPress }: NodeProps & { onPress: () => void }) {
  return (
    <Text
      accessible
      accessibilityRole="link"
      size={look.size}
      color={look.text}
      textDecorationLine="underline"
      onPress={onPress}
    >
      {drawRuns(node, look)}
    </Text>
  );
}

const schemes: Record<string, string> = { mail: 'mailto:', phone: 'tel:' };
/**
 * Looks at own keys only, so a class such as "constructor" doesn't pass for a contact.
 */
const isContact = (node: RichTextElement) => Object.hasOwn(schemes, node.class ?? '');

/** A mail address or a phone number, which the text itself names. */
function ContactLink({ node, look }: NodeProps) {
  // The phone refuses an address with blanks, and phone numbers are written with them.
  const contact = () => {
    // A phone link with the words " 030 12 " opens "tel:030%2012". If the phone can't open the
    // address, the rejection is swallowed and the tap does nothing.
    Linking.openURL(encodeURI(`${schemes[node.class ?? '']}${readWords(node).trim()}`)).catch(() => {});
  };
  return <TextLink node={node} look={look} onPress={contact} />;
}

/** Words with markup, by tag; what is missing here is left out. */
const runs: Record<string, (props: NodeProps) => ReactNode> = {
  br: () => '\n',
  strong: ({ node, look }) => (
    <Text size={look.size} weight="bold" color={look.text}>
      {drawRuns(node, look)}
    </Text>
  ),
  em: ({ node, look }) => (
    <Text size={look.size} fontStyle="italic" color={look.accent}>
      {drawRuns(node, look)}
    </Text>
  ),
  a: ({ node, look }) => <TextLink node={node} look={look} onPress={() => handleLink(node.href)} />,
  span: ({ node, look }) =>
    isContact(node) ? (
      <ContactLink node={node} look={look} />
    ) : (
      <Text size={look.size} color={look.text}>
        {drawRuns(node, look)}
      </Text>
    ),
};

const drawRuns = ({ childNodes = [] }: RichTextElement, look: Look) =>
  childNodes.map((node, index) => {
    if (!isElement(node)) return String(node);
    // An unknown tag disappears together with its words. A tag added to `runs` must also be in
    // `RUNS` in nodes.ts, because `toBlocks` drops other elements where a line would begin.
    const Run = runs[node.tagName];
    // biome-ignore lint/suspicious/noArrayIndexKey: a text never changes its order
    return Run && <Run key={index} node={node} look={look} />;
  });

function TextList({ node, look, marginTop, marginBottom }: NodeProps & { marginTop: number; marginBottom: number }) {
  const fontScale = useFontScale();
  // Strings between the items, such as line breaks in the markup, must go first: the index gives
  // the number, and the length gives the width of the number's box. With 12 items that is 18 + 9 *
  // (2 - 1) = 27 at font scale 1.
  const items = (node.childNodes ?? []).filter(isElement);
  const drawIcon = (item: RichTextElement, index: number) => {
    // Comes before the tick, so a checked item of a numbered list still shows its number.
    if (node.tagName === 'ol') return <Count count={index + 1} of={items.length} color={look.text} />;
    if (item.class !== 'checked') return <Bulletpoint color={look.text} />;
    return <CheckIcon size={ICON_SIZE.s * fontScale} color={theme.palette.color6.hex} />;
  };
  return (
    <List style={{ marginTop, marginBottom }}>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a text never changes its order
        <ListItem key={index} icon={drawIcon(item, index)} style={index > 0 && { marginTop: spacingNext.xs.value }}>
          <Blocks nodes={item.childNodes} look={look} />
        </ListItem>
      ))}
    </List>
  );
}

function Block({ node, look, isFirst, isLast }: NodeProps & { isFirst: boolean; isLast: boolean }) {
  const { tagName } = node;
  // Native margins don't collapse: two paragraphs in a row stand twice `xs` apart.
  const margins = { marginTop: isFirst ? 0 : xs.value, marginBottom: isLast ? 0 : xs.value };
  if (tagName in headings) {
    // Headings set only the space above them, and `readWords` flattens what they hold, so markup
    // inside a heading has no effect.
    const marginTop = isFirst ? 0 : (look.isInverted ? xs : s).value;
    return (
      <Heading
        kind={headings[tagName as keyof typeof headings]}
        style={{ marginTop, color: theme.palette[look.accent].hex }}
      >
        {readWords(node)}
      </Heading>
    );
  }
  if (tagName === 'ul' || tagName === 'ol') return <TextList node={node} look={look} {...margins} />;
  // Meets a paragraph that carries the class itself; a `span` within a line is handled in `runs`.
  if (isContact(node)) return <ContactLink node={node} look={look} />;
  return (
    <Text size={look.size} color={look.text} lineHeight={lineHeight} style={tagName === 'p' && margins}>
      {drawRuns(node, look)}
    </Text>
  );
}

/**
 * Runs for the whole text and again for each list item, so first and last count within the item. A
 * single block that isn't inverted is both and gets no margin at all.
 */
function Blocks({ nodes = [], look }: { nodes?: readonly RichTextNode[]; look: Look }) {
  const blocks = toBlocks(nodes);
  // A coloured block keeps its margins at the edges.
  const isEdge = (index: number, edge: number) => index === edge && !look.isInverted;
  return blocks.map((node, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: a text never changes its order
    <Block key={index} node={node} look={look} isFirst={isEdge(index, 0)} isLast={isEdge(index, blocks.length - 1)} />
  ));
}

/** A text as the editors wrote it: headings, paragraphs, lists and links, and nothing else. */
export function RichText({ item, textStyles }: { item: Pick<RichTextItem, 'data'>; textStyles?: { size?: SizeName } }) {
  const { text, viewtype } = item.data;
  // Any view type but inverted falls back to plain. `textStyles` comes last so that its size wins,
  // and the spread leaves the two shared looks untouched.
  const look = { ...(viewtype === ContentViewType.inverted ? inverted : plain), ...textStyles };
  return (
    <View style={{ backgroundColor: look.ground }}>
      <LayoutContextAwareView>
        <Blocks nodes={text.childNodes} look={look} />
      </LayoutContextAwareView>
    </View>
  );
}
