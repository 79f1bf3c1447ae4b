import { ErrorBoundary } from '@qv/core';
import { theme } from '@qv/design-system';
import { type FetchedRenderConfig, useComposingAPIStore } from '@qv/integration';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createClickWatch, ModuleClickedTrackEvent } from './module-clicks';
import type { StartPageEntry } from './module-lists';
import type { StartScreenProps } from './start-screen';
import { useModuleTimes } from './trackers';

export type StartPageItem = FetchedRenderConfig<StartPageEntry>;

interface ModuleWrapperProps {
  item: StartPageItem;
  loginState: StartScreenProps;
  /** Within the header, the page or the footer. */
  index: number;
  isLastItem?: boolean;
}

function Module({ item, loginState, index, isLastItem }: ModuleWrapperProps) {
  const { type } = item.config;
  const isHidden = useComposingAPIStore(({ keyAttrib }) => Boolean(keyAttrib[`${type}-hidden`]));
  const [clicks] = useState(createClickWatch);
  // Called, not drawn as an element: only so the page learns that a module has nothing to show, and leaves no gap for it.
  const content = item.provider.renderComponent({ moduleData: item.config, customerContext: loginState });
  if (!content) return null;
  return (
    <View
      style={!isLastItem && !isHidden && styles.beforeNext}
      onStartShouldSetResponderCapture={touch =>
        clicks.start(touch, new ModuleClickedTrackEvent(item, loginState, index))
      }
      onMoveShouldSetResponderCapture={clicks.move}
    >
      {content}
    </View>
  );
}

/** One module of the page, which fails alone, and only until a reload brings it other data. */
function ModuleWrapperComponent(module: ModuleWrapperProps) {
  const { type, errorContext } = module.item.config;
  useModuleTimes(`${type}-${module.index}`);
  return (
    <ErrorBoundary errorContext={{ module: type, ...errorContext }} retryOn={module.item}>
      <Module {...module} />
    </ErrorBoundary>
  );
}

const readsTheSame = (one: unknown, other: unknown) => one === other || JSON.stringify(one) === JSON.stringify(other);

/** Most reloads bring what is shown already. */
export const MemoModuleWrapperComponent = memo(
  ModuleWrapperComponent,
  (shown, next) =>
    readsTheSame(shown.item, next.item) &&
    readsTheSame(shown.loginState, next.loginState) &&
    shown.index === next.index &&
    shown.isLastItem === next.isLastItem,
);

const styles = StyleSheet.create({ beforeNext: { marginBottom: theme.dimension.spacing.betweenModules.value } });
