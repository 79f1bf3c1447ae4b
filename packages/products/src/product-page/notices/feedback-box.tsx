import { AuthorizationMode, ErrorBoundary, loadJson, Storage, serviceAddresses, useShared } from '@qv/core';
import { View } from '@qv/design-system';
import { FeedbackBanner, type FeedbackBannerConfig } from '@qv/integration';
import { Platform } from 'react-native';
import { useCountry } from '../../data/use-country';
import { STORAGE_KEY } from '../../feedback/feedback-config';

// No view follows it: the banner stays to say thank you, and is gone at the page's next drawing.
let isHidden = false;

function hideFeedbackBanner() {
  Storage.store(STORAGE_KEY, true);
  isHidden = true;
}

async function loadConfig() {
  if ((await Storage.read(STORAGE_KEY)) === true) return undefined;
  return (await loadJson(`${serviceAddresses['static-assets'].prodUrl}product/feedbackBox/prod/de.json`, {
    authorizationMode: AuthorizationMode.none,
  })) as FeedbackBannerConfig;
}

function useFeedbackBoxConfig() {
  const isOffered = useCountry() === 'DE' && !isHidden;
  const { data } = useShared(isOffered ? 'feedbackBox' : undefined, loadConfig, { sameForEveryCustomer: true });
  return {
    feedbackBannerConfig: data,
    onFeedbackSubmitted: hideFeedbackBanner,
    onFeedbackBannerClose: hideFeedbackBanner,
  };
}

/** Asks customers in Germany what they think of the page, until they have written something or closed it. */
export function FeedbackBox({ onInteraction }: { onInteraction: () => void }) {
  const { feedbackBannerConfig, onFeedbackSubmitted, onFeedbackBannerClose } = useFeedbackBoxConfig();
  if (!feedbackBannerConfig?.headline) return null;
  // The banner has to grow first.
  const onFocusDelayed = () => setTimeout(onInteraction, 10);
  return (
    <ErrorBoundary>
      {/* On iOS the keyboard lies over the page: with the legend, this space keeps the banner above it. */}
      <View styles={Platform.OS === 'ios' && { marginBottom: 50 }}>
        <FeedbackBanner
          feedbackBannerConfig={feedbackBannerConfig}
          onFocus={onFocusDelayed}
          onSubmitted={onFeedbackSubmitted}
          onClose={onFeedbackBannerClose}
        />
      </View>
    </ErrorBoundary>
  );
}
