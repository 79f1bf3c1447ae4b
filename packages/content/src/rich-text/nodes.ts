import type { ContentModuleNode } from '../service/records';

/** A text of the editors as a tree; `class` marks mail and phone links, and ticked list items. */
export interface RichTextElement {
  tagName: string;
  class?: string;
  href?: string;
  childNodes?: readonly RichTextNode[];
}
export type RichTextNode = string | number | RichTextElement;
export type RichTextItem = ContentModuleNode<{ text: RichTextElement; viewtype?: string }>;

export const isElement = (node: RichTextNode): node is RichTextElement => typeof node === 'object';

/** The words that a node shows. */
export const readWords = (node: RichTextNode): string =>
  isElement(node) ? (node.childNodes ?? []).map(readWords).join('') : String(node);

const speak = (node: RichTextNode): string =>
  isElement(node)
    ? (node.childNodes ?? [])
        .map(child => `${speak(child)} `)
        .join('')
        .replace(/\s+/g, ' ')
    : String(node);

/** The whole text in one line, for screen readers: a blank keeps apart what stood on lines of its own. */
export const richtextToPlaintext = ({ data }: Pick<RichTextItem, 'data'>) =>
  (data.text.childNodes ?? []).map(speak).join('');

const BLOCKS = ['h1', 'h2', 'h3', 'h4', 'p', 'ul', 'ol'];
const RUNS = ['strong', 'em', 'a', 'span', 'br'];

const isBlock = (node: RichTextNode) => isElement(node) && BLOCKS.includes(node.tagName);

/** Keeps the words of a block pressable when the block leaves its link. */
function linkWords(node: RichTextNode, link: RichTextElement): RichTextNode {
  if (!isElement(node)) return node;
  const { tagName, childNodes = [] } = node;
  const isList = tagName === 'ul' || tagName === 'ol';
  return { ...node, childNodes: isList ? childNodes.map(item => linkWords(item, link)) : [{ ...link, childNodes }] };
}

/** A line of text can't hold a block: a paragraph or a run ends before it and goes on after it. */
function liftBlocks(node: RichTextNode): RichTextNode[] {
  if (!isElement(node) || !['p', ...RUNS].includes(node.tagName)) return [node];
  const children = (node.childNodes ?? []).flatMap(liftBlocks);
  if (!children.some(isBlock)) return [node];
  return gatherLines(children).map(piece => {
    if (!isBlock(piece)) return { ...node, childNodes: piece.childNodes };
    return node.tagName === 'a' ? linkWords(piece, node) : piece;
  });
}

/** What stands below each other; words between the blocks flow into one line, whatever their markup. */
export const toBlocks = (nodes: readonly RichTextNode[]) => gatherLines(nodes.flatMap(liftBlocks));

function gatherLines(nodes: readonly RichTextNode[]): RichTextElement[] {
  const blocks: RichTextElement[] = [];
  let line: RichTextNode[] | undefined;
  for (const node of nodes) {
    if (isElement(node) && isBlock(node)) {
      blocks.push(node);
      line = undefined;
    } else if (line) {
      line.push(node);
    } else if (readWords(node).trim() && !(isElement(node) && !RUNS.includes(node.tagName))) {
      line = [node];
      blocks.push({ tagName: 'line', childNodes: line });
    }
  }
  return blocks;
}
