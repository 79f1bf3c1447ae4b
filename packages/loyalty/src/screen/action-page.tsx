/*
 * Lays out a page whose content scrolls while its single button stays below, outside the scrolling
 * part. The caller supplies the heading, the content and the action; the page keeps no state.
 */
import { Button, Heading, theme, View } from '@qv/design-system';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Logo } from '../countries/logo';

interface ActionPageProps {
  heading: string;
  /**
   * Serves as the visible label and as the accessibility label, so tests and screen readers find
   * the button by this text.
   */
  buttonText: string;
  onPress: () => void;
  children: ReactNode;
}

/** The programme's logo and a few words at the top, and the one thing to do at the bottom. */
export function ActionPage({ heading, buttonText, onPress, children }: ActionPageProps) {
  return (
    <View noPadding styles={styles.page}>
      <ScrollView contentContainerStyle={styles.top}>
        <Logo />
        <View>
          <Heading style={styles.heading}>{heading}</Heading>
        </View>
        <View>{children}</View>
      </ScrollView>
      <View styles={styles.bottom}>
        <Button accessibilityLabel={buttonText} onPress={onPress}>
          {buttonText}
        </Button>
      </View>
    </View>
  );
}

const { spacingNext } = theme.dimension.spacing;

/**
 * `flex: 1` lets the page fill the height, which leaves the scroll view the room above the button.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.palette.backgroundPage.hex },
  top: { paddingVertical: spacingNext.l.value, gap: spacingNext.m.value },
  heading: { textAlign: 'center' },
  bottom: { paddingVertical: spacingNext.s.value },
});
