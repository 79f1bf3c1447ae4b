import { Button, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { HelpfulCounts, Wob } from '../review/review';
import { sendFeedback } from '../service/requests';
import { trackReviewFeedbackSubmission } from '../tracking/review-tracking';
import { ReportLayer } from './report-layer';
import { useOncePerReview } from './use-once-per-review';

const SOURCE = 'photoGallery';

interface HelpfulModuleProps extends HelpfulCounts {
  wob: Wob;
  reviewId: string;
}

// Each review gets buttons of its own, so that no late answer reaches those of the next one.
export const HelpfulModule = (props: HelpfulModuleProps) => <FeedbackButtons key={props.reviewId} {...props} />;

function FeedbackButtons({ wob, reviewId, positiveFeedbackCount, negativeFeedbackCount }: HelpfulModuleProps) {
  const [isLayerOpen, setLayerOpen] = useState(false);
  // The service's next counts may hold the vote already.
  const [countWithVote, setCountWithVote] = useState(0);

  const vote = useOncePerReview(`feedback-${reviewId}`, (type: 'helpful' | 'notHelpful') => {
    trackReviewFeedbackSubmission(SOURCE, type, reviewId, wob, { positiveFeedbackCount, negativeFeedbackCount });
    return sendFeedback(reviewId, type);
  });
  const report = useOncePerReview(`reported-${reviewId}`, (type: 'inappropriate') => {
    trackReviewFeedbackSubmission(SOURCE, 'reportSubmit', reviewId, wob);
    return sendFeedback(reviewId, type);
  });

  const askToConfirm = () => {
    setLayerOpen(true);
    trackReviewFeedbackSubmission(SOURCE, 'report', reviewId, wob);
  };
  const confirm = () => {
    setLayerOpen(false);
    void report.choose('inappropriate');
  };

  const answers = [
    { type: 'helpful', word: 'Ja', count: positiveFeedbackCount },
    { type: 'notHelpful', word: 'Nein', count: negativeFeedbackCount },
  ] as const;

  return (
    <View style={styles.row}>
      <Text size="s">Hilfreich?</Text>
      {answers.map(({ type, word, count }) => (
        <Button
          key={type}
          {...smallButton}
          kind="secondary"
          disabled={vote.isDone}
          onPress={() => {
            setCountWithVote(count + 1);
            void vote.choose(type);
          }}
          textStyle={styles.label}
        >
          {`${word} • ${vote.choice === type ? Math.max(count, countWithVote) : count}`}
        </Button>
      ))}
      <Button
        {...smallButton}
        kind="invisible"
        onPress={askToConfirm}
        style={styles.report}
        textStyle={[styles.label, !report.isDone && styles.underlined]}
      >
        {report.isDone ? 'Gemeldet' : 'Melden'}
      </Button>
      <ReportLayer open={isLayerOpen} onClose={() => setLayerOpen(false)} onConfirm={confirm} />
    </View>
  );
}

const { s, xs, xxs } = theme.dimension.spacing.spacingNext;

// With an empty label a screen reader reads the button's text. The touch areas of neighbours must not overlap.
const smallButton = { size: 's', accessibilityLabel: '', hitSlop: { top: xs.value, bottom: xs.value } } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: xs.value },
  // Narrower than usual, so that the row fits a small phone.
  label: { fontSize: theme.typography.fontSize.s.value, paddingVertical: xxs.value + 2, marginHorizontal: -xxs.value },
  // Its text, not its unseen box, ends with the review.
  report: { marginLeft: 'auto', marginRight: -s.value },
  underlined: { textDecorationLine: 'underline' },
});
