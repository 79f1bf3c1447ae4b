import { deepEqual } from '@qv/core';
import { Text, theme } from '@qv/design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvailabilityItem, SubtextContainer } from '../hints/availability-item';
import type { AvailabilityHintModel } from '../hints/hint';
import { InfoHint } from '../hints/info-hint';
import { LoadingAvailabilityHint } from '../hints/loading-hint';
import { WarningBanner } from '../hints/warning-banner';
import { LinkToMap } from '../maps/link-to-map';
import { openStoreAvailabilityMap } from '../maps/open-maps';
import { useDetailViewModel } from './view-model';

/** The lines in the buy box of a product page. */
export const DetailStack = memo(function DetailStack({ wob }: { wob: number }) {
  const { hints, isLoading } = useDetailViewModel(wob);
  if (!hints) return isLoading ? <DetailStackLoading /> : null;
  const { onlineHint, deliveryHint, pickupHint, showWarningBanner } = hints;
  return (
    <View style={styles.stack}>
      <OnlineLine hint={onlineHint} />
      {!!deliveryHint?.code && <DeliveryLine hint={deliveryHint} />}
      <PickupLine hint={showWarningBanner ? { ...pickupHint, subText: undefined } : pickupHint} wob={wob} />
      {showWarningBanner && <WarningBanner />}
    </View>
  );
});

interface LineProps {
  hint: AvailabilityHintModel;
}

const headline = { weight: 'medium', size: 'm' } as const;

const OnlineLine = memo(function OnlineLine({ hint }: LineProps) {
  return (
    <AvailabilityItem {...hint} {...headline}>
      {hint.subText && (
        <SubtextContainer>
          <Text size="s">{hint.subText}</Text>
        </SubtextContainer>
      )}
    </AvailabilityItem>
  );
}, deepEqual);

const DeliveryLine = memo(function DeliveryLine({ hint }: LineProps) {
  return <AvailabilityItem {...hint} {...headline} suffix={hint.infoHint && <InfoHint {...hint.infoHint} />} />;
}, deepEqual);

const PickupLine = memo(function PickupLine({ hint, wob }: LineProps & { wob: number }) {
  const { hintSuffixText, subText, infoHint } = hint;
  const openMap = () => openStoreAvailabilityMap(wob, 'basic');
  return (
    <AvailabilityItem
      {...hint}
      {...headline}
      linkToMap={<LinkToMap {...headline} handlePress={openMap} />}
      headlineSuffix={
        hintSuffixText && (
          <LinkToMap size="m" handlePress={openMap}>
            {hintSuffixText}
          </LinkToMap>
        )
      }
    >
      {subText && (
        <View style={styles.subTextBody}>
          <Text size="s" flexShrink={1}>
            {subText}
          </Text>
          {infoHint && <InfoHint {...infoHint} />}
        </View>
      )}
    </AvailabilityItem>
  );
}, deepEqual);

function DetailStackLoading() {
  return (
    <View style={styles.loading}>
      <LoadingAvailabilityHint iconSize={20} numberOfLines={2} fontSize="m" />
      <LoadingAvailabilityHint iconSize={20} numberOfLines={2} fontSize="m" />
    </View>
  );
}

const { s, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  stack: { gap: s.value },
  loading: { gap: xxs.value },
  subTextBody: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    gap: xxs.value,
  },
});
