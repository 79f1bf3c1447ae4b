/*
 * Shows a coupon's terms in a layer whose visibility the caller owns. The state hook hands out the
 * flag together with the two callbacks that change it, and the component takes the flag and the
 * closing callback back as props, so a view can put its own opening button anywhere. The terms
 * come in as children, which leaves the layer independent of the kind of coupon.
 */
import { useToggleState } from '@qv/core';
import { Layer, LayerContent, LayerHeader } from '@qv/design-system';
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

/**
 * Names the three positions of the toggle's tuple. `open` and `closeLayer` match the props of
 * `CouponDetailsLayer`, while `openLayer` is for whatever the customer presses in the view.
 */
export function useCouponDetailsLayerState(initialOpen: boolean) {
  const [open, openLayer, closeLayer] = useToggleState(initialOpen);
  return { open, openLayer, closeLayer };
}

interface CouponDetailsLayerProps {
  open: boolean;
  closeLayer: () => void;
  children?: ReactNode;
}

/** A coupon's terms, without leaving the product page. */
export function CouponDetailsLayer({ open, closeLayer, children }: CouponDetailsLayerProps) {
  // The layer keeps no state of its own: `onClose` only reports the wish to close, and it stays
  // until the caller passes `open` as false. The headline is a single space, so no title is shown,
  // and the terms bring their own headings. Long terms scroll inside the content.
  return (
    <Layer open={open} onClose={closeLayer} isDynamicHeight>
      <LayerHeader headline=" " />
      <LayerContent>
        <ScrollView>{children}</ScrollView>
      </LayerContent>
    </Layer>
  );
}
