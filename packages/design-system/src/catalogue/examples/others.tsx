/*
 * Small demos of the empty view, separator, skeletons, table and view, each a component without
 * props, so a caller can draw it as it stands. None of them holds state, and the one handler
 * passed on does nothing. Data for the table and the view demo is built once when the module loads
 * and shared by every drawing. Plain React Native boxes go by the name Box here, because View is
 * the design system's own. The styles stand at the end of the module, which works because they are
 * read only while a demo is being drawn.
 */
import { View as Box, StyleSheet } from 'react-native';
import { EmptyView } from '../../empty-view/empty-view';
import { PulseAnimation } from '../../skeleton/pulse-animation';
import { Skeleton } from '../../skeleton/skeleton';
import { TextSkeleton } from '../../skeleton/text-skeleton';
import { Table } from '../../table/table';
import { Text } from '../../text/text';
import { theme } from '../../theme/theme';
import { Separator } from '../../view/separator';
import { View, type ViewProps } from '../../view/view';
import { Caption, noop, Separated } from './pieces';

export const EmptyViewExample = () => (
  <EmptyView
    headline="Leider ist ein Fehler aufgetreten."
    text="Bitte versuchen Sie es später erneut."
    buttonText="Erneut versuchen"
    buttona11yLabel="Erneut versuchen"
    onPress={noop}
  />
);

export const SeparatorExample = () => (
  <>
    <Text>Separator</Text>
    <Separator />
    <Text>separates things</Text>
  </>
);

/**
 * Separated puts its lines between direct children, so each caption, text and placeholder share
 * one Box: three boxes give two lines. Without the boxes a line would also run between a caption
 * and its own text.
 */
export const SkeletonExample = () => (
  <Separated>
    <Box>
      <Text marginBottom="bottomH2">Steht für Inhalte, solange Komponenten laden.</Text>
      <Box style={styles.placeholders}>
        <Skeleton />
      </Box>
    </Box>
    <Box>
      <Caption kind="secondary" text="TextSkeleton" style={styles.title} />
      <Text marginBottom="bottomH2">Steht für Inhalte, solange Texte laden.</Text>
      <Box style={styles.placeholders}>
        <TextSkeleton numberOfLines={4} />
      </Box>
    </Box>
    <Box>
      <Caption kind="secondary" text="PulseAnimation" style={styles.title} />
      <Text marginBottom="bottomH2">
        Skeletons pulsieren erst, wenn sie in einer PulseAnimation liegen. So läuft für alle zusammen nur eine
        Animation, und das schont die Leistung.
      </Text>
      <Box style={styles.placeholders}>
        <PulseAnimation>
          <TextSkeleton numberOfLines={3} />
          <Skeleton />
        </PulseAnimation>
      </Box>
    </Box>
  </Separated>
);

const COLUMNS = [1, 2, 3];
/**
 * The first row holds the headings, then come four rows of three cells: row 2, column 3 reads "R 2
 * C 3".
 */
const TABLE = [
  COLUMNS.map(column => `Header ${column}`),
  ...[1, 2, 3, 4].map(row => COLUMNS.map(column => `R ${row} C ${column}`)),
];

export const TableExample = () => <Table data={TABLE} />;

const VIEWS: (ViewProps & { text: string })[] = [
  { text: 'Default Ausprägung der View Komponente' },
  { text: 'View Komponente mit Ausprägung noPadding=true', noPadding: true },
];

/**
 * The text is taken out before the rest is spread, so View gets only its own props. It is also the
 * key, so no two entries of VIEWS may share a text.
 */
export const ViewExample = () => (
  <Separated>
    {VIEWS.map(({ text, ...view }) => (
      <View key={text} {...view}>
        <Box style={styles.outline}>
          <Text>{text}</Text>
        </Box>
      </View>
    ))}
  </Separated>
);

const styles = StyleSheet.create({
  placeholders: {
    padding: theme.dimension.spacing.spacingNext.s.value,
    borderRadius: theme.radius.m.value,
    backgroundColor: 'gray',
  },
  title: { marginBottom: theme.dimension.spacing.bottomH2.value },
  outline: { borderWidth: 2, borderColor: 'green' },
});
