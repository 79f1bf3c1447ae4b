/*
 * Heads the product information with a title, places the seals by test group and reports who takes
 * part in the test. The group is read once here and handed down, so that the head and the sections
 * agree and the seals show in one place.
 */
import { TrackingApi } from '@qv/core';
import { Heading, theme } from '@qv/design-system';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '../../texts/translations';
import { SEALS_TEST, useABTest } from '../ab-tests';
import type { DetailPageViewModel } from '../view-model';
import { DescriptionGroupView } from './description-group-view';
import { SealsView } from './seals-view';

export function ProductInformation({
  descriptionGroup,
  seals,
}: Pick<DetailPageViewModel, 'descriptionGroup' | 'seals'>) {
  const t = useT();
  const group = useABTest(SEALS_TEST);
  // Products without seals look the same in each group, so they are not counted. The effect runs
  // again when "default" gives way to the real group.
  useEffect(() => {
    if (seals?.length) TrackingApi.trackAbTestParticipation(SEALS_TEST, group);
  }, [seals, group]);

  return (
    <View>
      <View style={styles.head}>
        <Heading>{t('details.moreinformation')}</Heading>
        {group !== 'b' && group !== 'c' && <SealsView seals={seals} />}
      </View>
      {descriptionGroup && (
        <DescriptionGroupView descriptionGroup={descriptionGroup} seals={seals} abTestGroup={group} />
      )}
    </View>
  );
}

const { bottomH1, screenHorizontal, spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  head: { gap: bottomH1.value, paddingHorizontal: screenHorizontal.value, paddingBottom: spacingNext.xxs.value },
});
