/*
 * Shows available and blocked points as small widgets, each with an icon, a figure and a word
 * below it. The two exported widgets pick the field, icon and word, and `Points` does the layout
 * and the spoken label.
 */
import { GiftIcon, Heading, Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DARK_BLUE } from '../drawings/colors';
import { BlockedPointsIcon } from '../drawings/icons';
import type { PaybackPointDto } from '../service/records';
import { t } from '../texts/translations';
import { formatPoints, formatPointsA11y } from './formats';

/**
 * The heading speaks figure and word together: 1000 with "einlösbar" is shown as "1.000 °P" above
 * the word and spoken as "1.000 P einlösbar". The visible word is hidden from screen readers, or
 * it would be heard twice.
 */
function Points({ icon, points, word }: { icon: ReactNode; points: number; word: string }) {
  const text = formatPoints(points);
  return (
    <View style={styles.row}>
      {icon}
      <View>
        <Heading kind="secondary" accessibilityLabel={formatPointsA11y(`${text} ${word}`)}>
          {text}
        </Heading>
        {/* The heading has said it. */}
        <View aria-hidden>
          <Text size="s" accessible={false}>
            {word}
          </Text>
        </View>
      </View>
    </View>
  );
}

interface WidgetProps {
  paybackPointsDto: PaybackPointDto;
}

export const AvailablePoints = ({ paybackPointsDto }: WidgetProps) => (
  <Points
    icon={<GiftIcon width={30} height={30} color={DARK_BLUE} />}
    points={paybackPointsDto.availablePoints}
    word={t('app.pointCard.available')}
  />
);

/**
 * Zero blocked points are drawn too, as "0 °P", so the widget doesn't come and go.
 */
export const BlockedPoints = ({ paybackPointsDto }: WidgetProps) => (
  <Points
    icon={<BlockedPointsIcon width={30} height={30} aria-hidden />}
    points={paybackPointsDto.blockedPoints}
    word={t('app.pointCard.blocked')}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.dimension.spacing.spacingNext.xs.value },
});
