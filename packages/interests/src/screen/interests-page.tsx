/*
 * Shows the customer's interests as tiles, saves the full list after each tap and opens the layer
 * on data usage. The loaded list stays as it is: a tap keeps the chosen keys beside it, and the
 * marks come from that choice or, without one, from the list. A failed load and a failed save show
 * the same hint, but one retries the load and the other the save.
 */
import { Error as AppError, createErrorHintView, ErrorCause, useNetworkReturn } from '@qv/core';
import { Banner, Heading, Link, Loading, Text, theme, UserCheckIcon } from '@qv/design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getSelectedKeys, toggleInterest, withSelection } from '../service/choice';
import type { CustomerInterest, InterestKey } from '../service/interests';
import { trackDataUsage, trackSelectionChanged } from '../service/tracking';
import { t } from '../texts/translations';
import { InterestsList } from '../tiles/interests-list';
import { ContentLayer } from './content-layer';
import { useFetchCustomerInterests, useUpdateCustomerInterests } from './use-customer-interests';

interface Choice {
  /** The loaded list that the customer chose from. */
  from: readonly CustomerInterest[];
  keys: readonly InterestKey[];
}

/** All interests of the customer; every tap is saved at once. */
export function InterestsPage() {
  const { interests, error, reload } = useFetchCustomerInterests();
  const { error: saveError, update } = useUpdateCustomerInterests();
  const [choice, setChoice] = useState<Choice>();
  const [isLayerOpen, setIsLayerOpen] = useState(false);

  // Compared by identity: a newly loaded list is another array, so a choice made on the old one
  // falls away and the list's own marks count.
  const selected = choice && choice.from === interests ? choice.keys : getSelectedKeys(interests);
  const save = (keys: readonly InterestKey[]) => {
    if (interests) void update(withSelection(interests, keys));
  };
  // Without a failed save the return of the network sends nothing.
  useNetworkReturn(() => saveError && save(selected));

  const showError = (retry: () => void) => createErrorHintView(new AppError('94', ErrorCause.serverError), retry);
  // A list that is already there stays on screen even if there is a load error.
  if (!interests) return error ? showError(reload) : <Loading />;
  if (saveError) return showError(() => save(selected));

  // With makeup marked, a tap on hairs gives makeup and hairs, which are marked, tracked and sent
  // without waiting for an answer.
  const choose = (key: InterestKey) => {
    const keys = toggleInterest(selected, key);
    setChoice({ from: interests, keys });
    trackSelectionChanged(keys);
    save(keys);
  };
  const showDataUsage = () => {
    // Keeps a second press from being tracked while the layer is open.
    if (isLayerOpen) return;
    trackDataUsage();
    setIsLayerOpen(true);
  };
  return (
    <ScrollView>
      <View style={styles.block}>
        <Heading style={styles.headline}>{t('page.headline')}</Heading>
        <Text marginBottom="l">{t('page.text')}</Text>
        <InterestsList interests={interests} selectedInterests={selected} onPress={choose} />
      </View>
      <Banner icon={UserCheckIcon} styles={{ container: styles.banner }}>
        <Text>
          {t('page.dataUsage.summary')} <Link linkAction={showDataUsage}>{t('page.dataUsage.showMoreLink')}</Link>
        </Text>
      </Banner>
      <ContentLayer isOpen={isLayerOpen} onClose={() => setIsLayerOpen(false)} />
    </ScrollView>
  );
}

const { bottomH1, spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  block: { padding: spacingNext.s.value },
  headline: { marginBottom: bottomH1.value },
  banner: { marginHorizontal: spacingNext.s.value, marginBottom: spacingNext.s.value },
});
