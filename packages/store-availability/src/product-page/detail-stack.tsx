/*
 * Draws the buy box lines for online sale, delivery and pickup from the hints of one view model.
 * `DetailStack` decides which lines appear, and each line hands its hint to the shared
 * `AvailabilityItem` and adds its own links and info buttons. The lines compare their props by
 * content, so a new load with the same result doesn't draw them again.
 */
import { deepEqual } from '@qv/core';
import { Text, theme } from '@qv/design-system';
import { memo, type PropsWithChildren } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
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
  const { onlineHint, deliveryHint, pickupHint, showWarningBanner, isLoading } = useDetailViewModel(wob);
  // The lines come only once both hints are there. Until then a running load shows placeholders,
  // and a failed one shows nothing.
  if (!onlineHint || !pickupHint) return isLoading ? <DetailStackLoading /> : null;
  // Under a warning the pickup hint loses its `subText`, and with it the info button, which
  // `PickupLine` draws only beside that text.
  return (
    <Stack style={styles.lines}>
      <OnlineLine hint={onlineHint} />
      {!!deliveryHint?.code && <DeliveryLine hint={deliveryHint} />}
      <PickupLine hint={showWarningBanner ? { ...pickupHint, subText: undefined } : pickupHint} wob={wob} />
      {showWarningBanner && <WarningBanner />}
    </Stack>
  );
});

interface LineProps {
  hint: AvailabilityHintModel;
}

/**
 * Spread after the hint in each line, so these values win over any of the same name in it.
 */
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

/**
 * With a warning `DetailStack` builds a new hint object at each render, which a shallow comparison
 * would take for a change.
 */
const PickupLine = memo(function PickupLine({ hint, wob }: LineProps & { wob: number }) {
  const { hintSuffixText, subText, infoHint } = hint;
  // Serves both links of the line; a quick second press on either is dropped by the repeat check.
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
        <SubTextBody>
          <Text size="s" flexShrink={1}>
            {subText}
          </Text>
          {infoHint && <InfoHint {...infoHint} />}
        </SubTextBody>
      )}
    </AvailabilityItem>
  );
}, deepEqual);

export function DetailStackLoading() {
  return (
    <Stack>
      <LoadingAvailabilityHint iconSize={20} numberOfLines={2} fontSize="m" />
      <LoadingAvailabilityHint iconSize={20} numberOfLines={2} fontSize="m" />
    </Stack>
  );
}

/**
 * A `style` that is passed in replaces the default instead of adding to it, as the props are
 * spread last.
 */
export const Stack = (props: ViewProps) => <View style={styles.stack} {...props} />;

export const SubTextBody = ({ children }: PropsWithChildren) => <View style={styles.subTextBody}>{children}</View>;

const { s, xxs } = theme.dimension.spacing.spacingNext;

/**
 * May stand below the components, since they read it only when they render, after the module has
 * loaded.
 */
const styles = StyleSheet.create({
  lines: { gap: s.value },
  stack: { gap: xxs.value },
  subTextBody: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-start',
    gap: xxs.value,
  },
});
