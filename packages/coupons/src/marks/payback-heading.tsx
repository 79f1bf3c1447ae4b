import { Text, type TextProps } from '@qv/design-system';
import { ensureA11y } from '../coupon/accessibility';
import { couponTheme } from '../coupon/theme';

interface PaybackHeadingProps extends Pick<TextProps, 'accessible' | 'numberOfLines' | 'style'> {
  children?: string;
  size?: number;
}

export function PaybackHeading({ children = '', size = 25, style, ...text }: PaybackHeadingProps) {
  const { palette, typography } = couponTheme;
  return (
    <Text
      {...text}
      accessibilityLabel={ensureA11y(children)}
      style={[
        { fontSize: size },
        style,
        { color: palette.coupon.payback.hex, fontFamily: typography.fontFamily.payback },
      ]}
    >
      {children}
    </Text>
  );
}
