import {
  Error as AppError,
  createErrorHintView,
  createNoConnectionHintView,
  EventTracker,
  getFailureCode,
  readLaunchPayload,
  ScrollListenerRegistryContext,
  statusCodeToErrorCause,
  useScrollListenerRegistry,
} from '@qv/core';
import { Loading, theme } from '@qv/design-system';
import { Footnotes, FootnotesRegistryProvider, getComposingModule } from '@qv/integration';
import { useEffect, useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useGetContentUrl } from '../service/addresses';
import type { ContentContainerData, ContentModuleNode } from '../service/records';
import { contentRequest, useFetch } from '../service/requests';
import { ContentModules } from './content-container';

/** What opens the screen names one of the three. */
interface ContentLaunchPayload {
  contentID?: string;
  relativePath?: string;
  numericId?: number | string;
}

/** Modules that begin flush with the top of the screen; pictures and groups only where no headline stands above them. */
const HEROIC_TYPES: readonly string[] = ['CMPicture', 'QVTeaserGroup', 'QVAccordion'];

type Page = ContentContainerData | ContentModuleNode<{ modules?: undefined }>;

const startsFlush = (first?: { type: string; data?: { headline?: string } }) =>
  !!first && HEROIC_TYPES.includes(first.type) && !first.data?.headline;

const getModules = (page: Page | undefined) => page?.data?.modules;

/** A path or a number may lead to a single module, which is a page of its own then. */
const toContainer = (page: Page) =>
  getModules(page)
    ? page
    : { type: 'ContentContainer', module: 'content', data: { title: 'Dummy Container', modules: [page] } };

const toError = (failure: unknown) => new AppError('25', statusCodeToErrorCause(getFailureCode(failure)));

/** The screen "ContentContainer": a page of the editors, its footnotes and what its prices mean. */
export function StandaloneContentContainer({ launchParameters }: { launchParameters?: string }) {
  const { contentID, relativePath, numericId } = useMemo(
    () => readLaunchPayload<ContentLaunchPayload>(launchParameters),
    [launchParameters],
  );
  const [page, isLoading, failure, isOnline, reload] = useFetch<Page>(
    useGetContentUrl(contentID, relativePath, numericId),
    contentRequest,
  );
  const scrollListeners = useScrollListenerRegistry();
  const isMissing = !page;
  const error = useMemo(() => (failure && isMissing ? toError(failure) : undefined), [failure, isMissing]);

  useEffect(() => {
    if (isOnline && error) EventTracker.trackAlertView(error.group, error.cause);
  }, [isOnline, error]);

  if (!isOnline) return createNoConnectionHintView(reload);
  if (error) return createErrorHintView(error, reload);

  const PriceLegend = getComposingModule('QVAppPriceLegend')?.renderComponent;
  return (
    <ScrollListenerRegistryContext.Provider value={scrollListeners}>
      <FootnotesRegistryProvider>
        <View style={[styles.screen, !startsFlush(getModules(page)?.[0]) && styles.belowToolbar]}>
          {isLoading && <Loading />}
          {page && (
            <ScrollView
              testID="contentContainer"
              // What comes late above the part that is being read doesn't push that away.
              maintainVisibleContentPosition={anyModule}
              onScroll={scrollListeners.notifyScrollListeners}
              scrollEventThrottle={100}
            >
              <ContentModules data={toContainer(page)} isPadded />
              <Footnotes />
              {PriceLegend && <PriceLegend moduleData={{ type: 'QVAppPriceLegend' }} />}
            </ScrollView>
          )}
        </View>
      </FootnotesRegistryProvider>
    </ScrollListenerRegistryContext.Provider>
  );
}

const anyModule = { minIndexForVisible: 0 };

const { s } = theme.dimension.spacing;
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.palette.color9.hex, paddingBottom: s.value / 2 },
  belowToolbar: { paddingTop: s.value },
});
