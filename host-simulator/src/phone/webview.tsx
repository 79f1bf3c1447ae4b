import { type CSSProperties, useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native-web';

interface WebViewProps {
  source?: { html?: string; uri?: string };
  style?: CSSProperties;
  title?: string;
  onLoad?: () => void;
  onMessage?: (event: { nativeEvent: { data: unknown } }) => void;
}

/** Shows the page in a frame. Pages post to `ReactNativeWebView` on the phone and to their parent here. */
export function WebView({ source, style, title = 'Webseite', onLoad, onMessage }: WebViewProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  useEffect(() => {
    const receive = (event: MessageEvent) => {
      if (event.source === frame.current?.contentWindow) onMessage?.({ nativeEvent: { data: event.data } });
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [onMessage]);
  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={source?.html}
      src={source?.uri}
      onLoad={onLoad}
      style={{ border: 0, width: '100%', flex: 1, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
export default WebView;
