import { ErrorBoundary } from '@qv/core';
import { Loading, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { MissingPartContext } from './missing-part';
import { type ComposingModuleConfig, getComposingModule } from './modules';
import { useRenderConfigWithFetchedData } from './use-render-config';

interface ContentListRendererProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'style'> {
  showLoading?: boolean;
  /** A new list is loaded anew. */
  moduleList: readonly ComposingModuleConfig[];
  /** Shown while a module has nothing to show; what has failed may still come. */
  fallback: ReactNode;
  /** Called when a part of what came can't be drawn; without it the rest is shown alone. */
  missingPart?: () => void;
}

// Such content is the same for every customer.
const loginState = { isLoggedIn: true };

// Editors can publish a container with nothing in it, or with nothing that this version of the app knows.
const isEmptyContainer = ({ type, data }: { type?: string; data?: { modules?: readonly { type: string }[] } }) =>
  type === 'ContentContainer' && !data?.modules?.some(module => getComposingModule(module.type));

const hasData = ({ config: { data = {} } }: { config: ComposingModuleConfig }) =>
  Object.keys(data).length > 0 && !isEmptyContainer(data);

/** Editorial content as the scrolling body of a layer. */
export function ContentListRenderer({
  showLoading,
  moduleList,
  fallback,
  missingPart,
  ...look
}: ContentListRendererProps) {
  const [entries, isLoading] = useRenderConfigWithFetchedData({ config: moduleList, loginState });
  if (isLoading || showLoading) return <Loading style={styles.loading} />;
  if (!entries.every(hasData)) return fallback;
  if (entries.length === 0) return null;
  return (
    <MissingPartContext value={missingPart}>
      <ScrollView {...look}>
        {entries.map(({ config, provider: { renderComponent: Module } }) => (
          <ErrorBoundary key={JSON.stringify([config.type, config.query])} onError={missingPart}>
            <Module moduleData={config} />
          </ErrorBoundary>
        ))}
      </ScrollView>
    </MissingPartContext>
  );
}

const styles = StyleSheet.create({ loading: { backgroundColor: theme.palette.background.hex } });
