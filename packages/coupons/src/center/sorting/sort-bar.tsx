import { FilterBarButton } from '@qv/core';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { type SortChoice, SortLayer } from './sort-layer';

export function SortBar(choice: SortChoice) {
  const [isFilterOpen, setFilterOpen] = useState(false);
  return (
    <>
      <FilterBarButton onButtonClick={() => setFilterOpen(true)} style={styles.button} />
      <SortLayer {...choice} isFilterOpen={isFilterOpen} setFilterOpen={setFilterOpen} />
    </>
  );
}

// A view of the host has no height of its own.
const styles = StyleSheet.create({ button: { height: 44 } });
