/*
 * Lets the user narrow the list of environments and pick one. The list is loaded by
 * `useEnvironments`, the filter is local state, and the selected slug sits in a shared store. A
 * press goes through `applyReviewSlug` to the host, and from there into the store, which moves the
 * mark. A new filter narrows the rows and also reads the slug again.
 */
import { Screen } from '@qv/core';
import { Dropdown, EmptyView, Loading, theme } from '@qv/design-system';
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { EnvironmentRadioRow } from './environment-radio-row';
import { ALL_ORGS, filterByOrg, RELEASE, type ReviewEnvironment } from './environments';
import { applyReviewSlug, refreshReviewSlug, useReviewSlugStore } from './review-slug';
import { useEnvironments } from './use-environments';

/**
 * The release is the list's header and not part of `data`, so it stays visible under every filter.
 * The `||` below makes an empty slug count as the release too.
 */
function EnvironmentList({ environments }: { environments: ReviewEnvironment[] }) {
  // Without a slug the host uses the release.
  const selected = useReviewSlugStore(({ selectedReviewSlug }) => selectedReviewSlug || RELEASE.reviewSlug);
  // Header and items share this function. It closes over `selected`, and the new `renderItem` at
  // each draw makes `FlatList` redraw its rows; a constant one would need `extraData` to move the
  // mark.
  const toRow = (environment: ReviewEnvironment) => (
    <EnvironmentRadioRow {...environment} selectedReviewSlug={selected} onChange={applyReviewSlug} />
  );
  return (
    <FlatList
      accessibilityRole="radiogroup"
      contentContainerStyle={styles.list}
      data={environments}
      keyExtractor={({ reviewSlug }) => reviewSlug}
      ListHeaderComponent={toRow(RELEASE)}
      renderItem={({ item }) => toRow(item)}
    />
  );
}

/** Where developers choose the review environment that the host uses. */
export function WebviewConfigScreen() {
  const { environments, orgs, isLoading, isError } = useEnvironments();
  // `undefined` until the first choice, which `filterByOrg` turns into `ALL_ORGS` through its
  // default.
  const [filter, applyDropdownFilter] = useState<string>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: the host tells of no change, so each new list asks again
  useEffect(refreshReviewSlug, [filter, environments]);

  // Has to stay below the hooks, which must run in the same order at every draw.
  if (isError) {
    return (
      <Screen>
        <EmptyView
          headline="Hier ist ein Fehler aufgetreten"
          text="Hast du VPN aktiviert? Falls ja, frag bitte beim Team der Composing-Plattform nach."
        />
      </Screen>
    );
  }
  // The dropdown is there during loading as well, with `ALL_ORGS` as its one option; only the list
  // waits.
  return (
    <Screen>
      <View style={styles.page}>
        <Dropdown
          accessibilityLabel="Domäne"
          additionalContainerStyle={styles.filter}
          options={orgs}
          initialValue={ALL_ORGS.value}
          onChange={applyDropdownFilter}
        />
        {isLoading ? <Loading /> : <EnvironmentList environments={filterByOrg(environments, filter)} />}
      </View>
    </Screen>
  );
}

const { m } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.background.hex },
  filter: { padding: m.value },
  list: { paddingHorizontal: m.value },
});
