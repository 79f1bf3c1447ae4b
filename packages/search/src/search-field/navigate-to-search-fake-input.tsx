import { LauncherParams, Navigator } from '@qv/core';
import { BarcodeIcon, Pressable, SearchFieldButton } from '@qv/design-system';
import { StyleSheet } from 'react-native';
import { t } from '../texts/screen/translations';

/** Opens the phone's barcode scanner; fills the end of a search field. */
export function NavigateToScannerButton() {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('scanner.open')}
      onPress={Navigator.navigateToScanner}
      containerStyle={styles.place}
      style={styles.surface}
    >
      <BarcodeIcon />
    </Pressable>
  );
}

const openSearch = () =>
  Navigator.navigateTo('ProductSearchLauncher', new LauncherParams(t('search.searchLayerTitle'), {}));

/** The search field of composed pages: it opens the search instead of taking words. */
export const NavigateToSearchFakeInput = () => (
  <SearchFieldButton onPress={openSearch} SecondaryAction={NavigateToScannerButton} />
);

const styles = StyleSheet.create({
  place: { flex: 1, alignSelf: 'stretch' },
  surface: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
});
