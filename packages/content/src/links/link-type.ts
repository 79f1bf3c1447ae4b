/** Where a link of the editors leads: to another page of theirs, out of the app, or to one of its features. */
export enum LinkType {
  relative,
  external,
  qvLink,
}

export function getLinkType(link?: string): LinkType {
  if (link?.startsWith('/')) return LinkType.relative;
  return link?.startsWith('qvLink://') ? LinkType.qvLink : LinkType.external;
}
