/*
 * Renders a tappable banner above the survey links it receives and decides what a tap does. With
 * no link it renders nothing, with one link the tap opens that survey directly, and with two it
 * opens a layer where the customer picks. The open state lives here and is passed down to the
 * layer, while tracking and opening of links are left to the survey helpers.
 */
import { useToggleState } from '@qv/core';
import { Banner, Pressable, StarIcon, Text, theme } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import type { SurveyLinks } from '../list/purchases';
import { t } from '../texts/translations';
import { SurveyLinkLayer } from './survey-link-layer';
import { openOrderSurvey, openStoreSurvey, trackClickSurveyLink } from './surveys';

/** Invites to the one survey that there is, or lets the customer choose between the two. */
export function ListHeader({ ebonSurveyLink, orderHistorySurveyLink }: SurveyLinks) {
  // Must stay above the early return: React needs the same hooks to run on every render, even when
  // both links are missing at first and arrive later.
  const [isOpen, open, close] = useToggleState();
  if (!ebonSurveyLink && !orderHistorySurveyLink) return null;
  // Set only when both links are present. Rebuilding the object lets TypeScript see both values as
  // present, so it can be spread into the layer, which requires both.
  const both = ebonSurveyLink && orderHistorySurveyLink ? { ebonSurveyLink, orderHistorySurveyLink } : undefined;

  // The banner tap is tracked before the branch, so it counts in every case. With only
  // ebonSurveyLink set, one tap sends purchases_survey_link and then ebons_surveylink; with both
  // links it sends just the first, and the second event follows when a row is chosen.
  function press() {
    trackClickSurveyLink();
    if (both) open();
    else if (ebonSurveyLink) openStoreSurvey(ebonSurveyLink);
    else if (orderHistorySurveyLink) openOrderSurvey(orderHistorySurveyLink);
  }
  return (
    <>
      <Pressable
        accessibilityRole={both ? 'button' : 'link'}
        disableRipple
        throttleDuration={300}
        onPress={press}
        style={styles.place}
      >
        <Banner kind="warning" icon={StarIcon} styles={banner}>
          <Text color="color2" textDecorationLine="underline">
            {t('surveyLink.text')}
          </Text>
        </Banner>
      </Pressable>
      {both && <SurveyLinkLayer {...both} open={isOpen} onClose={close} />}
    </>
  );
}

const { s, xxs } = theme.dimension.spacing.spacingNext;
/**
 * paddingBottom wins over the general padding for the bottom edge, so the banner sits closer to
 * what follows than to the other sides.
 */
const styles = StyleSheet.create({ place: { padding: s.value, paddingBottom: xxs.value } });
/**
 * Handed to Banner as a set of named styles, so the key container matters and is not a free
 * choice.
 */
const banner = StyleSheet.create({ container: { padding: xxs.value } });
