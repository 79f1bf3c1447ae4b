/*
 * Lays out a page whose picture, title and benefits scroll together, above a button that stays in
 * place. It takes text keys instead of texts and looks them up while rendering, so callers hand
 * over no translated strings.
 */
import { Screen } from '@qv/core';
import { Button, Heading, theme, View } from '@qv/design-system';
import { Image, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import picture from '../assets/empty_state.jpg';
import { type LumenoTextKey, t } from '../texts/translations';
import { BenefitPoint } from './benefit-point';

interface InvitationProps {
  title: LumenoTextKey;
  /**
   * A key also serves as the React key of its row, so the same benefit must not be listed twice.
   */
  benefits: readonly LumenoTextKey[];
  buttonText: LumenoTextKey;
  buttonTestID?: string;
  onPress: () => void;
}

/** What the programme offers, above the button for the next step. */
export function Invitation({ title, benefits, buttonText, buttonTestID, onPress }: InvitationProps) {
  // The hook renders the page again when the window changes size, for instance on rotation. The
  // picture takes the full width and height / 3.8: in a window 760 high it is 200 high.
  const { width, height } = useWindowDimensions();
  return (
    // As white as the picture's ground.
    <View noPadding styles={styles.page}>
      <Screen>
        <ScrollView contentContainerStyle={styles.content}>
          <Image source={picture} resizeMode="contain" style={{ width, height: height / 3.8 }} aria-hidden />
          <Heading style={styles.title}>{t(title)}</Heading>
          <View styles={styles.benefits}>
            {benefits.map(key => (
              <BenefitPoint key={key} i18nKey={key} />
            ))}
          </View>
        </ScrollView>
        <View styles={styles.foot}>
          <Button accessibilityLabel={t(buttonText)} testID={buttonTestID} throttleDuration={300} onPress={onPress}>
            {t(buttonText)}
          </Button>
        </View>
      </Screen>
    </View>
  );
}

const { l, s } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.background.hex },
  content: { alignItems: 'center', gap: l.value, paddingVertical: s.value },
  title: { paddingHorizontal: l.value, textAlign: 'center' },
  benefits: { maxWidth: '100%', gap: s.value },
  foot: { paddingVertical: s.value },
});
