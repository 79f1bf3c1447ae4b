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

/** What stands below each other; words between the blocks flow into one line, whatever their markup. */
export function toBlocks(nodes: readonly RichTextNode[]): RichTextElement[] {
  const blocks: RichTextElement[] = [];
  let line: RichTextNode[] | undefined;
  for (const node of nodes) {
    if (isElement(node) && BLOCKS.includes(node.tagName)) {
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
