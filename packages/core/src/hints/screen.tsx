import { type ReactNode, useEffect, useRef } from 'react';
import { Platform, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { hostModules } from '../host/modules';
import { useOpenedScreen } from '../screens/screen-context';

interface ScreenProps {
  title?: string;
  children?: ReactNode;
}

/** The frame of a screen: all the space that the phone leaves free, and the title in the host's toolbar. */
export function Screen({ title = '', children }: ScreenProps) {
  const { isVisible } = useOpenedScreen();
  const sentTitle = useRef('');
  useEffect(() => {
    // The toolbar belongs to the screen in front: a covered one waits with its title.
    if (!isVisible || title === sentTitle.current) return;
    sentTitle.current = title;
    // On iOS the host takes the title from the navigation that opened the screen.
    if (title && Platform.OS === 'android') hostModules.Toolbar?.setTitle(title);
  }, [title, isVisible]);
  return <SafeAreaView style={styles.frame}>{children}</SafeAreaView>;
}

const styles = StyleSheet.create({ frame: { flex: 1, height: '100%' } });
