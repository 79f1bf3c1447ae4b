/*
 * Puts the page for binding an account together: an invitation with heading, logo and benefits,
 * then the card form and NoPaybackAccount. The view that makes way for the keyboard lies inside
 * the scroll view and holds all of the content, so the sections move together.
 */
import { Heading, theme, View } from '@qv/design-system';
import { KeyboardAvoidingView, ScrollView, StyleSheet } from 'react-native';
import { PaybackCardForm } from '../card-form/payback-card-form';
import { Logo } from '../countries/logo';
import { t } from '../texts/translations';
import { Benefits } from './benefits';
import { NoPaybackAccount } from './no-payback-account';

// "handled": else the first press on the button would only put the keyboard away.
export const BindingView = () => (
  <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
    <KeyboardAvoidingView behavior="position">
      <View styles={styles.content}>
        <View noPadding styles={styles.invitation}>
          <Heading style={styles.heading}>{t('app.bindingPage.heading')}</Heading>
          <Logo />
          <Benefits />
        </View>
        <PaybackCardForm />
        <NoPaybackAccount />
      </View>
    </KeyboardAvoidingView>
  </ScrollView>
);

const { spacingNext } = theme.dimension.spacing;

/**
 * The distances come from gap: l between the three sections, s between the parts of the
 * invitation. A new section gets its distance without a margin.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.backgroundPage.hex },
  content: { paddingVertical: spacingNext.l.value, gap: spacingNext.l.value },
  invitation: { gap: spacingNext.s.value },
  heading: { textAlign: 'center' },
});
