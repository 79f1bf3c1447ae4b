import { Loading, theme } from '@qv/design-system';
import { useEffect } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import type { ComposingModuleConfig } from './modules';
import { useRenderConfigWithFetchedData } from './use-render-config';

interface ContentListRendererProps extends Pick<ScrollViewProps, 'contentContainerStyle' | 'style'> {
  showLoading?: boolean;
  /** A new list is loaded anew. */
  moduleList: readonly ComposingModuleConfig[];
  /** Called when a module has come without data. */
  noContent: () => void;
}

// Such content is the same for every customer.
const loginState = { isLoggedIn: true };

// Editors can publish a container with nothing in it.
const isEmptyContainer = ({ type, data }: { type?: string; data?: { modules?: readonly unknown[] } }) =>
  type === 'ContentContainer' && !data?.modules?.length;

const hasData = ({ config: { data = {} } }: { config: ComposingModuleConfig }) =>
  Object.keys(data).length > 0 && !isEmptyContainer(data);

/** Editorial content as the scrolling body of a layer. */
export function ContentListRenderer({ showLoading, moduleList, noContent, ...look }: ContentListRendererProps) {
  const [entries, isLoading] = useRenderConfigWithFetchedData({ config: moduleList, loginState });
  const isWaiting = isLoading || showLoading;
  const isIncomplete = !isWaiting && !entries.every(hasData);
  useEffect(() => {
    if (isIncomplete) noContent();
  }, [isIncomplete, noContent]);

  if (isWaiting) return <Loading style={styles.loading} />;
  if (entries.length === 0) return null;
  return (
    <ScrollView {...look}>
      {entries.filter(hasData).map(({ config, provider: { renderComponent: Module } }) => (
        <Module key={JSON.stringify([config.type, config.query])} moduleData={config} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ loading: { backgroundColor: theme.palette.background.hex } });
