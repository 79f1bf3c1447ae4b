/*
 * Draws the two consents as pressable cards, each with a mark for its state, its words and a
 * pencil. `SettingsCard` holds the shared layout, while the two exported cards supply the words,
 * the state and the press. A press is tracked and then passed to the caller through
 * `openAccountWebView`; the cards keep no state, so a changed consent shows once new props arrive.
 */
import { getGlobalConfig } from '@qv/core';
import { Card, type CardProps, CheckCircleIcon, CrossCircleIcon, PencilIcon, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { showThirdPartyOption } from '../countries/countries';
import { t } from '../texts/translations';
import { trackServiceAgreementEWE, trackThirdPartyEWE } from '../tracking/track';
import { EmphasizedText } from './emphasized-text';

interface SettingsCardProps extends Pick<CardProps, 'children' | 'onPress' | 'style'> {
  /**
   * Picks the mark alone, a check or a cross; the card can be pressed either way.
   */
  isAgreed: boolean;
}

/**
 * What isn't taken out here, `onPress` and `style`, goes to the `Card` untouched.
 */
function SettingsCard({ isAgreed, children, ...card }: SettingsCardProps) {
  const { success, inactive } = theme.palette;
  return (
    <Card {...card}>
      <View style={styles.row}>
        {isAgreed ? <CheckCircleIcon color={success.hex} /> : <CrossCircleIcon color={inactive.hex} />}
        <View style={styles.words}>{children}</View>
        <PencilIcon />
      </View>
    </Card>
  );
}

interface ConsentCardProps {
  /** Opens the consent's layer. */
  openAccountWebView: () => void;
}

/** Always agreed to: without it there is no binding. */
export function ServiceAgreement({ openAccountWebView }: ConsentCardProps) {
  const open = () => {
    // Tracked first, so the record of the press precedes whatever the opened layer sets off.
    trackServiceAgreementEWE();
    openAccountWebView();
  };
  return (
    <SettingsCard isAgreed onPress={open}>
      <EmphasizedText i18nKey="app.pointView.settings.services" />
    </SettingsCard>
  );
}

/** The marketing consent, in the countries that ask for it. */
export function ThirdPartyEWE({
  thirdPartyEweAgreedTo,
  openAccountWebView,
}: ConsentCardProps & { thirdPartyEweAgreedTo: boolean }) {
  // Leaves before the card is built, so in other countries not even its top margin remains.
  if (!showThirdPartyOption(getGlobalConfig().localeCountry)) return null;
  const open = () => {
    trackThirdPartyEWE();
    openAccountWebView();
  };
  // Mark and bold word both come from `thirdPartyEweAgreedTo` and so can't disagree: `false` gives
  // the cross and the text for "rejected".
  return (
    <SettingsCard isAgreed={thirdPartyEweAgreedTo} onPress={open} style={styles.further}>
      <Text>
        {`${t('app.pointView.settings.ewe')} `}
        <Text weight="bold">
          {t(thirdPartyEweAgreedTo ? 'app.pointView.settings.accepted' : 'app.pointView.settings.rejected')}
        </Text>
      </Text>
    </SettingsCard>
  );
}

const { s, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: s.value, paddingVertical: xxs.value },
  words: { flex: 1 },
  further: { marginTop: s.value },
});
