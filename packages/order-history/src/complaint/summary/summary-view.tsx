/*
 * Lays out the summary page of a complaint: products, the way back to the selection,
 * reimbursement, the fields to fill in, free text and a request error, with the submit button at
 * the foot. The summary context decides which optional sections appear and does the checking and
 * sending. What this page adds is the scrolling that brings the fields and their error texts into
 * view.
 */
import { Button, Heading, Separator, Text, theme } from '@qv/design-system';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { LayerPage, useReveal } from '../../details/layer-page';
import { Spacer } from '../../details/layout';
import { t } from '../../texts/translations';
import { FreeTextView } from './free-text-view';
import { IBANInputField, PersonalIdInputField } from './input-fields';
import { ProductSummary } from './product-summary';
import { ReimbursementTypeInfo, ReimbursementTypeSelection } from './reimbursement-sections';
import { SubmitButton } from './submit-button';
import { useComplaintSummary } from './summary-context';

export function ComplaintSummaryView() {
  const summary = useComplaintSummary();
  // The measured view has to stay a direct child of `LayerPage`, because its position is taken
  // relative to its parent. With a lower edge at 600 and a scroll area 500 high, the page scrolls
  // to 600 + 48 - 500 = 148.
  const { page, measure, reveal } = useReveal<'fields'>();
  const showFields = () => reveal('fields');
  const Reimbursement = summary.shouldAskForReimbursementType ? ReimbursementTypeSelection : ReimbursementTypeInfo;

  function measureFields(event: LayoutChangeEvent) {
    // Measuring comes first, as `reveal` reads the edge that is stored here.
    measure('fields')(event);
    // An error text has made them higher.
    if (summary.ibanError || summary.personalIdError) showFields();
  }

  function submit() {
    // Needed besides the scrolling in `measureFields`: a second press with the same error changes
    // no height and so brings no layout event.
    if (!summary.handleFinishButtonPress()) showFields();
  }

  // The error text at the end is removed while a request runs and mounted anew if that fails, so
  // each failure scrolls down to it again.
  return (
    <LayerPage {...page} button={<SubmitButton disabled={summary.loading} onPress={submit} />}>
      <Heading kind="secondary">{t('order.complaint.summary.headline')}</Heading>
      <Text marginTop="bottomH2">{t('order.complaint.summary.text')}</Text>
      <Separator />
      <ProductSummary />
      <Button
        kind="secondary"
        accessibilityLabel={t('order.complaint.summary.backToSelection')}
        testID="complaint-summary-back-button"
        disabled={summary.loading}
        onPress={summary.handleBackButtonPress}
      >
        {t('order.complaint.summary.backToSelection')}
      </Button>
      <Reimbursement style={styles.section} />
      <View onLayout={measureFields}>
        {summary.shouldAskForIBAN && <IBANInputField style={styles.field} onFocus={showFields} />}
        {summary.shouldAskForPersonalId && <PersonalIdInputField style={styles.field} onFocus={showFields} />}
      </View>
      <Spacer />
      {summary.shouldAskForFreeText && <FreeTextView scrollRef={page.scrollRef} />}
      <Spacer />
      {summary.error && (
        <View onLayout={() => page.scrollRef.current?.scrollToEnd()}>
          <Text kind="error" accessibilityLiveRegion="assertive" testID="complaint-request-failed-info">
            {t('order.complaint.summary.error')}
          </Text>
        </View>
      )}
    </LayerPage>
  );
}

const { l, m } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({ section: { marginTop: l.value }, field: { marginTop: m.value } });
