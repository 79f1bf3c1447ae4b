import { Dimensions } from 'react-native';

const MINIMUM_DISPLAY_WIDTH = 360;

/** How many circles fit side by side on this phone. */
export const getNumberOfCells = () => (Dimensions.get('screen').width > MINIMUM_DISPLAY_WIDTH ? 4 : 3);

/** The my-products teaser asks for so many products, and doesn't show with fewer. */
export const AMOUNT_MY_PRODUCTS = getNumberOfCells();
