/**
 * Builds the constant object from which views take colours, spacings, radii, fonts and the shadow.
 * Raw colours come first, the palette gives them names by role, and two spacing scales are nested
 * under `dimension`. Each constant reads the ones above it while the module loads, so their order
 * matters. `as const` keeps the keys and values literal, and the name types at the end are derived
 * from them.
 */
const colorValues = {
  /** Petrol, the brand: headings, buttons, icons. */
  color2: { hex: '#004C54' },
  /** Body text. */
  color3: { hex: '#22363A' },
  /** Light tint: information, lines, pressed fills. */
  color4: { hex: '#DFECED' },
  /** Cards, and text on filled buttons. */
  color5: { hex: '#FFFFFF' },
  color6: { hex: '#1A763C' },
  /** Honey: signs and bars, never text. */
  color7: { hex: '#BC7300' },
  color8: { hex: '#B3203F' },
  /** The ground behind everything. */
  color9: { hex: '#F1F5F5' },
  color10: { hex: '#5C6B6E' },
  color11: { hex: '#E3F3E7' },
  color12: { hex: '#FDF0D9' },
  color13: { hex: '#FBE6EA' },
} as const;

/**
 * Roles share the raw entries: a new hex for color7 changes `warning`, `colorAccent` and `yellow`
 * together.
 */
const palette = {
  ...colorValues,
  headline: colorValues.color2,
  text: colorValues.color3,
  background: colorValues.color5,
  backgroundPage: colorValues.color9,
  backgroundAlternative: colorValues.color9,
  backgroundInfo: colorValues.color4,
  backgroundSuccess: colorValues.color11,
  backgroundWarning: colorValues.color12,
  backgroundError: colorValues.color13,
  border: colorValues.color4,
  icon: colorValues.color2,
  cta: colorValues.color2,
  inactive: colorValues.color10,
  success: colorValues.color6,
  warning: colorValues.color7,
  error: colorValues.color8,
  colorAccent: colorValues.color7,
  yellow: colorValues.color7,
} as const;

const spacingNext = {
  xl: { value: 32 },
  l: { value: 24 },
  m: { value: 16 },
  s: { value: 12 },
  xs: { value: 8 },
  xxs: { value: 4 },
} as const;

/**
 * The same name differs between the scales: `xl` is 35 here and 32 in `spacingNext`. The named
 * places at the end use the new scale, so `boxPadding` is 12, not 15.
 */
const spacing = {
  spacingNext,
  // The older scale: the same names with other values. New views use `spacingNext`.
  xxxl: { value: 60 },
  xxl: { value: 50 },
  xl: { value: 35 },
  l: { value: 25 },
  m: { value: 20 },
  s: { value: 15 },
  xs: { value: 7 },
  xxs: { value: 5 },
  xxxs: { value: 5 },
  bottomH1: spacingNext.s,
  bottomH2: spacingNext.xs,
  bottomH3: spacingNext.xs,
  betweenModules: spacingNext.l,
  screenHorizontal: spacingNext.s,
  screenVertical: spacingNext.s,
  boxPadding: spacingNext.s,
} as const;

/**
 * Serves as both `fontSize` and `lineHeight`, so a change here moves both.
 */
const size = { xl: { value: 21 }, l: { value: 19 }, m: { value: 16 }, s: { value: 13 } } as const;

export const theme = {
  palette,
  dimension: {
    spacing,
    zIndex: {
      basis: 1000,
      sticky: 1100,
      fixed: 1200,
      tooltip: 1300,
      layerBackground: 1400,
      layer: 1450,
      notification: 1460,
    },
  },
  radius: { xl: { value: 22 }, l: { value: 14 }, m: { value: 6 }, s: { value: 4 }, xs: { value: 2 } },
  typography: {
    fontFamily: {
      light: 'DOVevorIZ-Light',
      normal: 'DOVevorIZ-Regular',
      medium: 'DOVevorIZ-Medium',
      bold: 'DOVevorIZ-Bold',
    },
    fontSize: size,
    lineHeight: size,
  },
  shadow: {
    shadowColor: colorValues.color2.hex,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
    elevation: 1,
  },
} as const;

/**
 * Covers raw names and roles alike: `color7` and `warning` are both valid.
 */
export type ColorName = keyof typeof palette;
/**
 * `spacingNext` is left out because it is a nested scale and has no `value` of its own.
 */
export type SpacingName = Exclude<keyof typeof spacing, 'spacingNext'>;
export type NextSpacingName = keyof typeof spacingNext;
export type SizeName = keyof typeof size;
export type FontName = keyof typeof theme.typography.fontFamily;
