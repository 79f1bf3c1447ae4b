import { CrossIcon, Pressable, type PressableProps } from '@qv/design-system';
import { StyleSheet } from 'react-native';

export function CloseButton(props: Pick<PressableProps, 'accessibilityLabel' | 'onPress' | 'testID'>) {
  return (
    <Pressable {...props} accessibilityRole="button" borderRadius={22} style={styles.touchArea}>
      <CrossIcon />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // As large as a finger, without moving the cross away from the edge.
  touchArea: {
    width: 44,
    height: 44,
    marginVertical: -10,
    marginRight: -10,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
