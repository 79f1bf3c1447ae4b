/*
 * Shows one combination of gateway, tenant and staging system as a radio button. It derives the
 * full set of content addresses from its props and registers them when pressed. The by-path
 * address doubles as the identity of the choice: it is compared with the selected one and reported
 * back to the parent, so the item keeps no state of its own.
 */
import { UrlProvider } from '@qv/core';
import { CheckIcon, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { CONTENT_MODULE_BY_PATH_KEY, contentAddresses, getLocaleSuffix } from '../service/addresses';

/** The app's own content, or what editors keep for tests. */
export const Tenant = Object.freeze({ APP: 'qv-app', TESTAPP: 'qvtest-app' } as const);
/**
 * These values are shown and serve in list keys; the addresses follow from the gateway that is
 * passed in.
 */
export const StagingSystem = Object.freeze({ LIVE: 'live', PREVIEW: 'preview' } as const);

interface ItemProps {
  gatewayUrl: string;
  imageBaseUrl: string;
  tenant: string;
  stagingSystem: string;
  shouldUseTestContent?: boolean;
  /** The by-path address that is in use. */
  selectedConfig: string;
  setSelectedConfig: (byPath: string) => void;
}

/** Makes the app read its content from one gateway until it is started anew. */
export function Item({
  gatewayUrl,
  imageBaseUrl,
  tenant,
  stagingSystem,
  shouldUseTestContent = false,
  selectedConfig,
  setSelectedConfig,
}: ItemProps) {
  // The root page depends on the flag, not on the tenant's name, so the two props have to agree.
  const addresses = contentAddresses(
    gatewayUrl,
    imageBaseUrl,
    shouldUseTestContent ? 'rootpage-qvtest-app' : 'rootpage-qv-app',
  );
  const byPath = addresses[CONTENT_MODULE_BY_PATH_KEY];
  const isSelected = selectedConfig === byPath;
  const select = () => {
    // Replaces all content addresses together, since leaving one out would mix content from two
    // gateways. The parent is told afterwards, when the new addresses are already in place.
    for (const [key, nonProdUrl] of Object.entries(addresses)) UrlProvider.registerUrl(key, { nonProdUrl });
    setSelectedConfig(byPath);
  };
  // The keys are the visible labels, and their order here is the order on the screen.
  const lines = {
    'Tenant: ': `${tenant}${getLocaleSuffix()}`,
    'Staging-System: ': stagingSystem,
    'Gateway-Url: ': gatewayUrl,
  };
  return (
    <Pressable
      accessibilityRole="radio"
      accessibilityState={{ checked: isSelected }}
      onPress={select}
      style={styles.row}
    >
      <View style={styles.lines}>
        {Object.entries(lines).map(([label, value]) => (
          <Text key={label} size="s">
            <Text size="s" weight="bold">
              {label}
            </Text>
            {value}
          </Text>
        ))}
      </View>
      {isSelected && <CheckIcon width={24} height={24} />}
    </Pressable>
  );
}

const { spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacingNext.xs.value,
    paddingVertical: spacingNext.xs.value,
    borderTopWidth: 1,
    borderColor: theme.palette.border.hex,
  },
  lines: { flex: 1 },
});
