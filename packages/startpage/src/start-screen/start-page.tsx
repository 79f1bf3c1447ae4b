/*
 * Draws the start page from a country's config: header modules at the top, body modules in a
 * scrolling list, footer modules at its end. useRenderConfigWithFetchedData turns the config into
 * items, which splitPage sorts by tag; while there are none, a loading view stands in for the
 * list. Scrolling feeds the card button and the scroll listeners, and the list's viewability
 * reports tell the modules whether they are seen. The reload function is shared by the pull
 * gesture and by useReloads, which calls it after a return to the app.
 */
import {
  ErrorMessage,
  ScrollListenerRegistryContext,
  useAppState,
  useHasNetworkConnection,
  useOpenedScreen,
  useScrollListenerRegistry,
} from '@qv/core';
import { Loading, theme, useLatest } from '@qv/design-system';
import { FootnotesRegistryProvider, getComposingModule, useRenderConfigWithFetchedData } from '@qv/integration';
import { useCallback, useEffect, useMemo, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  StyleSheet,
  View,
} from 'react-native';
import { CardButton } from './card-button';
import type { StartPageEntry } from './module-lists';
import { MemoModuleWrapperComponent, type StartPageItem } from './module-wrapper';
import type { StartScreenProps } from './start-screen';
import { StoreModeButton } from './store-mode-button';
import { usePageTimes } from './trackers';
import { onViewableItemsChanged, VisibilityChangeContextProvider, type VisibleModules } from './visible-modules';

interface StartPageProps extends Pick<StartScreenProps, 'features' | 'selectedStore'> {
  /**
   * The order of the entries is kept through splitPage, so it decides the order within header,
   * body and footer.
   */
  config: readonly StartPageEntry[];
  loginState: StartScreenProps;
}

/**
 * Compared with the list's vertical offset in points: at 199 the button is still wide, at 200 it
 * collapses.
 */
const CARD_BUTTON_COLLAPSES_AT = 200;

/** For so many milliseconds the page waits for its slowest module. */
const PATIENCE = 5000;

// About one screen; the list draws the others right after.
const FIRST_MODULES = 4;

/**
 * The position tells two modules of the same type apart: a type "X" at 0 and at 3 gives
 * "module-X-0" and "module-X-3". Header, body and footer each count from 0.
 */
const keyOf = ({ config }: StartPageItem, index: number) => `module-${config.type}-${index}`;

function splitPage(items: readonly StartPageItem[]) {
  // The body takes the entries without a tags field, so even an empty tags array keeps an entry
  // out of it.
  return {
    header: items.filter(({ config }) => config.tags?.includes('headerComponents')),
    body: items.filter(({ config }) => !config.tags),
    footer: items.filter(({ config }) => config.tags?.includes('footerComponents')),
  };
}

/** The modules that need no data, so that the page's head needn't wait for the rest. */
function itemsWithoutData(config: readonly StartPageEntry[]): StartPageItem[] {
  return config.flatMap(entry => {
    // flatMap drops an entry by returning an empty array, which happens when no module is found
    // for its type or when the module has a fetcher.
    const provider = getComposingModule(entry.type);
    return provider && !provider.fetcher ? [{ config: entry, provider }] : [];
  });
}

/** Whoever comes back to the app gets the page anew, once it is in front and has a network to load with. */
function useReloads(reload: () => void, isLoading: boolean) {
  const { isVisible } = useOpenedScreen();
  // Read through a ref so that the effect below depends on the network alone. With isVisible as a
  // dependency, each return to this screen while offline would show the message again.
  const isInFront = useLatest(isVisible);
  const [isConnected] = useHasNetworkConnection();
  // Only an explicit false counts as offline, so a state that isn't known yet doesn't hold back a
  // reload.
  const isOffline = isConnected === false;
  useEffect(() => {
    if (isOffline && isInFront.current) ErrorMessage.displayOfflineMessage('startpage');
  }, [isOffline, isInFront]);

  const [isOutdated, setIsOutdated] = useState(false);
  const noteReturn = useCallback(() => setIsOutdated(true), []);
  // A return during a running load isn't noted, since fresh data is already on its way.
  useAppState({ onActive: isLoading ? undefined : noteReturn });
  // The note outlives the wait: after a return behind another screen or without a network,
  // isOutdated stays true until both obstacles are gone, and then the effect runs.
  const reloadsNow = isOutdated && isVisible && !isOffline;
  useEffect(() => {
    if (!reloadsNow) return;
    // Clearing the note makes reloadsNow false again, so one return leads to one reload and the
    // next can trigger another.
    setIsOutdated(false);
    reload();
  }, [reloadsNow, reload]);
}

function useVisibleModules(isLoggedIn: boolean | undefined) {
  const [positions, setPositions] = useState<ReadonlySet<number | null>>(new Set());
  // The report function below is made once, at the first drawing. Without the ref it would go on
  // reporting the login state of that moment.
  const latestIsLoggedIn = useLatest(isLoggedIn);
  // A list takes one function for good.
  const [report] = useState(() => (modules: VisibleModules) => {
    // These are positions in the body list, the same indices that renderItem looks up with
    // has(index).
    setPositions(new Set(modules.viewableItems.map(({ index }) => index)));
    onViewableItemsChanged(modules, latestIsLoggedIn.current);
  });
  return [positions, report] as const;
}

function DrawnNotice({ onChange }: { onChange: (isDrawn: boolean) => void }) {
  // Sits in the last body row and so reports when the list gets that far. If the body grows from
  // five rows to six, the notice leaves row 4 and the footer is hidden until row 5 is drawn. When
  // both happen at once, React runs the cleanup first, so true wins.
  useEffect(() => {
    onChange(true);
    return () => onChange(false);
  }, [onChange]);
  return null;
}

export function StartPage({ config, loginState, features, selectedStore }: StartPageProps) {
  const [items, isLoading, reload] = useRenderConfigWithFetchedData({ config, loginState, patience: PATIENCE });
  const { body, footer } = useMemo(() => splitPage(items), [items]);
  // Until there are items, the header is filled with modules that need no data; afterwards it
  // comes from the same items as the body.
  const { header } = useMemo(() => splitPage(items.length > 0 ? items : itemsWithoutData(config)), [items, config]);
  const [visiblePositions, reportVisibleModules] = useVisibleModules(loginState.isLoggedIn);
  const [isScrolled, setIsScrolled] = useState(false);
  // The next customer's page begins at its top, and a new list tells no such scroll.
  if (isScrolled && items.length === 0) setIsScrolled(false);
  // Footnotes are numbered in the order of drawing, so the footer waits for the modules above it.
  const [isBodyDrawn, setIsBodyDrawn] = useState(false);
  const scrollListeners = useScrollListenerRegistry();
  const page = usePageTimes(items);
  useReloads(reload, isLoading);

  const scroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // React skips an update to the same value, so frequent scroll events cost little as long as
    // the threshold isn't crossed.
    setIsScrolled(nativeEvent.contentOffset.y >= CARD_BUTTON_COLLAPSES_AT);
    scrollListeners.notifyScrollListeners();
  };
  const hasCardButton = Boolean(loginState.isLoggedIn && features?.hasCustomerCard);
  // Needs a login, the feature and a chosen store; without any one of them the button is left out.
  const hasStoreMode = Boolean(loginState.isLoggedIn && features?.hasStoreMode && selectedStore);

  return (
    <FootnotesRegistryProvider>
      <ScrollListenerRegistryContext.Provider value={scrollListeners}>
        <View ref={page} style={styles.page}>
          <View style={styles.head}>
            {hasStoreMode && <StoreModeButton />}
            {header.map((item, index) => (
              <MemoModuleWrapperComponent key={keyOf(item, index)} {...{ item, loginState, index }} isLastItem />
            ))}
          </View>
          {items.length > 0 ? (
            <FlatList
              data={body}
              keyExtractor={keyOf}
              initialNumToRender={FIRST_MODULES}
              renderItem={({ item, index }) => (
                <VisibilityChangeContextProvider isVisible={visiblePositions.has(index)}>
                  <MemoModuleWrapperComponent {...{ item, loginState, index }} />
                  {index === body.length - 1 && <DrawnNotice onChange={setIsBodyDrawn} />}
                </VisibilityChangeContextProvider>
              )}
              ListFooterComponent={
                <View>
                  {isBodyDrawn &&
                    footer.map((item, index) => (
                      <MemoModuleWrapperComponent
                        key={keyOf(item, index)}
                        {...{ item, loginState, index }}
                        isLastItem
                      />
                    ))}
                </View>
              }
              refreshControl={
                <RefreshControl
                  refreshing={isLoading}
                  onRefresh={reload}
                  colors={[theme.palette.icon.hex]}
                  tintColor={theme.palette.icon.hex}
                />
              }
              // What joins the page above the one that is being read doesn't push that away.
              maintainVisibleContentPosition={anyModule}
              viewabilityConfig={viewability}
              onViewableItemsChanged={reportVisibleModules}
              scrollEventThrottle={50}
              onScroll={scroll}
              contentContainerStyle={[styles.content, hasCardButton && styles.aboveCardButton]}
            />
          ) : (
            <Loading />
          )}
          {hasCardButton && <CardButton isCollapsed={isScrolled} />}
        </View>
      </ScrollListenerRegistryContext.Provider>
    </FootnotesRegistryProvider>
  );
}

/**
 * A module counts as seen once it covers half of the list's height or is entirely in view: in a
 * list 700 points high, 350 points of a tall module are enough. It stands outside the component
 * because a list doesn't accept another config later.
 */
const viewability = { viewAreaCoveragePercentThreshold: 50 };
const anyModule = { minIndexForVisible: 0 };

const { spacingNext, screenVertical } = theme.dimension.spacing;
/**
 * For a page with the card button, aboveCardButton replaces only the bottom padding of content,
 * since paddingBottom takes precedence over paddingVertical.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.backgroundPage.hex },
  head: { paddingBottom: spacingNext.xxs.value, backgroundColor: theme.palette.color2.hex },
  content: { flexGrow: 1, paddingVertical: screenVertical.value },
  aboveCardButton: { paddingBottom: 80 },
});
