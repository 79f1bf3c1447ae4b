/*
 * Leads through the complaint in three steps: the form, the summary and the closing view. The step
 * is local state while the draft lives in the complaint context, so returning from the summary
 * mounts the form anew with the values stored there. The summary moves the process on or back only
 * through the two callbacks it is given.
 */
import { ItemSeparator, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useComplaint } from './complaint-context';
import { ComplaintFinishView } from './complaint-finish-view';
import { EntireOrderComplaint } from './forms/entire-order-complaint';
import { IndividualProductsComplaint } from './forms/individual-products-complaint';
import { ComplaintOrderTypeSelection } from './forms/type-selection';
import { NotComplainableView } from './not-complainable-view';
import { ComplaintSummaryContextProvider } from './summary/summary-context';
import { ComplaintSummaryView } from './summary/summary-view';
import { trackNavigateBackFromComplaintSummary, trackNavigateToComplaintSummary } from './tracking';

export function ComplaintProcessView({ onFinish }: { onFinish: () => void }) {
  const { order, complaintType } = useComplaint();
  const [step, setStep] = useState<'START' | 'SUMMARY' | 'FINISH'>('START');

  function showSummary() {
    setStep('SUMMARY');
    trackNavigateToComplaintSummary();
  }
  function goBack() {
    setStep('START');
    trackNavigateBackFromComplaintSummary();
  }

  // Stands before the step checks, so an order without products shows this view whatever the step
  // is.
  if (order.products.length === 0) return <NotComplainableView />;
  if (step === 'FINISH') return <ComplaintFinishView onPress={onFinish} />;
  if (step === 'SUMMARY')
    return (
      <ComplaintSummaryContextProvider onBack={goBack} onSubmit={() => setStep('FINISH')}>
        <ComplaintSummaryView />
      </ComplaintSummaryContextProvider>
    );

  // The two forms are different components, so a change of type unmounts one of them. Its working
  // copy is lost then, except for what it had stored in the draft on going on.
  const Form = complaintType === 'entireOrderComplaint' ? EntireOrderComplaint : IndividualProductsComplaint;
  return (
    <>
      <View style={styles.types}>
        <ComplaintOrderTypeSelection />
      </View>
      <ItemSeparator />
      <Form onContinue={showSummary} />
    </>
  );
}

const { s, xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({
  types: { paddingHorizontal: s.value, paddingVertical: xs.value },
});
