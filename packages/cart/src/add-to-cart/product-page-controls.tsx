import { connect, getStore, StoreProvider, useOpenedScreen } from '@qv/core';
import { NumberStepper, toNumberStepperOptions } from '@qv/design-system';
import { type FoundProduct, useAvailability } from '@qv/integration';
import { useEffect, useState } from 'react';
import { AddToCartButtonLarge } from './add-to-cart-button';
import { getChosenQuantity, UPDATE_QUANTITY_FOR_WOB } from './chosen-quantity';

interface Props {
  product: FoundProduct;
}

const ConnectedButton = connect((state, { product }: Props) => ({
  product,
  quantity: getChosenQuantity(state, product.wob),
}))(AddToCartButtonLarge);

/** Reads the store that the stepper writes, whichever store stands around it. */
export const AddChosenQuantityButton = ({ product }: Props) => (
  <StoreProvider store={getStore()}>
    <ConnectedButton product={product} />
  </StoreProvider>
);

export function QuantitySelection({ product: { wob } }: Props) {
  const { isPurchasable = false, quantitySelection } = useAvailability(wob);
  const { isVisible } = useOpenedScreen();
  // The quantities come a moment after the page: until then the remembered one must not be lost.
  const [wished, setWished] = useState(() => getChosenQuantity(getStore()?.getState(), wob));
  const offered = quantitySelection?.length ? quantitySelection : [1];
  const shown = offered.includes(wished) ? wished : offered[0];

  // The button adds what the stepper shows, also after another page of the same article has covered this one.
  useEffect(() => {
    if (isPurchasable && isVisible) getStore()?.dispatch({ type: UPDATE_QUANTITY_FOR_WOB, wob, quantity: shown });
  }, [wob, shown, isPurchasable, isVisible]);

  return (
    <NumberStepper
      key={offered.join()}
      options={toNumberStepperOptions(offered)}
      initialValue={shown}
      disabled={!isPurchasable}
      onChange={setWished}
    />
  );
}
