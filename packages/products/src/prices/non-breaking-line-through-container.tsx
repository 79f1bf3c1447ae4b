import { Text } from '@qv/design-system';
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

/** A former price within a line of text. Large letters get a line of their own, so that the price isn't broken. */
export function NonBreakingLineThroughContainer({ children }: { children?: ReactNode }) {
  const { fontScale } = useWindowDimensions();
  return (
    <>
      {fontScale > 1 && '\n'}
      <Text size="s" textDecorationLine="line-through">
        {children}
      </Text>
    </>
  );
}
