import { useReloadOnReturn } from '@qv/core';
import { theme } from '@qv/design-system';
import { type ComposingModuleConfig, useRenderConfigWithFetchedData } from '@qv/integration';
import { useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

// Editorial content of these pages is the same for everybody.
const customerContext = { isLoggedIn: false };

export function ModuleListRenderer({ moduleList }: { moduleList: readonly ComposingModuleConfig[] }) {
  const [entries, isLoading, reload] = useRenderConfigWithFetchedData({
    config: moduleList,
    loginState: customerContext,
  });
  const loadedAt = useRef<number>(undefined);
  useEffect(() => {
    loadedAt.current = isLoading ? undefined : Date.now();
  }, [isLoading]);
  useReloadOnReturn(() => loadedAt.current, reload);
  return entries.map(({ config, provider: { renderComponent: Module } }, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: editors place a type several times, and the order is part of the load
    <Module key={`module-${config.type}-${index}`} moduleData={config} customerContext={customerContext} />
  ));
}

/** Content that editors look after, by the name that they gave it. */
export function ContentModule({ identifier }: { identifier: string }) {
  const moduleList = useMemo(() => [{ type: 'ContentContainer', query: { identifier } }], [identifier]);
  // Other content starts with nothing; the same stays while it loads again.
  return <ModuleListRenderer key={identifier} moduleList={moduleList} />;
}

export const EditorialEntry = () => (
  <View style={styles.entry}>
    <ContentModule identifier="v3_5_0_productpage_container" />
  </View>
);

const { betweenModules, screenHorizontal } = theme.dimension.spacing;

const styles = StyleSheet.create({
  entry: { marginTop: betweenModules.value, paddingHorizontal: screenHorizontal.value },
});
