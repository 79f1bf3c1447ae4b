/*
 * Opens a modal sheet at the bottom of the screen with a title, a button to finish and a scrolling
 * list of options. It holds no choice and has no switch for being open: the caller shows it by
 * rendering it and has to stop doing so in `onClose`. A tap on an option calls `onPick` and then
 * `onClose`; the button, a tap outside and the system's request to close call `onClose` alone.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useReducedMotion } from '../accessibility/settings';
import { Button } from '../button/button';
import { CheckIcon } from '../icons/glyphs';
import { layerStyle } from '../layer/layer-styles';
import { Modal } from '../layer/modal';
import { Pressable } from '../pressable/pressable';
import { Text } from '../text/text';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';
import type { SelectOption } from './select-option';

export interface OptionPickerProps {
  title?: string;
  /**
   * Keys or, without them, values have to be unique, because React tells the rows apart by them.
   */
  options: readonly SelectOption[];
  /**
   * Without a match no row is checked and the list isn't scrolled on opening.
   */
  value?: string;
  onPick: (option: SelectOption) => void;
  onClose: () => void;
}

/** A view of its own, because only below the modal are the insets those of its window. */
const HomeBarSpace = () => <View testID="home-bar-space" style={{ height: useSafeAreaInsets().bottom }} />;

/** A sheet with a short list; one tap chooses and closes. */
export function OptionPicker({ title, options, value, onPick, onClose }: OptionPickerProps) {
  const list = useRef<ScrollView>(null);
  // The sheet's limit follows the window: at a height of 800 it grows to 480 at most, and longer
  // lists scroll.
  const { height } = useWindowDimensions();
  const isMotionReduced = useReducedMotion();

  // The area behind the sheet is hidden from screen readers and the keyboard focus; for these the
  // button in the header closes the sheet.
  return (
    <Modal transparent animationType={isMotionReduced ? 'none' : 'fade'} onRequestClose={onClose}>
      <View style={styles.screen}>
        <Pressable
          accessible={false}
          aria-hidden
          focusable={false}
          disableRipple
          onPress={onClose}
          style={layerStyle('fadingContainer')}
        />
        <View accessibilityViewIsModal style={[layerStyle('innerContainer'), { maxHeight: height * 0.6 }]}>
          <View style={styles.header}>
            <Text weight="medium" color="headline" flex={1} accessibilityRole="header">
              {title}
            </Text>
            <Button kind="invisible" onPress={onClose}>
              {getTranslation('ds.dropdown.done')}
            </Button>
          </View>
          <ScrollView ref={list} accessibilityRole="radiogroup" accessibilityLabel={title}>
            {options.map(option => {
              // The chosen row scrolls the list once it is laid out. The sixth row of 48 starts at
              // 240, so the list moves to 240 - 2 * 48 = 144 and two rows stay visible above it.
              const isChosen = option.value === value;
              return (
                <Pressable
                  key={option.key ?? option.value}
                  accessibilityRole="radio"
                  accessibilityState={{ checked: isChosen }}
                  accessibilityLabel={option.accessibilityLabel ?? option.label}
                  // The choice so far comes into view, with some of its neighbours above it.
                  onLayout={
                    isChosen
                      ? event =>
                          list.current?.scrollTo({ y: event.nativeEvent.layout.y - 2 * ROW_HEIGHT, animated: false })
                      : undefined
                  }
                  onPress={() => {
                    // The pick is passed on before `onClose`, with which the caller takes this
                    // view away.
                    onPick(option);
                    onClose();
                  }}
                  style={styles.option}
                >
                  <Text flex={1} weight={isChosen ? 'medium' : 'normal'}>
                    {option.label}
                  </Text>
                  {isChosen && <CheckIcon width={20} height={20} />}
                </Pressable>
              );
            })}
            <HomeBarSpace />
          </ScrollView>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Shared by the rows' minimum height and the scroll offset, which have to agree.
 */
const ROW_HEIGHT = 48;
const {
  palette,
  dimension: {
    spacing: { spacingNext },
  },
} = theme;

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: spacingNext.xs.value,
    paddingLeft: spacingNext.m.value,
    borderBottomWidth: 1,
    borderColor: palette.border.hex,
  },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ROW_HEIGHT,
    paddingHorizontal: spacingNext.m.value,
    paddingVertical: spacingNext.xs.value,
  },
});
