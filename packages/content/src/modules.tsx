import type { ReactNode } from 'react';
import { ErrorBoundary } from '@qv/core';
import { type ModuleFetcher, registerComposingModule } from '@qv/integration';
import { CtaButton } from './footnotes/cta-button';
import { ContentContainer, StartPageContentContainer } from './page/content-container';
import { errorContext } from './page/error-context';
import { RichText } from './rich-text/rich-text';
import type { ContentModuleNode } from './service/records';
import { ContentContainerFetcher } from './service/requests';

// biome-ignore lint/suspicious/noExplicitAny: each module knows its own data
type Draw = (item: ContentModuleNode<any>) => ReactNode;

/** What editors can place on a page. */
const modules: Record<string, Draw> = {
  QVText: item => <RichText item={item} />,
  QVCtaButton: item => <CtaButton item={item} />,
};

/** What other screens can embed; the modules in it fail one by one. */
const containers: Record<string, Draw> = {
  StartPageContentContainer: item => <StartPageContentContainer moduleData={item} />,
  ContentContainer: item => <ContentContainer data={item.data} />,
};

const register = (id: string, draw: Draw, fetcher?: ModuleFetcher) =>
  registerComposingModule({ id, renderComponent: ({ moduleData }) => draw(moduleData as ContentModuleNode), fetcher });

export function registerContentModules() {
  for (const [id, draw] of Object.entries(modules)) {
    register(id, item => <ErrorBoundary errorContext={{ module: id, ...errorContext }}>{draw(item)}</ErrorBoundary>);
  }
  for (const [id, draw] of Object.entries(containers)) register(id, draw, ContentContainerFetcher);
}
