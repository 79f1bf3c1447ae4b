/*
 * Draws the card with the customer's points, the masked card number and the links to the
 * operator's pages. `PointCard` chooses between the figures and a message that they are missing;
 * number and links stay in both cases. Texts that may hold a degree sign are shown as they are and
 * labelled without it for screen readers. The card itself takes no press, so the help button and
 * the links each handle and track their own.
 */
import { Heading, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import PointCardBackground from '../assets/point-card-background.png';
import { usePaybackProperties } from '../countries/countries';
import { PointsHelpIcon } from '../drawings/icons';
import { useNavigation } from '../screen/use-navigation';
import type { AccountBindingDto, PaybackPointDto } from '../service/records';
import { t } from '../texts/translations';
import { trackPaybackData, trackPaybackPoints, trackPointsHelp } from '../tracking/track';
import { Divider } from './divider';
import { formatPoints, formatPointsA11y, maskPaybackCard } from './formats';
import { NoTouchCard } from './no-touch-card';
import { OperatorLink } from './operator-link';
import { AvailablePoints, BlockedPoints } from './points-widgets';

/**
 * The icon has no words, so the label borrows the heading of the page it opens. The title is
 * translated at the press and travels with the navigation.
 */
function HelpButton() {
  const navigate = useNavigation();
  const openHelp = () => {
    trackPointsHelp();
    navigate('PaybackPointsHelpView', { title: t('app.paybackPointsHelpView.nativeHeading') });
  };
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={formatPointsA11y(t('app.paybackPointsHelpView.heading'))}
      borderRadius={TOUCH_SIZE / 2}
      style={styles.help}
      onPress={openHelp}
    >
      <PointsHelpIcon width={20} height={20} />
    </Pressable>
  );
}

function Figures({ points }: { points: PaybackPointDto }) {
  // Formatted once for both uses: 1234 is shown as "1.234 °P" and spoken as "1.234 P".
  const total = formatPoints(points.totalPoints);
  return (
    <>
      <View style={styles.totalLine}>
        <Heading style={styles.total} accessibilityLabel={formatPointsA11y(total)}>
          {total}
        </Heading>
        <HelpButton />
      </View>
      <View style={styles.widgets}>
        <AvailablePoints paybackPointsDto={points} />
        <BlockedPoints paybackPointsDto={points} />
      </View>
    </>
  );
}

function MissingPoints() {
  const text = t('error.missingPoints');
  return <Text accessibilityLabel={formatPointsA11y(text)}>{text}</Text>;
}

interface PointCardProps {
  accountBindingDto: AccountBindingDto;
  /**
   * Left out when the service knows no points. A failed first load doesn't get this far, as the
   * dashboard shows the error view instead.
   */
  paybackPointDto?: PaybackPointDto;
}

export function PointCard({ accountBindingDto, paybackPointDto }: PointCardProps) {
  // A country may lack these URLs; `OperatorLink` then returns nothing, and its margin goes with
  // it.
  const { pointsUrl, dataUrl } = usePaybackProperties();
  return (
    <NoTouchCard backgroundImage={PointCardBackground}>
      <View style={styles.column}>
        {paybackPointDto ? <Figures points={paybackPointDto} /> : <MissingPoints />}
        <OperatorLink url={pointsUrl} track={trackPaybackPoints} style={styles.transactions}>
          {t('app.pointCard.allTransactions')}
        </OperatorLink>
        <Divider marginTop={18} marginBottom={18} />
        <Text>
          {t('app.pointCard.customerNumber')}
          <Text weight="bold">{` ${maskPaybackCard(accountBindingDto.paybackCard)}`}</Text>
        </Text>
        <OperatorLink url={dataUrl} track={trackPaybackData} style={styles.data}>
          {t('app.pointCard.editOnPayback')}
        </OperatorLink>
      </View>
    </NoTouchCard>
  );
}

/**
 * Side of the square that takes the press, larger than the 20-unit icon inside it; half of it, 22,
 * as radius makes the pressed area round. `HelpButton` reads it while rendering, after the module
 * has been evaluated, so it may stand down here.
 */
const TOUCH_SIZE = 44;
const { l, m, s, xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  column: { flex: 1 },
  totalLine: { flexDirection: 'row', alignItems: 'center' },
  total: { flexShrink: 1, fontSize: 34 },
  help: { width: TOUCH_SIZE, height: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  widgets: { flexDirection: 'row', flexWrap: 'wrap', columnGap: l.value, rowGap: xs.value, marginTop: s.value },
  transactions: { marginTop: m.value },
  data: { marginTop: s.value },
});
