/*
 * Shows a title and any content in a box above a dimmed window, inside a modal that the parent
 * opens and closes. The component's only own state is the measured height of the box: the first
 * drawing reckons with 0, `onLayout` reports the real height, and the next drawing lifts the box
 * if it would not fit. Backdrop and box form one pressable, so a press on either asks the parent
 * to close.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useReducedMotion } from '../accessibility/settings';
import { Modal } from '../layer/modal';
import { Pressable } from '../pressable/pressable';
import { Heading } from '../text/heading';
import { getTranslation } from '../texts/translations';
import { theme } from '../theme/theme';

export interface TooltipProps {
  open?: boolean;
  /** The customer wants the tooltip gone: the parent sets `open` to false. */
  closeLayer: () => void;
  title?: string;
  children?: ReactNode;
  /** The top edge of the box, measured from the top of the window; the box rises where it would not fit below. */
  verticalPosition?: number;
}

export function Tooltip({ open = false, closeLayer, title, children, verticalPosition }: TooltipProps) {
  const reducedMotion = useReducedMotion();
  const [boxHeight, setBoxHeight] = useState(0);
  // In a window 800 high, a box of 100 may start at 800 - 32 - 100 = 668 at the lowest. The 0
  // keeps a box that is taller than the window from starting above it.
  const lowestTop = Math.max(0, useWindowDimensions().height - xl.value - boxHeight);
  // `&&` passes undefined and 0 through: undefined keeps the usual place, while 0 is a real
  // position at the very top.
  const top = verticalPosition && Math.min(verticalPosition, lowestTop);
  return (
    <Modal transparent visible={open} animationType={reducedMotion ? 'none' : 'fade'} onRequestClose={closeLayer}>
      <Pressable
        accessibilityRole="button"
        accessibilityHint={getTranslation('ds.layer.closeButton')}
        disableRipple
        onPress={closeLayer}
        style={styles.dimmed}
      >
        <View
          testID="design-system-tooltip"
          style={getModalStyle(top)}
          onLayout={event => setBoxHeight(event.nativeEvent.layout.height)}
        >
          {title ? (
            <View style={styles.part}>
              <Heading kind="tertiary">{title}</Heading>
            </View>
          ) : null}
          {children ? <View style={styles.part}>{children}</View> : null}
        </View>
      </Pressable>
    </Modal>
  );
}

const getModalStyle = (top: number | undefined) => (top === undefined ? styles.box : [styles.box, { top }]);

/**
 * Must stay above `styles`, which reads these values while the module loads.
 */
const { xl, m, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  dimmed: { flex: 1, backgroundColor: 'rgba(0,0,0,0.2)' },
  box: {
    position: 'absolute',
    top: 60,
    left: xl.value,
    right: xl.value,
    padding: m.value,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.palette.color5.hex,
    borderRadius: theme.radius.m.value,
  },
  part: { alignItems: 'center', marginTop: xxs.value },
});
