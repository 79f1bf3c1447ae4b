/*
 * Draws a collapsible block of buttons: one for each entry of testdata, which opens that page
 * through the Navigator, and one that clears what the app has remembered. The target travels as a
 * launch parameter and is matched again in TestPageLauncher.
 */
import { ErrorMessage, LauncherParams, Navigator, Storage, TemporaryOverlayStyle } from '@qv/core';
import { Collapsible, Pressable, Text, theme } from '@qv/design-system';
import { StyleSheet, View } from 'react-native';
import { STORAGE_KEY } from '../feedback/feedback-config';

interface TestPage {
  label: string;
  target: string;
  query?: unknown;
  options?: unknown;
}

/**
 * Each target must equal a case in TestPageLauncher to the letter, or the page shows "Unknown
 * Target". It is also the React key, so it may occur only once.
 */
const testdata: readonly TestPage[] = [
  { label: 'Kacheln', target: 'tiles' },
  { label: 'PurchaseHistory', target: 'PurchaseHistory' },
  { label: 'Playground', target: 'playground' },
];

/**
 * The label becomes the title of the new page. Entries without query and options leave both
 * undefined, and they drop out of the JSON: 'Kacheln' sends just {"target":"tiles"}.
 */
const navigateToOverview = ({ label, target, query, options }: TestPage) =>
  Navigator.navigateTo('ProductStaticOverviewLauncher', new LauncherParams(label, { wobs: query, target, options }));

/** Brings back the questions and hints that the product page shows only once. */
function clearStorage() {
  Storage.clear(STORAGE_KEY);
  Storage.clear('InfantNotificationApproved');
  ErrorMessage.displayTemporary('product', 'Speicher zurückgesetzt', TemporaryOverlayStyle.Success);
}

const NavButton = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    borderRadius={25}
    containerStyle={styles.place}
    onPress={onPress}
    style={styles.button}
  >
    <Text weight="bold" textAlign="center">
      {label}
    </Text>
  </Pressable>
);

type ScrollTo = (target: { y: number; animated?: boolean }) => void;

/** Leads developers to the test pages, from the end of the categories screen. */
export function ProductTestspace({ scrollTo }: { scrollTo?: ScrollTo }) {
  const showEnd = () => {
    // The huge y means the end of the page, so that no height has to be measured. The 300 ms leave
    // the block time to unfold; before that the end lies higher up.
    setTimeout(() => scrollTo?.({ y: 100_000_000, animated: true }), 300);
  };
  return (
    <Collapsible title="Wendrin Testspace" onClick={showEnd}>
      <View style={styles.grid}>
        {testdata.map(page => (
          <NavButton key={page.target} label={page.label} onPress={() => navigateToOverview(page)} />
        ))}
        <NavButton label="Speicher Zurücksetzen" onPress={clearStorage} />
      </View>
    </Collapsible>
  );
}

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: theme.dimension.spacing.spacingNext.xs.value,
    padding: theme.dimension.spacing.spacingNext.xxs.value,
  },
  place: { flexGrow: 1, flexBasis: '45%' },
  button: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: theme.dimension.spacing.spacingNext.s.value,
    borderWidth: 1,
    borderColor: theme.palette.cta.hex,
    backgroundColor: theme.palette.background.hex,
    ...theme.shadow,
  },
});
