import { Button } from '@qv/design-system';
import { useCartDispatch } from '../store/provider';
import { t } from '../texts/translations';
import { goToCheckout } from './go-to-checkout';

export function CheckoutButton({ disabled }: { disabled: boolean }) {
  const dispatch = useCartDispatch();
  const label = t('cart.checkout.button');
  return (
    <Button accessibilityLabel={label} disabled={disabled} onPress={() => dispatch(goToCheckout)}>
      {label}
    </Button>
  );
}
