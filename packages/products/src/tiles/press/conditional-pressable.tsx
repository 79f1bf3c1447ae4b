import { View } from 'react-native';
import { Pressable, type PressableProps } from '@qv/design-system';

interface ConditionalPressableProps extends PressableProps { renderPressable: boolean }

/** For a screen reader a tile is one button; for everybody else its parts answer to the finger on their own. */
export function ConditionalPressable({ renderPressable, style, children, ...pressable }: ConditionalPressableProps) {
  return renderPressable ? <Pressable {...pressable} style={style}>{children}</Pressable> : <View style={style}>{children}</View>;
}
