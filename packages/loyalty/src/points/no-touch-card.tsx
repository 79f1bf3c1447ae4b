import { cardShadow, theme } from '@qv/design-system';
import type { ReactNode } from 'react';
import {
  ImageBackground,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';

interface NoTouchCardProps {
  children?: ReactNode;
  backgroundImage?: ImageSourcePropType;
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** Looks like a `Card`, and leaves every press to what is in it. */
export function NoTouchCard({ children, backgroundImage, testID, style }: NoTouchCardProps) {
  return (
    <View style={style}>
      <View testID={testID} style={styles.surface}>
        <ImageBackground source={backgroundImage} style={styles.content} imageStyle={styles.picture}>
          {children}
        </ImageBackground>
      </View>
    </View>
  );
}

const borderRadius = theme.radius.s.value;

const styles = StyleSheet.create({
  surface: { borderRadius, backgroundColor: theme.palette.color5.hex, ...cardShadow },
  // Clipped on a view of its own: on iOS a view that clips casts no shadow.
  content: { flexDirection: 'row', overflow: 'hidden', borderRadius, padding: theme.dimension.spacing.s.value },
  // A packaged picture would keep the size of its file.
  picture: { width: undefined, height: undefined },
});
