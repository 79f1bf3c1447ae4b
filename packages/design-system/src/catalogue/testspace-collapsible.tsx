/*
 * A section with a pressable header that folds its content by animating a height. The content
 * stays mounted and is measured by its own layout, while one animated value between 0 and 1 drives
 * both the height of the fold and the turn of the arrow. A press flips the open state, an effect
 * then sends the animated value to its new end, and the fold follows without further renders.
 * Closed content is clipped and marked as hidden for accessibility, not removed.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useReducedMotion } from '../accessibility/settings';
import { AngleDownIcon } from '../icons/glyphs';
import { Pressable } from '../pressable/pressable';
import { Shadow } from '../shadow/shadow';
import { Text } from '../text/text';
import { theme } from '../theme/theme';

const { screenHorizontal, xs, s } = theme.dimension.spacing;
const ROUND = theme.radius.l.value;

interface TestspaceCollapsibleProps {
  title: string;
  children?: ReactNode;
  /** Told at every press of the header whether the section was open before it. */
  onClick?: (wasOpen: boolean) => void;
  isInitiallyExpanded?: boolean;
  backgroundColor?: string;
  marginBottom?: number;
  contentPadding?: number;
}

/** A section whose content is there from the start, so that an example keeps its state while it is folded away. */
export function TestspaceCollapsible({
  title,
  children,
  onClick,
  isInitiallyExpanded = false,
  backgroundColor = theme.palette.color5.hex,
  marginBottom = 0,
  contentPadding = screenHorizontal.value,
}: TestspaceCollapsibleProps) {
  // The prop counts only at mount; later changes to it don't open or close the section.
  const [isOpen, setIsOpen] = useState(isInitiallyExpanded);
  // Stays 0 until the first layout reports a height, so an open section has no visible content
  // before that. Later layouts update it, and the fold grows or shrinks with its content.
  const [contentHeight, setContentHeight] = useState(0);
  // Kept in state so that one value outlives all renders; a new one each time would lose the
  // running animation. It starts at 0 even for a section that is open at first, which therefore
  // unfolds after mounting.
  const [progress] = useState(() => new Animated.Value(0));
  // With reduced motion the change still goes through the animation, but takes no time.
  const duration = useReducedMotion() ? 0 : 200;

  // Starts from wherever the value stands, so a press halfway through turns the movement round
  // instead of jumping to an end.
  useEffect(() => {
    // Heights can't be animated by the native driver.
    Animated.timing(progress, { toValue: isOpen ? 1 : 0, duration, useNativeDriver: false }).start();
  }, [isOpen, progress, duration]);

  const toggleCollapse = () => {
    onClick?.(isOpen);
    setIsOpen(!isOpen);
  };
  // While open, the content joins the header from below, so the header's lower corners are square;
  // closed, the header is the whole card and all four are round.
  const bottomCorner = isOpen ? 0 : ROUND;

  // A margin of 0 is falsy and becomes -1, so sections without a margin overlap by one unit. The
  // fold's height is progress times measured height: with content 300 high, a progress of 0.5
  // shows 150.
  return (
    <Shadow style={{ borderRadius: ROUND, backgroundColor, marginBottom: marginBottom || -1 }}>
      <View style={styles.clip}>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: isOpen }}
          borderTopLeftRadius={ROUND}
          borderTopRightRadius={ROUND}
          borderBottomLeftRadius={bottomCorner}
          borderBottomRightRadius={bottomCorner}
          onPress={toggleCollapse}
          style={styles.header}
        >
          <Text weight="medium" color="color2" style={styles.title}>
            {title}
          </Text>
          <Animated.View
            style={[
              styles.arrow,
              {
                transform: [{ rotate: progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] }) }],
              },
            ]}
          >
            <AngleDownIcon width={20} height={20} />
          </Animated.View>
        </Pressable>
        <Animated.View
          accessibilityState={{ expanded: isOpen }}
          aria-hidden={!isOpen}
          style={[styles.fold, { height: Animated.multiply(progress, contentHeight) }]}
        >
          <View
            onLayout={event => setContentHeight(event.nativeEvent.layout.height)}
            style={[styles.content, { paddingHorizontal: contentPadding }]}
          >
            {children}
          </View>
        </Animated.View>
      </View>
    </Shadow>
  );
}

/**
 * The absolute position of the content is what makes measuring work: it leaves the flow, so its
 * height doesn't depend on the fold, which may be 0 high at that moment.
 */
const styles = StyleSheet.create({
  clip: { overflow: 'hidden', borderRadius: ROUND },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 54,
    paddingVertical: xs.value,
  },
  title: { flexShrink: 1, marginHorizontal: screenHorizontal.value, lineHeight: 24 },
  arrow: { width: 20, marginRight: screenHorizontal.value },
  fold: { overflow: 'hidden' },
  // At its own height, whatever is shown of it.
  content: { position: 'absolute', top: 0, left: 0, right: 0, paddingBottom: s.value },
});
