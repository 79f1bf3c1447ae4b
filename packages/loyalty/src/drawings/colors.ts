/** The operator's own colours: they stay, whatever the theme says. */
export const DARK_BLUE = '#002878';
export const PAYBACK_BLUE = '#003eb0';
export const WHITE = '#ffffff';
