/*
 * Shows a YouTube video in a web view once the customer has consented, and a hint before that.
 * Without consent the web view isn't mounted, so it can't send a request. The player may navigate
 * to its own address alone; a link that the customer taps in it opens outside the app.
 */
import { Text, theme } from '@qv/design-system';
import { useYouTubeConsent } from '@qv/integration';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import { Morvanien } from '../../texts/translations';

const preventWebViewNavigation =
  (iframeSrc: string): WebViewProps['onShouldStartLoadWithRequest'] =>
  ({ url, isTopFrame, navigationType }) => {
    // The comparison is exact: the same address with another query is refused and handled like a
    // link.
    if (url === iframeSrc) return true;
    // iOS also asks for the player's own frames, which nobody has tapped.
    const isOwnFrame = isTopFrame === false && navigationType !== 'click';
    // A request without frame details counts as a link. `openURL` rejects when nothing can open
    // the address, and the empty catch keeps that from becoming an unhandled rejection.
    if (url !== 'about:blank' && !isOwnFrame) Linking.openURL(url).catch(() => {});
    return false;
  };

const ConsentHint = () => (
  <View style={[styles.page, styles.hint]}>
    {(['details.video.noConsent', 'details.video.changeConsent'] as const).map(key => (
      <Text key={key} size="s" textAlign="center">
        <Morvanien i18nKey={key} components={{ highlight: <Text size="s" weight="bold" /> }} />
      </Text>
    ))}
  </View>
);

/** Nothing is asked of YouTube without the customer's consent. */
export function YouTubeVideo({ iframeSrc }: { iframeSrc: string }) {
  const hasConsent = useYouTubeConsent();
  if (!hasConsent) return <ConsentHint />;
  return (
    <View style={styles.page}>
      <View style={styles.player}>
        <WebView
          source={{ uri: iframeSrc }}
          allowsFullscreenVideo={Platform.OS === 'ios'}
          onShouldStartLoadWithRequest={preventWebViewNavigation(iframeSrc)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  // Clear of the badges and buttons in the corners.
  hint: { gap: theme.dimension.spacing.spacingNext.xs.value, paddingHorizontal: 64 },
  player: { height: '75%' },
});
