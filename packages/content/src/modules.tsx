/*
 * Registers the content modules and the way each is drawn. Two tables map a type name to a drawing
 * function: one for the parts of a page, one for the containers that hold such parts.
 * registerContentModules goes through both; parts get an error boundary of their own, while
 * containers get a fetcher that loads them from a query. Pages then look up an entry by the type
 * of a node.
 */
import { type ModuleFetcher, registerComposingModule } from '@qv/integration';
import type { ReactNode } from 'react';
import { Accordion } from './accordion/accordion';
import { Banner } from './banners/banner';
import { BannerPicture } from './banners/banner-picture';
import { BannerSlider } from './banners/banner-slider';
import { CtaButton } from './footnotes/cta-button';
import { PictureGroup } from './groups/picture-group';
import { TeaserGroup } from './groups/teaser-group';
import { ContentContainer, StartPageContentContainer } from './page/content-container';
import { ModuleBoundary } from './page/module-boundary';
import { Picture } from './pictures/picture';
import { RichText } from './rich-text/rich-text';
import type { ContentModuleNode } from './service/records';
import { ContentContainerFetcher } from './service/requests';
import { PictureSlider } from './sliders/picture-slider';
import { TeaserSlider } from './sliders/teaser-slider';
import { Teaser } from './teasers/teaser';
import { AbTest } from './variants/ab-test';
import { DummyEmbeddedContentPlaceholder } from './variants/embedded-content-placeholder';

// biome-ignore lint/suspicious/noExplicitAny: each module knows its own data
type Draw = (item: ContentModuleNode<any>) => ReactNode;

/** What editors can place on a page. */
const modules: Record<string, Draw> = {
  QVText: item => <RichText item={item} />,
  QVCtaButton: item => <CtaButton item={item} />,
  CMPicture: item => <Picture item={item} />,
  QVTeaser: item => <Teaser item={item} />,
  // This type and the next two are drawn just like a QVTeaser, so their data needs the shape that
  // Teaser reads.
  CMExternalLink: item => <Teaser item={item} />,
  QVArticle: item => <Teaser item={item} />,
  QVYouTubeVideo: item => <Teaser item={item} />,
  QVTeaserGroup: item => <TeaserGroup item={item} />,
  QVPictureGroup: item => <PictureGroup item={item} />,
  QVTeaserSlider: item => <TeaserSlider item={item} />,
  QVPictureSlider: item => <PictureSlider item={item} />,
  QVBanner: item => <Banner item={item} />,
  QVBannerPicture: item => <BannerPicture item={item} />,
  QVBannerSlider: item => <BannerSlider item={item} />,
  QVAccordion: item => <Accordion item={item} />,
  QVAbTest: item => <AbTest item={item} />,
  DummyEmbeddedContentPlaceholder: () => <DummyEmbeddedContentPlaceholder />,
};

/** What other screens can embed; the modules in it fail one by one. */
const containers: Record<string, Draw> = {
  // Called, not drawn: the start page leaves out a module that yields nothing.
  StartPageContentContainer: item => StartPageContentContainer({ moduleData: item }),
  // The data of this module is itself a container, so the modules lie one level deeper, in
  // item.data.data.modules.
  ContentContainer: item => <ContentContainer data={item.data} />,
};

/**
 * The cast checks nothing: a node without the data that its component needs fails only when it is
 * drawn.
 */
const register = (id: string, draw: Draw, fetcher?: ModuleFetcher) =>
  registerComposingModule({ id, renderComponent: ({ moduleData }) => draw(moduleData as ContentModuleNode), fetcher });

export function registerContentModules() {
  for (const [id, draw] of Object.entries(modules)) {
    // A boundary catches only what fails in components below it, so it has to go around the drawn
    // element. It gets the data as retryOn, so that a module can come back once its data has
    // changed.
    register(id, item => (
      <ModuleBoundary type={id} retryOn={item.data}>
        {draw(item)}
      </ModuleBoundary>
    ));
  }
  // No boundary here, or one failing part could take the whole container with it; ContentModules
  // puts one around each part instead.
  for (const [id, draw] of Object.entries(containers)) register(id, draw, query => ContentContainerFetcher(query));
}
