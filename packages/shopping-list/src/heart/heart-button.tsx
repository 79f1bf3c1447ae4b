/*
 * Draws the heart as a button whose icon and spoken label both follow isFilled, while size,
 * disabled and onPress go through unchanged.
 */
import { Button, type ButtonProps, HeartIcon, HeartStrokeIcon } from '@qv/design-system';
import { useButtonTranslation } from '../texts/translations';

/**
 * Kept outside the component, so the button gets the same function at each draw.
 */
const FilledHeart = () => <HeartIcon width={30} height={30} />;
const EmptyHeart = () => <HeartStrokeIcon width={30} height={30} />;

interface HeartButtonProps extends Pick<ButtonProps, 'size' | 'disabled' | 'onPress'> {
  isFilled?: boolean;
}

export function HeartButton({ isFilled = false, ...button }: HeartButtonProps) {
  const { t } = useButtonTranslation();
  return (
    <Button
      {...button}
      kind="invisible"
      testID="shoppinglist_heart"
      icon={isFilled ? FilledHeart : EmptyHeart}
      accessibilityLabel={t(
        isFilled ? 'shoppinglistHeart.tooltips.removeFromShoppingList' : 'shoppinglistHeart.tooltips.addToShoppingList',
      )}
    />
  );
}
