/*
 * Turns the sections of a product into collapsible panels and puts the seals where the test group
 * wants them. In group "c" the list first gains a section for them, which its panel recognises by
 * the header. In group "b" they are handed down to the blocks, which look for the right line
 * themselves. In other groups no seals appear here.
 */
import { Collapsible, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { DescriptionBlockView } from './description-block-view';
import { SealsView } from './seals-view';
import { SEALS_HEADER, type SealsPlacement, type Section, withSealsSection } from './sections';

function DescriptionGroupItem({
  header,
  isExpanded,
  contentBlock,
  onPress,
  seals,
  abTestGroup,
}: Section & SealsPlacement) {
  // The click brings the state before the press, while onPress expects the new one: a closed panel
  // gives false, and so onPress(true).
  return (
    <Collapsible title={header} isInitiallyExpanded={isExpanded} onClick={wasOpen => onPress(!wasOpen)}>
      <View style={styles.blocks}>
        {contentBlock?.map((block, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a block has nothing but its place
          <DescriptionBlockView key={place} {...block} seals={abTestGroup === 'b' ? seals : undefined} />
        ))}
        {abTestGroup === 'c' && header === SEALS_HEADER && <SealsView seals={seals} />}
      </View>
    </Collapsible>
  );
}

/**
 * The header is the key, so two sections must not share one.
 */
export const DescriptionGroupView = ({
  descriptionGroup,
  ...placement
}: SealsPlacement & { descriptionGroup: readonly Section[] }) =>
  withSealsSection(descriptionGroup, placement).map(section => (
    <DescriptionGroupItem key={section.header} {...section} {...placement} />
  ));

const styles = StyleSheet.create({ blocks: { gap: theme.dimension.spacing.spacingNext.s.value } });
