import { theme } from '@qv/design-system';
import { getComposingModule } from '@qv/integration';
import { useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentModuleNode } from '../service/records';
import { ContentModule } from './content-module';
import { ContentLayoutContext } from './layout-context';
import { ModuleBoundary } from './module-boundary';

interface ContentModulesProps {
  /** A container, or whatever else holds modules in its data. */
  data?: { data?: { modules?: readonly ContentModuleNode[] } };
  isPadded?: boolean;
}

/** The modules without a view around them, so that a page that scrolls can keep its place by each. */
export function ContentModules({ data, isPadded = false }: ContentModulesProps) {
  const layout = useMemo(() => ({ isPadded }), [isPadded]);
  const modules = data?.data?.modules ?? [];
  return (
    <ContentLayoutContext.Provider value={layout}>
      {modules.map(
        (node, index) =>
          getComposingModule(node.type) && (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page may hold the same module twice, and its order never changes
            <View key={`module-${index}`} style={index < modules.length - 1 && styles.beforeNext}>
              <ModuleBoundary type={node.type} retryOn={node}>
                <ContentModule node={node} />
              </ModuleBoundary>
            </View>
          ),
      )}
    </ContentLayoutContext.Provider>
  );
}

export const ContentContainer = ({
  contentContainerStyles,
  ...modules
}: ContentModulesProps & { contentContainerStyles?: StyleProp<ViewStyle> }) => (
  <View style={contentContainerStyles} testID="contentContainer">
    <ContentModules {...modules} />
  </View>
);

/** A container among the modules of the start page, which it only joins when it has something to show. */
export function StartPageContentContainer({ moduleData }: { moduleData: { data?: ContentModulesProps['data'] } }) {
  const container = moduleData.data;
  return container?.data?.modules?.length ? <ContentContainer data={container} isPadded /> : null;
}

const styles = StyleSheet.create({ beforeNext: { marginBottom: theme.dimension.spacing.betweenModules.value } });
