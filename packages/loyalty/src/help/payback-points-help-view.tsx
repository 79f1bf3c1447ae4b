/*
 * Explains available and blocked points in two cards of the same build. Each card looks up its
 * heading and text by its `kind`, shows them as written, and gives screen readers a copy without
 * the degree sign.
 */
import { useGlobalConfig } from '@qv/core';
import { Card, GiftIcon, Heading, Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DARK_BLUE } from '../drawings/colors';
import { BlockedPointsIcon } from '../drawings/icons';
import { formatPointsA11y } from '../points/formats';
import { t } from '../texts/translations';
import { HelpPage } from './help-page';

interface ExplanationProps {
  icon: ReactNode;
  /**
   * Becomes part of the text keys as it stands: `blockedPoints` leads to
   * `app.paybackPointsHelpView.blockedPoints.heading`. A new kind therefore needs a heading and a
   * text in the translations.
   */
  kind: 'availablePoints' | 'blockedPoints';
}

function Explanation({ icon, kind }: ExplanationProps) {
  const heading = t(`app.paybackPointsHelpView.${kind}.heading`);
  const text = t(`app.paybackPointsHelpView.${kind}.text`);
  return (
    <Card>
      <View style={styles.card}>
        <View style={styles.row}>
          {icon}
          <Heading kind="tertiary" accessibilityLabel={formatPointsA11y(heading)} style={styles.heading}>
            {heading}
          </Heading>
        </View>
        <Text accessibilityLabel={formatPointsA11y(text)}>{text}</Text>
      </View>
    </Card>
  );
}

export function PaybackPointsHelpView() {
  // The texts follow the locale.
  useGlobalConfig();
  // Both icons get the same 21 × 21, as `BlockedPointsIcon` would otherwise use its own default of
  // 20 × 19.987 and the headings would start at different places.
  return (
    <HelpPage heading={t('app.paybackPointsHelpView.heading')}>
      <Explanation icon={<GiftIcon width={21} height={21} color={DARK_BLUE} />} kind="availablePoints" />
      <Explanation icon={<BlockedPointsIcon width={21} height={21} />} kind="blockedPoints" />
    </HelpPage>
  );
}

const { spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  card: { flex: 1, gap: spacingNext.xs.value },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacingNext.xs.value },
  heading: { flex: 1 },
});
