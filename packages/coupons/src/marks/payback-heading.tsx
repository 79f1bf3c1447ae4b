import { Text, type TextProps } from '@qv/design-system';
import { ensureA11y } from '../coupon/accessibility';
import { couponTheme } from '../coupon/theme';

interface PaybackHeadingProps extends Pick<TextProps, 'accessible' | 'numberOfLines' | 'style'> {
  children?: string;
  size?: number;
}

// The weight is for a phone that lacks the type: what stands in is light too.
const paybackType = {
  color: couponTheme.palette.coupon.payback.hex,
  fontFamily: couponTheme.typography.fontFamily.payback,
  fontWeight: '300',
} as const;

export function PaybackHeading({ children = '', size = 25, style, ...text }: PaybackHeadingProps) {
  return (
    <Text {...text} accessibilityLabel={ensureA11y(children)} style={[{ fontSize: size }, style, paybackType]}>
      {children}
    </Text>
  );
}
