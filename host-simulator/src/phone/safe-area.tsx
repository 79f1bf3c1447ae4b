// The host's bars keep a screen clear of the status bar and the home bar; a layer covers the whole window.
import { createContext, type ReactNode, use, useEffect, useRef, useState } from 'react';
import type { ViewProps } from 'react-native';
import { View } from 'react-native-web';
import { insets } from './device';
import { findScrollView } from './scrolling';

const clear = { top: 0, right: 0, bottom: 0, left: 0 };

export const initialWindowMetrics = { insets, frame: { x: 0, y: 0, width: innerWidth, height: innerHeight } };
export const SafeAreaInsetsContext = createContext<typeof insets | null>(null);
export const useSafeAreaInsets = () => use(SafeAreaInsetsContext) ?? clear;

export function SafeAreaProvider({ children }: { children?: ReactNode }) {
  const isLayer = use(SafeAreaInsetsContext) !== null;
  return (
    <View style={{ flex: 1 }}>
      <SafeAreaInsetsContext value={isLayer ? insets : clear}>{children}</SafeAreaInsetsContext>
    </View>
  );
}

/** As a screen's frame it ends at the host's bars. Anywhere else it pads by the insets, as it does on a phone. */
export function SafeAreaView({ edges = ['top', 'bottom'], style, ...view }: ViewProps & { edges?: string[] }) {
  const box = useRef<View & HTMLElement>(null);
  const [isFrame, setIsFrame] = useState(true);
  useEffect(() => {
    const holder = box.current?.parentElement;
    setIsFrame(Boolean(holder?.closest('.surface')) && !findScrollView(holder));
  }, []);
  const padding = {
    ...(edges.includes('top') && { paddingTop: insets.top }),
    ...(edges.includes('bottom') && { paddingBottom: insets.bottom }),
  };
  return <View {...view} ref={box} style={[style, !isFrame && padding]} />;
}
