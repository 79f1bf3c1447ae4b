/*
 * Draws a layer with a two-page slider, where each page joins a picture, its texts and its own
 * control. useExplanation owns the state: whether the layer is due and open, and which page is in
 * front. The button on the first page sets the page index and a swipe reports it back, so both
 * meet in the same value. Thanking, declining and dismissing each close the layer through that
 * hook.
 */
import { Button, Heading, Layer, Pressable, Slider, Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '../texts/translations';
import { ActivateExplanation, ExplanationPageIndicator, StoererExplanation, WavingBackground } from './pictures';
import { useExplanation } from './use-explanation';

const TEXTS = 'product-details-page.explanationLayer';
/**
 * These numbers start at 1 and select picture and texts, while the slider's index starts at 0:
 * index 1 shows page 2, with the text key ending in "explanation-headline-2".
 */
const PAGES = [1, 2] as const;
/**
 * A further page needs an entry here and in the page list, a wider number type in Page, and its
 * own two texts.
 */
const PICTURES = { 1: StoererExplanation, 2: ActivateExplanation };

function Page({ number, children }: { number: 1 | 2; children: ReactNode }) {
  const Picture = PICTURES[number];
  const headline = t(`${TEXTS}.explanation-headline-${number}`);
  const description = t(`${TEXTS}.explanation-description-${number}`);
  // Headline and description are read as one element, "headline. description", so the inner texts
  // are not accessible by themselves. The control stays outside that group, or it couldn't be
  // reached separately.
  return (
    <View style={styles.fill}>
      <Picture width="100%" height={420} style={styles.picture} />
      <View accessible accessibilityLabel={`${headline}. ${description}`} style={styles.texts}>
        <Heading accessible={false} style={styles.centered}>
          {headline}
        </Heading>
        <Text accessible={false} style={styles.centered}>
          {description}
        </Text>
      </View>
      <View style={styles.control}>{children}</View>
    </View>
  );
}

const NextPageButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={t(`${TEXTS}.accessibility.next-tip`)}
    // VoiceOver turns the page by itself.
    accessibilityElementsHidden={Platform.OS === 'ios'}
    borderRadius={theme.radius.l.value}
    testID="ContinuePressableAsPageIndicator"
    onPress={onPress}
    style={styles.indicator}
  >
    <ExplanationPageIndicator />
  </Pressable>
);

const ThanksButton = ({ onPress }: { onPress: () => void }) => (
  <Button
    accessibilityLabel={t(`${TEXTS}.thanks-button`)}
    accessibilityHint={t(`${TEXTS}.accessibility.thanks-button-info-text`)}
    testID="ButtonThanksForTip"
    onPress={onPress}
  >
    {t(`${TEXTS}.thanks-button`)}
  </Button>
);

/** Two pages that explain the badge and the activation on the product page. */
export function ExplanationLayer() {
  const { shown, open, page, showSecondPage, onPageChange, thank, decline, dismiss } = useExplanation();
  // The hook above runs even when nothing is drawn, since it also records the participation in the
  // test. Once due, this stays true after closing, so the Layer remains mounted and closes through
  // its open prop.
  if (!shown) return null;
  return (
    <Layer open={open} onClose={dismiss} styles={{ innerContainer: styles.sheet }}>
      <ScrollView
        accessibilityRole="text"
        accessibilityLabel={t(`${TEXTS}.accessibility.new-features`)}
        testID="ScrollViewExplanationLayer"
        contentContainerStyle={styles.fill}
      >
        <WavingBackground width="100%" height={570} style={styles.background} />
        <View aria-hidden style={styles.heading}>
          <Heading style={styles.centered}>{`✨${t(`${TEXTS}.new`)}✨`}</Heading>
        </View>
        <Slider
          testID="SliderExplanationLayer"
          items={PAGES}
          pagingEnabled
          slideIndex={page}
          onSlideIndexChange={onPageChange}
          renderItem={number => (
            <Page number={number}>
              {number === 1 ? <NextPageButton onPress={showSecondPage} /> : <ThanksButton onPress={thank} />}
            </Page>
          )}
        />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(`${TEXTS}.no-interest-button`)}
          accessibilityHint={t(`${TEXTS}.accessibility.no-interest-button-info-text`)}
          testID="NoInterestPressable"
          onPress={decline}
          style={styles.decline}
        >
          <Text color="headline" textDecorationLine="underline" style={styles.centered}>
            {t(`${TEXTS}.no-interest-button`)}
          </Text>
        </Pressable>
      </ScrollView>
    </Layer>
  );
}

const { spacingNext, s, m, l, xxl, xxxl } = theme.dimension.spacing;

/**
 * The background is out of the flow and takes no room, and the heading's negative margin pulls the
 * slider up by 60 beneath it. The 44 by 44 indicator gives dots of only 30 by 10 a larger area to
 * press.
 */
const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: theme.radius.xl.value, borderTopRightRadius: theme.radius.xl.value },
  fill: { flexGrow: 1 },
  centered: { textAlign: 'center' },
  background: { position: 'absolute' },
  heading: { padding: spacingNext.m.value, marginBottom: -60 },
  picture: { marginTop: xxl.value, marginBottom: xxxl.value },
  texts: { flexGrow: 1, gap: spacingNext.xs.value, paddingTop: s.value, paddingHorizontal: l.value },
  control: { padding: m.value, paddingBottom: 0 },
  indicator: { width: 44, height: 44, alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  decline: { padding: m.value },
});
