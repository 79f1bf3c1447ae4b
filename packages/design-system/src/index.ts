export { useReducedMotion } from './motion/reduced-motion';
export { changeDesignSystemLanguage } from './texts/translations';
export { type ColorName, type FontName, type NextSpacingName, type SizeName, type SpacingName, theme } from './theme/theme';
