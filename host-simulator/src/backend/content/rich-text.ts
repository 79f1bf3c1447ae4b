/**
 * A small tree of tagged nodes for formatted text, with one builder per tag; leaves are plain
 * strings, and the list builders pass their entries through a shared step that makes each one a
 * list item.
 */
export interface Element {
  tagName: string;
  class?: string;
  href?: string;
  childNodes: Node[];
}
export type Node = string | Element;

const element =
  (tagName: string) =>
  (...childNodes: Node[]): Element => ({ tagName, childNodes });

export const h1 = element('h1');
export const h2 = element('h2');
export const h3 = element('h3');
export const p = element('p');
export const strong = element('strong');
export const em = element('em');
export const ul = (...items: (string | Element)[]) => element('ul')(...items.map(toItem));
export const ol = (...items: (string | Element)[]) => element('ol')(...items.map(toItem));
export const checks = (...items: (string | Element)[]) =>
  element('ul')(...items.map(item => ({ ...toItem(item), class: 'checked' })));
export const a = (href: string, ...childNodes: Node[]): Element => ({ tagName: 'a', href, childNodes });
export const mail = (address: string): Element => ({ tagName: 'span', class: 'mail', childNodes: [address] });
export const phone = (number: string): Element => ({ tagName: 'span', class: 'phone', childNodes: [number] });
/** An item that holds more than plain words. */
export const li = element('li');

/**
 * Words and other elements get wrapped, a finished li stays as it is. The list builders above may
 * use this constant because they read it when called, not when defined.
 */
const toItem = (item: string | Element) => (typeof item === 'string' || item.tagName !== 'li' ? li(item) : item);
