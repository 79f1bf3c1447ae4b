import { Pressable, type PressableProps } from '@qv/design-system';
import { View } from 'react-native';

interface ConditionalPressableProps extends PressableProps {
  renderPressable: boolean;
}

/** Something that can't always be pressed: where a screen reader makes one button of a tile, its parts are none. */
export function ConditionalPressable({ renderPressable, style, children, ...pressable }: ConditionalPressableProps) {
  return renderPressable ? (
    <Pressable {...pressable} style={style}>
      {children}
    </Pressable>
  ) : (
    <View style={style}>{children}</View>
  );
}
