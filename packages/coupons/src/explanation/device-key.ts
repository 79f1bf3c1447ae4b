/** Whatever the device holds under this key, the explanation has been shown there. */
export const ALREADY_SHOWN_KEY = 'couponStoererExplanationLayerAlreadyShown';
