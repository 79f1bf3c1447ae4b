/*
 * Shows which group `useAbTest` reports for a test id, and writes it to the console.
 */
import { useAbTest } from '@qv/core';
import { Text } from '@qv/design-system';
import { useEffect } from 'react';
import { View } from 'react-native';

export function AbTestVariantFor({ testId = 'GRUM-1' }: { testId?: string }) {
  const { group, loading } = useAbTest(testId);
  // Logs once loading has ended, and again if the group changes; the text below is drawn while
  // loading, too.
  useEffect(() => {
    if (!loading) console.log(`loaded ${group} ...`);
  }, [loading, group]);

  return (
    <View>
      <Text textAlign="center">CustomerEngagement-A/B test group for key</Text>
      <Text textAlign="center" weight="bold">
        {testId}
      </Text>
      <Text textAlign="center">is</Text>
      <Text textAlign="center" weight="bold">
        {group}
      </Text>
    </View>
  );
}
