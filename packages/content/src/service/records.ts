/** A picture as the content service stores it; `useGetContentResourceUrl` makes its address. */
export interface ContentImage {
  url: string;
  width: number;
  height: number;
}

/** The crops that editors made of one picture. */
export interface PictureSet {
  original?: ContentImage;
  landscape?: { big?: ContentImage };
  alt?: string;
}

/** One thing on a page. Its type names the composing module that draws it and that knows its data. */
export interface ContentModuleNode<Data extends object = object> {
  type: string;
  data: Data;
  query?: object;
}

/** A whole page, or a part of one that other screens embed. */
export interface ContentContainerData {
  type: string;
  data: { title?: string; modules: readonly ContentModuleNode[] };
}

/** How editors want a module to look; each module knows the ones that it can do. */
export const ContentViewType = Object.freeze({ center: 'Zentriert', inverted: 'Invertiert' } as const);
