/*
 * Fetches the list of review environments and offers each named one as a group of selectable
 * gateways. Every environment is expanded into combinations of tenant and staging system, and each
 * combination becomes one Item. The address in use is held here and not in the items, so choosing
 * one unchecks the others.
 */
import { Screen, serviceAddresses, UrlProvider } from '@qv/core';
import { Heading, Loading, theme } from '@qv/design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CONTENT_MODULE_BY_PATH_KEY, getImageBaseUrlProd } from '../service/addresses';
import { useFetch } from '../service/requests';
import { Item, StagingSystem, Tenant } from './item';

interface ReviewEnvironment {
  name: string;
  /** "prod" for the one that customers see. */
  env: string;
  gatewayUrl: string;
  previewGatewayUrl: string;
}

/**
 * The name serves as React key and as title, so entries without one are left out.
 */
const isNamed = ({ name }: Partial<ReviewEnvironment>) => Boolean(name);
const toTitle = ({ name }: ReviewEnvironment) => `Environment: ${name}`;

const tenants = [{ tenant: Tenant.APP }, { tenant: Tenant.TESTAPP, shouldUseTestContent: true }];

/**
 * Yields up to four items, grouped by tenant with live before preview. A system without a gateway
 * address is dropped for both tenants, so an environment that lacks a preview gives two items.
 */
function toItems({ env, gatewayUrl, previewGatewayUrl }: ReviewEnvironment) {
  // Images come from the same gateway as the content, except for live production, which has an
  // image address of its own.
  const systems = [
    {
      stagingSystem: StagingSystem.LIVE,
      gatewayUrl,
      imageBaseUrl: env === 'prod' ? getImageBaseUrlProd() : gatewayUrl,
    },
    { stagingSystem: StagingSystem.PREVIEW, gatewayUrl: previewGatewayUrl, imageBaseUrl: previewGatewayUrl },
  ].filter(system => system.gatewayUrl);
  return tenants.flatMap(tenant => systems.map(system => ({ ...tenant, ...system })));
}

/** The screen "ContentConfig", where developers choose which content the app shows. */
export function ContentConfig() {
  const [environments, isLoading] = useFetch(`${serviceAddresses['review-apps'].nonProdUrl}/list`);
  // Starts from the address registered at the moment, so an earlier choice is still marked when
  // the screen is opened again. The function form reads it on the first render only.
  const [selectedConfig, setSelectedConfig] = useState(() => UrlProvider.readUrl(CONTENT_MODULE_BY_PATH_KEY));
  return (
    <Screen>
      <ScrollView style={styles.page}>
        {isLoading && <Loading />}
        {Array.isArray(environments) &&
          environments.filter(isNamed).map((environment: ReviewEnvironment) => (
            <View key={environment.name} style={styles.environment}>
              <Heading>{toTitle(environment)}</Heading>
              {toItems(environment).map(item => (
                <Item key={item.tenant + item.stagingSystem} {...item} {...{ selectedConfig, setSelectedConfig }} />
              ))}
            </View>
          ))}
      </ScrollView>
    </Screen>
  );
}

const { screenHorizontal, screenVertical } = theme.dimension.spacing;
const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.background.hex },
  environment: { paddingHorizontal: screenHorizontal.value, marginVertical: screenVertical.value },
});
