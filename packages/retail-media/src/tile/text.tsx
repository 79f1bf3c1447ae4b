/*
 * Draws the design system's text from web-style properties: size words become its letters, and
 * lengths with a unit become the plain numbers that React Native takes.
 */
import { Text as DesignSystemText, type TextProps } from '@qv/design-system';
import type { TextStyle } from 'react-native';

const SIDES = ['', 'Top', 'Right', 'Bottom', 'Left'];
/**
 * The empty side gives plain padding and margin, beside the names for the four sides.
 */
const LENGTHS = ['width', 'height', ...SIDES.flatMap(side => [`padding${side}`, `margin${side}`])];

type WebStyle = Record<string, unknown>;

export const mapSizeAttributeToNative = (size?: string) =>
  size === 'small' ? 's' : size === 'medium' ? 'm' : undefined;

/**
 * Parsing drops the unit and any fraction: '8px' gives 8 and '1.5rem' gives 1, while '10' has no
 * unit and stays text.
 */
export const mapSizeToNative = (size: unknown) =>
  typeof size === 'string' && /(rem|px)$/.test(size) ? Number.parseInt(size, 10) : size;

export const mapStyle = (style?: WebStyle): TextStyle | undefined =>
  style &&
  Object.fromEntries(
    Object.entries(style)
      .map(([name, value]) => [name, LENGTHS.includes(name) ? mapSizeToNative(value) : value])
      .filter(([, value]) => value !== undefined),
  );

interface WebTextProps extends Omit<TextProps, 'size' | 'style'> {
  qvId?: string;
  size?: string;
  style?: WebStyle;
}

/** The design system's text, for sizes and lengths as the web writes them. */
export const Text = ({ qvId, size, style, ...text }: WebTextProps) => (
  <DesignSystemText testID={qvId} size={mapSizeAttributeToNative(size)} style={mapStyle(style)} {...text} />
);
