import { Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import type { ReviewResponse } from '../review';

/** What the maker or the shop answered, each in a bubble that points up at the review. */
export function ResponsesModule({ responsesModule }: { responsesModule: readonly ReviewResponse[] }) {
  return responsesModule.map(({ responderHeading, responseDate, responseText }, position) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the answers have no ids, and never change places
    <View key={position} style={styles.bubble}>
      <View style={styles.tip} />
      <View style={styles.header}>
        <Text weight="medium" numberOfLines={1} flex={1}>
          {responderHeading}
        </Text>
        <Text size="s">{responseDate}</Text>
      </View>
      <Text>{responseText}</Text>
    </View>
  ));
}

const { l, s, xs } = theme.dimension.spacing.spacingNext;
const TIP = 14;
const backgroundColor = theme.palette.color9.hex;

const styles = StyleSheet.create({
  bubble: { marginTop: TIP / 2, padding: s.value, gap: xs.value, borderRadius: theme.radius.m.value, backgroundColor },
  tip: {
    position: 'absolute',
    top: -TIP / 2,
    left: l.value,
    width: TIP,
    height: TIP,
    backgroundColor,
    transform: [{ rotate: '45deg' }],
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: xs.value },
});
