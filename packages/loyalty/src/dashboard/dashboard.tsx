/*
 * Loads the points, takes the binding as a prop, and hands both to the points card above the
 * consent settings. A press on a consent card changes no consent: it sets `openLayer`, and the
 * matching layer is then rendered with the binding and a way to close itself. Where the service
 * knows no points, `usePaybackPoints` gives neither points nor error, so the page is still drawn
 * and `PointCard` shows a message in their place.
 */
import { Heading, Loading, theme } from '@qv/design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ContentLayerServiceAgreement, ContentLayerThirdPartyEwe } from '../consents/consent-layers';
import { usePaybackProperties } from '../countries/countries';
import { PaybackErrorView } from '../errors/payback-error-view';
import { OperatorLink } from '../points/operator-link';
import { PointCard } from '../points/point-card';
import { usePaybackPoints } from '../points/use-payback-points';
import { GORSE_POINTS_APP_ERROR_GROUP } from '../service/errors';
import type { AccountBindingDto } from '../service/records';
import { t } from '../texts/translations';
import { trackPaybackEWE } from '../tracking/track';
import { ServiceAgreement, ThirdPartyEWE } from './settings-cards';

/** What a customer with a bound card sees: the points and the consents. */
export function Dashboard({ accountBindingDto }: { accountBindingDto: AccountBindingDto }) {
  // One value instead of two flags, so the two layers can't be open together.
  const [openLayer, setOpenLayer] = useState<'none' | 'serviceAgreement' | 'thirdParty'>('none');
  const { paybackPointDto, error, loading, reload } = usePaybackPoints();
  const { eweUrl } = usePaybackProperties();

  // `usePaybackPoints` reports loading and errors only while nothing has been loaded. A later
  // reload, even a failed one, therefore leaves the page and an open layer in place.
  if (loading) return <Loading />;
  if (error) return <PaybackErrorView errorCode={GORSE_POINTS_APP_ERROR_GROUP} errorCause={error} reload={reload} />;

  // Both layers take the same props; closing sets the state back, which removes the layer from the
  // tree.
  const layer = { accountBindingDto, closeContent: () => setOpenLayer('none') };
  return (
    <>
      {openLayer === 'serviceAgreement' && <ContentLayerServiceAgreement {...layer} />}
      {openLayer === 'thirdParty' && <ContentLayerThirdPartyEwe {...layer} />}
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <PointCard accountBindingDto={accountBindingDto} paybackPointDto={paybackPointDto} />
        <Heading style={styles.heading}>{t('app.pointView.settings.heading')}</Heading>
        <ServiceAgreement openAccountWebView={() => setOpenLayer('serviceAgreement')} />
        <ThirdPartyEWE
          thirdPartyEweAgreedTo={accountBindingDto.thirdPartyEweAgreedTo}
          openAccountWebView={() => setOpenLayer('thirdParty')}
        />
        <OperatorLink url={eweUrl} track={trackPaybackEWE} style={styles.link}>
          {t('app.pointView.settings.agreementsOnPayback')}
        </OperatorLink>
      </ScrollView>
    </>
  );
}

const { l, s } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  page: { backgroundColor: theme.palette.backgroundPage.hex },
  content: { padding: s.value },
  heading: { marginTop: l.value, marginBottom: s.value },
  link: { marginVertical: l.value },
});
