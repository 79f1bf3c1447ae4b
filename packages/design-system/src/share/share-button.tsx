/*
 * Draws an icon button that opens the share sheet. What remains after the button's own props are
 * taken out goes to `share` as its options.
 */
import { Button, type ButtonProps } from '../button/button';
import { ShareIcon } from '../icons/glyphs';
import { theme } from '../theme/theme';
import { type ShareOptions, share } from './share';

export interface ShareButtonProps
  extends ShareOptions,
    Pick<ButtonProps, 'accessibilityLabel' | 'size' | 'style' | 'testID'> {
  /** Called on every press, before the share sheet has answered. */
  onPress?: () => void;
}

/**
 * Stands outside the component, as a new function at every render would mount the icon anew.
 */
const Glyph = () => <ShareIcon width={29} height={29} color={theme.palette.color2.hex} />;

export function ShareButton({ accessibilityLabel, size, style, testID, onPress, ...options }: ShareButtonProps) {
  const press = () => {
    void share(options);
    onPress?.();
  };
  return <Button kind="invisible" icon={Glyph} onPress={press} {...{ accessibilityLabel, size, style, testID }} />;
}
