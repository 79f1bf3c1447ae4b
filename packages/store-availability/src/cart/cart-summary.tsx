/*
 * Draws the availability banners of a cart from the view model that the hook keeps. The online
 * banner is there in every case, those for express delivery and pickup only when their hints have
 * a code, and two loading lines stand in until there is a model. The delivery and pickup banners
 * both wrap one shared banner and hand it their own lines as children. All three are memoized by
 * deep comparison, so a fresh model with equal hints gives them no reason to be drawn again.
 */
import { deepEqual } from '@qv/core';
import { Banner, Text, theme, useFontScale } from '@qv/design-system';
import type { AvailabilitySummaryProps } from '@qv/integration';
import { memo, useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { AvailabilityItem, type AvailabilityItemProps, SubtextContainer } from '../hints/availability-item';
import type { AvailabilityHintModel } from '../hints/hint';
import { InfoHint } from '../hints/info-hint';
import { LoadingAvailabilityHint } from '../hints/loading-hint';
import { AvailabilityStatusIcon } from '../hints/status-icon';
import { WarningBanner } from '../hints/warning-banner';
import { LinkToMap } from '../maps/link-to-map';
import { openSummaryMap } from '../maps/open-maps';
import { canShowText, findShowableKey } from '../texts/showable-key';
import { Morvanien } from '../texts/translations';
import { buildOnlineSummaryHint } from './banner-hints';
import type { CartSummaryViewModel } from './load-summary';
import { useCartSummaryViewModel } from './view-model';

export function CartSummary({ items, onAvailabilityStateChange }: AvailabilitySummaryProps) {
  const summary = useCartSummaryViewModel(items, onAvailabilityStateChange);
  return summary ? <Banners {...summary} /> : <CartSummaryLoading />;
}

/**
 * Needs neither a cart nor a request: the hint is built without an answer, and the missing
 * delivery and pickup hints leave out their banners.
 */
export const CartSummaryFailure = () => <Banners onlineSummaryHint={buildOnlineSummaryHint()} />;

/**
 * The entries' hints are left out of the type because they reach the entries through the hint
 * store, which the hook fills.
 */
function Banners({
  onlineSummaryHint,
  deliverySummaryHint,
  pickupSummaryHint,
  showWarningBanner,
}: Omit<CartSummaryViewModel, 'entryHints'>) {
  return (
    <View style={styles.banners}>
      <OnlineBanner hint={onlineSummaryHint} />
      {!!deliverySummaryHint?.code && <DeliveryBanner hint={deliverySummaryHint} />}
      {!!pickupSummaryHint?.code && <PickupBanner hint={pickupSummaryHint} />}
      {showWarningBanner && <WarningBanner />}
    </View>
  );
}

interface BannerProps {
  hint: AvailabilityHintModel;
}

/** The banner's own, which doesn't grow with the text as our icon does. */
const ICON_BOX = 15;

function HintBanner({ hint, ...line }: BannerProps & Pick<AvailabilityItemProps, 'linkToMap' | 'children'>) {
  const { code, values, infoHint } = hint;
  // Stays the same function while the code does, so that the banner isn't handed a new icon at
  // each drawing.
  const icon = useCallback(() => <AvailabilityStatusIcon statusCode={code} />, [code]);
  // The line gets no code, so as to draw no second icon; but the code decides which text may stand in.
  const hintText = findShowableKey(hint) ?? hint.hintText;
  const suffix = infoHint && <InfoHint {...infoHint} />;
  // Scales with the font so that the growing icon still fits: at a scale of 1.2 the box is 18 wide
  // and high.
  const iconBox = ICON_BOX * useFontScale();
  return (
    <Banner icon={icon} styles={{ iconContainer: { width: iconBox, height: iconBox } }}>
      <AvailabilityItem {...line} hintText={hintText} values={values} weight="medium" size="m" suffix={suffix} />
    </Banner>
  );
}

/**
 * Online needs no lines of its own, so the shared banner is memoized as it is. The other two
 * compare their plain hint, before any link or child is made.
 */
const OnlineBanner = memo(HintBanner, deepEqual);

const DeliveryBanner = memo(function DeliveryBanner({ hint }: BannerProps) {
  // Here the subtext is a translation key, so it is drawn only when it can be shown with these
  // values.
  const { subText, values } = hint;
  return (
    <HintBanner hint={hint}>
      {subText && canShowText(subText, values) && (
        <SubtextContainer>
          <Text>
            <Morvanien i18nKey={subText} values={values} />
          </Text>
        </SubtextContainer>
      )}
    </HintBanner>
  );
}, deepEqual);

const PickupBanner = memo(function PickupBanner({ hint }: BannerProps) {
  // Unlike for delivery, the subtext is the address itself and is drawn untranslated.
  const { subText: address, items = [] } = hint;
  const openMap = () => openSummaryMap(items);
  // The address decides the line below: undefined leaves it out, an empty string leaves only the
  // link for changing the store, and any other text stands above that link.
  return (
    <HintBanner hint={hint} linkToMap={<LinkToMap size="m" weight="medium" handlePress={openMap} />}>
      {address !== undefined && (
        <SubtextContainer>
          {address !== '' && <Text>{address}</Text>}
          <LinkToMap size="m" handlePress={openMap}>
            <Morvanien i18nKey="mapsStoreAvailability.changeStore" />
          </LinkToMap>
        </SubtextContainer>
      )}
    </HintBanner>
  );
}, deepEqual);

export function CartSummaryLoading() {
  return (
    <View style={styles.loading}>
      <LoadingAvailabilityHint withIcon={false} height={30} />
      <LoadingAvailabilityHint withIcon={false} height={30} />
    </View>
  );
}

const { xs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  banners: { padding: xs.value, gap: xs.value },
  loading: { padding: xs.value, paddingBottom: 0 },
});
