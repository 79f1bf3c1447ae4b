/*
 * Lists the key features by title and, when there are more than three, shows the first three with
 * a button that reveals or hides the rest. Whether the list is cut follows on each render from the
 * number of features and one state; both the slice and the fading depend on it.
 */
import { AngleDownIcon, AngleUpIcon, Pressable, Text, theme } from '@qv/design-system';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { KeyFeature } from '../../data/detail-page-product';
import { useT } from '../../texts/translations';

/**
 * The fade table below has one entry per line shown, so the two must change together.
 */
const SHOWN_AT_FIRST = 3;

/** The last lines grow pale, to show that more is to come. */
const getFadeOut = (line: number) =>
  [undefined, { color: 'rgba(82, 82, 96, 0.5)' }, { color: 'rgba(82, 82, 96, 0.3)' }][line];

/**
 * A missing title counts as an empty one and sorts to the front.
 */
const byTitle = ({ title: a = '' }: KeyFeature, { title: b = '' }: KeyFeature) => a.localeCompare(b);

export function KeyFeaturesView({ features }: { features: readonly KeyFeature[] }) {
  const t = useT();
  const [expanded, setExpanded] = useState(false);
  if (features.length === 0) return null;
  // Four features give a button, exactly three don't.
  const hasMore = features.length > SHOWN_AT_FIRST;
  const isCut = hasMore && !expanded;
  // Sorting works in place, so a copy is sorted and the caller's list keeps its order. An end of
  // undefined makes slice keep the whole list.
  const shown = [...features].sort(byTitle).slice(0, isCut ? SHOWN_AT_FIRST : undefined);
  const Angle = expanded ? AngleUpIcon : AngleDownIcon;

  return (
    <View style={styles.features}>
      {shown.map(({ title, description }, line) => {
        const fade = isCut && getFadeOut(line);
        return (
          <View key={`${title} ${description}`} style={styles.feature}>
            <View aria-hidden>
              <Text style={fade}>•</Text>
            </View>
            <Text flex={1} style={fade}>
              <Text weight="medium" style={fade}>
                {title}
              </Text>{' '}
              {description}
            </Text>
          </View>
        );
      })}
      {hasMore && (
        <Pressable
          accessibilityRole="button"
          aria-expanded={expanded}
          hitSlop={12}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        >
          <Text weight="medium" color="color2" textDecorationLine="underline">
            {t(expanded ? 'details.filterFeatures.showLess' : 'details.filterFeatures.showMore')}
          </Text>
          <Angle width={20} height={20} />
        </Pressable>
      )}
    </View>
  );
}

const { xs, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  features: { gap: xxs.value },
  feature: { flexDirection: 'row', gap: xs.value },
  toggle: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: xxs.value },
});
