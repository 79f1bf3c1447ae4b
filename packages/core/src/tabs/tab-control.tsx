import { NarrowColumn, theme } from '@qv/design-system';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SegmentedControl } from './segmented-control';

interface TabControlProps {
  /** The names of the tabs, each different. */
  values: readonly string[];
  onChange: (value: string) => void;
}

/** Switches between a few views of one screen. */
export function TabControl({ values, onChange }: TabControlProps) {
  const [selectedIndex, setSelectedIndex] = useState(0);
  const select = (index: number) => {
    setSelectedIndex(index);
    onChange(values[index] as string);
  };
  return (
    <View style={Platform.OS === 'ios' ? styles.segments : styles.bar}>
      <NarrowColumn>
        <SegmentedControl values={values} selectedIndex={selectedIndex} onTabPress={select} />
      </NarrowColumn>
    </View>
  );
}

const styles = StyleSheet.create({
  segments: { padding: theme.dimension.spacing.spacingNext.m.value },
  // Above the content, so that the bar casts its shadow on it.
  bar: { backgroundColor: 'white', elevation: 3, zIndex: 1 },
});
