import { LayoutAnimation } from 'react-native';

/** Lets the coupons glide to their places at the next change of the layout. */
export const doAnimation = () =>
  LayoutAnimation.configureNext({ duration: 200, update: { type: 'easeInEaseOut', property: 'scaleXY' } });
