import { Banner, Text, theme } from '@qv/design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasText, MarkedText } from '../texts/results/translations';
import { trackQueryCorrectionFeedback } from '../tracking/events';
import { readCorrection } from './correction';

interface QueryCorrectionFeedbackProps {
  userData?: readonly string[];
  originalQuery?: string;
  modifiedQuery?: string;
  totalResults: number;
}

/** Tells why the results aren't quite what was searched for. */
export function QueryCorrectionFeedback({
  userData,
  originalQuery,
  modifiedQuery,
  totalResults,
}: QueryCorrectionFeedbackProps) {
  const { hints, messages, words } = readCorrection(userData, modifiedQuery);
  const correctionType = messages.join(', ');
  const isCorrected = hints.length + messages.length > 0;

  useEffect(() => {
    if (isCorrected && totalResults !== 0)
      trackQueryCorrectionFeedback({ originalQuery, modifiedQuery, correctionType });
  }, [isCorrected, originalQuery, modifiedQuery, correctionType, totalResults]);

  if (!isCorrected || totalResults === 0) return null;
  return (
    <View style={styles.feedback}>
      {hints.filter(hasText).map(key => (
        <Banner key={key} kind="neutral">
          <Text>
            <MarkedText textKey={key} values={{ query: originalQuery }} mark={<Text weight="bold" />} />
          </Text>
        </Banner>
      ))}
      {messages.filter(hasText).map(key => (
        <Text key={key}>
          <MarkedText textKey={key} values={words} mark={<Text textDecorationLine="line-through" />} />
        </Text>
      ))}
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;
const styles = StyleSheet.create({ feedback: { gap: xs.value, marginBottom: xs.value } });
