/*
 * Loads the modules of a list and draws those that came with data. A spinner stands in their place
 * while they load or while the caller asks for it. Once the waiting is over, one module without
 * data is enough to tell the caller.
 */
import { Loading, theme } from '@qv/design-system';
import { type ComposingModuleConfig, useRenderConfigWithFetchedData } from '@qv/integration';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

interface ContentListRendererProps {
  showLoading: boolean;
  moduleList: readonly ComposingModuleConfig[];
  /** Called when a module has come without data. */
  noContent: () => void;
}

// A consent's text is the same for every customer.
const loginState = { isLoggedIn: true };

/**
 * An empty object counts as no data, just like an absent one.
 */
const hasData = ({ config }: { config: ComposingModuleConfig }) => Object.keys(config.data ?? {}).length > 0;

export function ContentListRenderer({ showLoading, moduleList, noContent }: ContentListRendererProps) {
  const [entries, isLoading] = useRenderConfigWithFetchedData({ config: moduleList, loginState });
  const isWaiting = isLoading || showLoading;
  // Nothing is judged while waiting. An empty list passes, as every holds for no entries.
  const isIncomplete = !isWaiting && !entries.every(hasData);
  // Told in an effect, since the caller may set state in answer. A callback with a new identity
  // would be called again.
  useEffect(() => {
    if (isIncomplete) noContent();
  }, [isIncomplete, noContent]);

  if (isWaiting) return <Loading style={styles.loading} />;
  if (entries.length === 0) return null;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {entries.filter(hasData).map(({ config, provider: { renderComponent: Module } }) => (
        <Module key={JSON.stringify([config.type, config.query])} moduleData={config} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  loading: { backgroundColor: theme.palette.background.hex },
  content: { padding: theme.dimension.spacing.spacingNext.s.value },
});
