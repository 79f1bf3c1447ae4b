import { theme } from '@qv/design-system';

/** The design system's theme, with the colours and the type of the coupon programmes. */
export const couponTheme = {
  ...theme,
  palette: {
    ...theme.palette,
    coupon: {
      payback: {
        hex: '#003eb0',
        background: { hex: '#f2f2f2' },
        button: {
          pressed: { hex: '#3d6dc2' },
          disabled: { hex: '#a8a8af' },
          postRedemption: { hex: '#c80a0a', pressed: { hex: '#f7280c' } },
          golden: { hex: '#caa02a', pressed: { hex: '#dcb855' } },
        },
      },
      qv: { background: { hex: '#e3f6fc' } },
      lumeno: { background: { hex: '#fff4e0' } },
    },
    ios: { tab: { background: { hex: '#ededef' } } },
  },
  typography: { ...theme.typography, fontFamily: { ...theme.typography.fontFamily, payback: 'PAYBACK-Light' } },
} as const;
