import { LauncherParams, Navigator } from '@qv/core';

/** Opens an editorial page by its name, such as one of `CONTENT_IDENTIFIERS`. */
export const openContentPage = (contentID: string | undefined, title = '') =>
  Navigator.navigateTo('ContentContainer', new LauncherParams(title, { contentID }));
