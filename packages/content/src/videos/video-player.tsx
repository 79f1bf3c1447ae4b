import { Linking, Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

/** The player that sets no cookies. */
const toPlayerAddress = (videoId: string) =>
  `https://www.youtube-nocookie.com/embed/${encodeURIComponent(videoId)}?rel=0&showinfo=0&modestbranding=1&autoplay=1`;

/** Plays at once. Links in the player open outside the app, while frames inside it are its own business. */
export function VideoPlayer({ videoId }: { videoId: string }) {
  const uri = toPlayerAddress(videoId);
  const mayLoad: WebViewProps['onShouldStartLoadWithRequest'] = ({ url, isTopFrame }) => {
    // Android doesn't say which frame asks.
    if (url === uri || isTopFrame === false) return true;
    if (url !== 'about:blank') Linking.openURL(url).catch(() => {});
    return false;
  };
  return (
    <WebView
      source={{ uri }}
      onShouldStartLoadWithRequest={mayLoad}
      allowsInlineMediaPlayback
      allowsAirPlayForMediaPlayback
      allowsFullscreenVideo={Platform.OS === 'ios'}
      mediaPlaybackRequiresUserAction={false}
    />
  );
}
