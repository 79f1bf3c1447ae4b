/*
 * Shows the app's HTML, or a small page made from its address, in an iframe. Messages from the
 * frame go to onMessage; a click on a link goes to the app's guard, which decides whether the
 * frame moves on.
 */
import { type CSSProperties, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native-web';
import { isIos } from './device';

interface WebViewProps {
  source?: { html?: string; uri?: string };
  style?: CSSProperties;
  title?: string;
  onLoad?: () => void;
  onMessage?: (event: { nativeEvent: { data: unknown } }) => void;
  onShouldStartLoadWithRequest?: (request: { url: string; navigationType: string; isTopFrame?: boolean }) => boolean;
}

/** Stands for a page of the web, which is never asked. Its link lets one try the guard. */
const standIn = (url: string) =>
  `<body style="margin: 0; height: 100vh; display: grid; place-content: center; gap: 8px; text-align: center; font: 13px sans-serif; background: #22363A; color: #fff; overflow-wrap: anywhere">
    ${url.replace(/[<&]/g, sign => `&#${sign.charCodeAt(0)};`)}
    <a href="https://www.qv.example/" style="color: inherit">Ein Link auf dieser Seite</a>
  </body>`;

/** Shows the page in a frame. Pages post to `ReactNativeWebView` on the phone and to their parent here. */
export function WebView(view: WebViewProps) {
  const { source, style, title = 'Webseite' } = view;
  const frame = useRef<HTMLIFrameElement>(null);
  // The listeners below outlive the render that made them. They read the props from here, as they
  // would otherwise call outdated callbacks.
  const latest = useRef(view);
  const first = source?.html ?? standIn(source?.uri ?? '');
  // Remembers which page the link was followed from. Once the app passes another source, from no
  // longer equals first and the new source shows without a reset.
  const [followed, setFollowed] = useState<{ from: string; page: string }>();
  useEffect(() => {
    latest.current = view;
  });
  useEffect(() => {
    const receive = ({ source: sender, data }: MessageEvent) => {
      // The window also receives messages from other senders; just those of this frame count.
      if (sender === frame.current?.contentWindow) latest.current.onMessage?.({ nativeEvent: { data } });
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);

  const follow = (event: MouseEvent) => {
    // The click may land on an element inside the link, so the search goes upwards.
    const url = (event.target as Element).closest<HTMLAnchorElement>('a[href]')?.href;
    if (!url) return;
    event.preventDefault();
    // Only iOS says which frame asks.
    const request = { url, navigationType: isIos ? 'click' : 'other', ...(isIos && { isTopFrame: true }) };
    // Without a guard, or if it returns undefined, the link is followed; false leaves the page as
    // it is.
    if (latest.current.onShouldStartLoadWithRequest?.(request) ?? true)
      setFollowed({ from: first, page: standIn(url) });
  };
  return (
    <iframe
      ref={frame}
      title={title}
      srcDoc={followed?.from === first ? followed.page : first}
      onLoad={() => {
        // Each load brings a new document, which needs the listener again.
        frame.current?.contentDocument?.addEventListener('click', follow);
        view.onLoad?.();
      }}
      style={{ border: 0, width: '100%', flex: 1, ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  );
}
export default WebView;
