import { getComposingModule } from '@qv/integration';
import { memo } from 'react';
import type { ContentModuleNode } from '../service/records';

/** One thing on a page, drawn by whichever feature knows its type. */
export const ContentModule = memo(function ContentModule({ node: { type, data, query } }: { node: ContentModuleNode }) {
  const Module = getComposingModule(type)?.renderComponent;
  return Module ? <Module moduleData={{ type, data, query }} /> : null;
});
