import { Pressable } from '@qv/design-system';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { handleLink } from '../links/handle-link';

interface WrappedLinkProps {
  linkTarget?: string;
  /** Told of the press before the screen changes, and only when there is somewhere to go. */
  pressCallback?: () => void;
  accessibilityLabel?: string;
  children?: ReactNode;
}

/** Makes everything inside it one link of the editors. */
export function WrappedLink({ linkTarget, pressCallback, accessibilityLabel, children }: WrappedLinkProps) {
  return (
    <Pressable
      accessible
      accessibilityRole="link"
      accessibilityLabel={accessibilityLabel}
      onPress={() => handleLink(linkTarget, pressCallback)}
      style={styles.link}
    >
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { flexGrow: 1 } });
