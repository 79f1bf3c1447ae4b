/*
 * Shows the interests form, fades it out once it is saved or dismissed, and after a save puts the
 * thanks in its place. The stored hidden flag and the local thanking state together decide what is
 * drawn.
 */
import { rememberSession } from '@qv/core';
import { useReducedMotion } from '@qv/design-system';
import type { ComposingModuleProps } from '@qv/integration';
import { useState } from 'react';
import { Animated } from 'react-native';
import { type CustomerInterest, createInterests } from '../service/interests';
import { trackDoNotShowAgainClick } from '../service/tracking';
import { FormCard } from './form-card';
import { ThankYouCard } from './thank-you-card';
import { hideCard, useDoNotShowAgain } from './use-do-not-show-again';

/** Asks once for the customer's interests; draws nothing when there is nothing to ask. */
export function Dashboard({ moduleData }: ComposingModuleProps<{ interests?: CustomerInterest[] }>) {
  const isHidden = useDoNotShowAgain();
  const [isThanking, setIsThanking] = useState(false);
  const [isFading, setIsFading] = useState(false);
  const [opacity] = useState(() => new Animated.Value(1));
  const reducedMotion = useReducedMotion();

  const fadeOut = (onFaded: () => void) => {
    setIsFading(true);
    Animated.timing(opacity, { toValue: 0, duration: reducedMotion ? 0 : 500, useNativeDriver: true }).start(
      ({ finished }) => {
        // An interrupted animation also reports its end, but then nothing may be hidden or thanked
        // for.
        if (finished) onFaded();
      },
    );
  };
  const submit = async (interests: CustomerInterest[]) => {
    // Taken before the request, since the customer may change during the save or the fade.
    const stillTheirs = rememberSession();
    // A failure leaves here before the fade and reaches the form, which stays visible and reports
    // it.
    await createInterests(interests);
    fadeOut(() => {
      // The next customer of this phone has yet to be asked.
      if (!stillTheirs()) return;
      hideCard();
      setIsThanking(true);
    });
  };
  const doNotShowAgain = () => {
    trackDoNotShowAgainClick();
    fadeOut(hideCard);
  };

  // Must come before the hidden check: `hideCard` has already run by now, and the thanks would
  // otherwise never appear.
  if (isThanking) return <ThankYouCard onClose={() => setIsThanking(false)} />;
  const interests = moduleData.data?.interests;
  if (isHidden || !interests?.length) return null;
  // A fading card takes no more taps, so nothing can be sent or dismissed twice.
  return (
    <Animated.View pointerEvents={isFading ? 'none' : 'auto'} style={{ opacity }}>
      <FormCard interests={interests} onSubmit={submit} onDoNotShowAgainPress={doNotShowAgain} />
    </Animated.View>
  );
}
