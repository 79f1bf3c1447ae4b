import { type AbTestState, useAbTest, useVisible } from '@qv/core';
import { useEffect, useRef } from 'react';
import { type GestureResponderEvent, View } from 'react-native';
import { ContentContainer } from '../page/content-container';
import type { ContentContainerData, ContentModuleNode } from '../service/records';

type Variant = ContentContainerData['data'];
type AbTestItem = ContentModuleNode<{
  testId: string;
  variants?: Partial<Record<string, Variant>>;
  fallback?: Variant;
}>;

const drawVariant = (data: Variant) => <ContentContainer data={{ data }} isPadded />;

/** How far a finger may move in a tap. */
const TAP_RADIUS = 10;

const toPoint = ({
  nativeEvent: {
    changedTouches: [touch],
  },
}: GestureResponderEvent) => ({ x: touch?.pageX ?? 0, y: touch?.pageY ?? 0 });

/** A variant under test: whoever has seen it takes part, and every tap on it counts. */
function TestedVariant({ variant, test }: { variant: Variant; test: AbTestState }) {
  const { group, loading, error, trackAbTestParticipation, trackAbTestClick } = test;
  const view = useRef<View>(null);
  const start = useRef({ x: 0, y: 0 });
  const [isVisible, measure] = useVisible(view, true, 0.5);
  const takesPart = isVisible && !loading && !error && !!group;
  // The function is a new one for every group.
  useEffect(() => {
    if (takesPart) trackAbTestParticipation();
  }, [takesPart, trackAbTestParticipation]);

  const endTouch = (event: GestureResponderEvent) => {
    const end = toPoint(event);
    if (Math.hypot(end.x - start.current.x, end.y - start.current.y) < TAP_RADIUS) trackAbTestClick();
  };
  return (
    <View
      ref={view}
      onLayout={measure}
      onTouchStart={event => {
        start.current = toPoint(event);
      }}
      onTouchEnd={endTouch}
      testID="ab-test-view"
    >
      {drawVariant(variant)}
    </View>
  );
}

/** Shows what the customer's group in a test is meant to see. The host has half a second to name the group. */
export function AbTest({
  item: {
    data: { testId, variants = {}, fallback },
  },
}: {
  item: AbTestItem;
}) {
  const test = useAbTest(testId, 500);
  const variant = test.group && Object.hasOwn(variants, test.group) ? variants[test.group] : undefined;
  if (variant) return test.loading ? null : <TestedVariant {...{ variant, test }} />;
  return fallback ? drawVariant(fallback) : null;
}
