/*
 * Draws the red-button side of a swiped row: an icon and, if wanted, its text, sliding in as the
 * row moves out. The outer component picks text and colours and hands them to a general button,
 * which follows the animated offset. A press and a screen reader's tap end in the same handler,
 * which the row supplies.
 */
import { CrossIcon, Text, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useLocale } from '../config/global-config';
import { getCommonText } from '../texts/common';
import type { Offset } from './swipeable-item';

interface SwipeActionButtonProps {
  /**
   * Moves the button to the right by this much: with a width of 120, a row pulled to -30 gives 90,
   * and a fully open one gives 0.
   */
  trans: Offset;
  onPress: () => void;
  width: number;
  bgColor: string;
  /**
   * Names the button even when no text is drawn in it.
   */
  accessibilityLabel: string;
  children: ReactNode;
  testID?: string;
}

function SwipeActionButton({
  trans,
  onPress,
  width,
  bgColor,
  accessibilityLabel,
  children,
  testID,
}: SwipeActionButtonProps) {
  return (
    // The button's place lies over the end of a closed row, whose presses must get through.
    <View style={{ width }} pointerEvents="box-none">
      <Animated.View style={[styles.fill, { transform: [{ translateX: trans }] }]}>
        <Pressable
          testID={testID}
          accessibilityRole="button"
          accessibilityLabel={accessibilityLabel}
          onPress={onPress}
          onAccessibilityTap={onPress}
          style={[styles.fill, styles.content, { backgroundColor: bgColor }]}
        >
          {children}
        </Pressable>
      </Animated.View>
    </View>
  );
}

interface DeleteActionButtonProps {
  showText?: boolean;
  /** How far the button is still out of sight. */
  trans: Offset;
  /**
   * Called for every press; holding back repeated ones while a removal runs is left to the caller.
   */
  deleteCloseHandler: () => void;
  /**
   * Must equal the distance that the row opens, or the button would be cut off or leave a gap.
   */
  width: number;
}

export function DeleteActionButton({ showText = true, trans, deleteCloseHandler, width }: DeleteActionButtonProps) {
  // A list doesn't draw its rows anew for another language.
  useLocale();
  // Looked up at each drawing, since a text kept outside the component would stay in the old
  // language. Its line breaks suit the narrow button, and the label turns them into spaces.
  const text = getCommonText('removeProduct');
  const { color5, color8 } = theme.palette;
  return (
    <SwipeActionButton
      testID="delete-action-button-testid"
      accessibilityLabel={text.replace(/\s+/g, ' ')}
      trans={trans}
      width={width}
      bgColor={color8.hex}
      onPress={deleteCloseHandler}
    >
      <CrossIcon width={40} height={40} color={color5.hex} />
      {showText && (
        <Text accessible={false} size="s" weight="medium" color="color5" style={styles.text}>
          {text}
        </Text>
      )}
    </SwipeActionButton>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { alignItems: 'center', justifyContent: 'center' },
  text: { marginTop: 10, marginBottom: 3, textAlign: 'center' },
});
