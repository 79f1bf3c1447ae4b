/*
 * Keeps siblings apart with a square, in rows and columns alike.
 */
import { theme } from '@qv/design-system';
import { View, type ViewProps } from 'react-native';

interface SpacerProps extends Pick<ViewProps, 'children' | 'testID'> {
  size?: number;
}

/**
 * The style follows the spread, so `size` decides.
 */
export const Spacer = ({ size = theme.dimension.spacing.s.value, ...view }: SpacerProps) => (
  <View {...view} style={{ width: size, height: size }} />
);
