/*
 * Draws a small icon button that opens a content page in the app when pressed. The icon has no
 * visible words, so iconLabelText is what a screen reader says.
 */
import { InfoStrokeIcon, Pressable, theme } from '@qv/design-system';
import { openContentPage } from '@qv/integration';
import { StyleSheet } from 'react-native';

/**
 * The size is that of the icon alone; the touch area reaches 12 further on each side, so 20
 * becomes 44.
 */
interface InfoHintProps {
  contentID: string;
  title?: string;
  iconLabelText: string;
  size?: number;
}

/** Opens the editorial page that explains a service. */
export function InfoHint({ contentID, title = '', iconLabelText, size = 20 }: InfoHintProps) {
  const openInfoLayer = () => openContentPage(contentID, title);
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={iconLabelText}
      hitSlop={12}
      onPress={openInfoLayer}
      style={styles.button}
    >
      <InfoStrokeIcon width={size} height={size} color={theme.palette.color3.hex} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ button: { marginLeft: 2, marginTop: 1 } });
