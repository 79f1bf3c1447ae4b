/*
 * A section with a pressable header that shows its children only while open. The open state lives
 * in the component and starts from a prop; the caller hears of presses but can't set the state
 * afterwards. That state picks the arrow, the accessibility state and whether the content is drawn
 * at all.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AngleDownIcon, AngleUpIcon } from '../icons/glyphs';
import { Pressable } from '../pressable/pressable';
import { Text } from '../text/text';
import { theme } from '../theme/theme';

export interface CollapsibleProps {
  /**
   * Shown only when there is no renderCustomHeader; given both, the title is not drawn.
   */
  title?: string;
  renderCustomHeader?: () => ReactNode;
  backgroundColorHeader?: string;
  isInitiallyExpanded?: boolean;
  /** Told at every press of the header whether the section was open before it. */
  onClick?: (wasExpanded: boolean) => void;
  children?: ReactNode;
}

export function Collapsible({
  title,
  renderCustomHeader,
  backgroundColorHeader,
  isInitiallyExpanded = false,
  onClick,
  children,
}: CollapsibleProps) {
  const [isExpanded, setIsExpanded] = useState(isInitiallyExpanded);
  const Angle = isExpanded ? AngleUpIcon : AngleDownIcon;
  // Within one press isExpanded keeps the value of the render the handler came from. The callback
  // therefore gets the old state even though it runs after the setter: false for the press that
  // opens.
  const toggle = () => {
    setIsExpanded(!isExpanded);
    onClick?.(isExpanded);
  };

  // Closing unmounts the children, so any state they hold is lost and they start afresh at the
  // next opening. A custom header is drawn inside the Pressable, beside the arrow, and so belongs
  // to the area that toggles.
  return (
    <View style={styles.section}>
      <Pressable
        accessibilityRole="button"
        accessibilityState={{ expanded: isExpanded }}
        onPress={toggle}
        style={[styles.header, { backgroundColor: backgroundColorHeader }]}
      >
        <View style={styles.title}>
          {renderCustomHeader ? (
            renderCustomHeader()
          ) : (
            <Text weight="medium" color="headline">
              {title}
            </Text>
          )}
        </View>
        <Angle width={20} height={20} />
      </Pressable>
      {isExpanded && <View style={styles.content}>{children}</View>}
    </View>
  );
}

/**
 * Must stay above the style sheet, which reads it as soon as the module loads.
 */
const { spacingNext } = theme.dimension.spacing;

const styles = StyleSheet.create({
  section: { borderBottomWidth: 1, borderColor: theme.palette.border.hex },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacingNext.xs.value,
    minHeight: 48,
    paddingVertical: spacingNext.xs.value,
    paddingHorizontal: spacingNext.s.value,
  },
  title: { flex: 1 },
  content: { paddingHorizontal: spacingNext.s.value, paddingBottom: spacingNext.s.value },
});
