/*
 * Draws a product's variant groups in one column, colours before named variants. Headings serve as
 * keys, so they must differ within each list; a missing list draws nothing.
 */
import { theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { ColorVariantsView } from './color-variants-view';
import { TextVariantsView } from './text-variants-view';
import type { VariantsViewModel } from './variants-view-model';

export const DetailVariantsView = ({ colors, texts }: VariantsViewModel) => (
  <View style={styles.groups}>
    {colors?.map(group => (
      <ColorVariantsView key={group.heading} colorVariants={group} />
    ))}
    {texts?.map(group => (
      <TextVariantsView key={group.heading} textVariants={group} />
    ))}
  </View>
);

const styles = StyleSheet.create({ groups: { gap: theme.dimension.spacing.spacingNext.xs.value } });
