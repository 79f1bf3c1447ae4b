/*
 * Draws a line one unit high across its parent; the margins passed in are its only settings.
 */
import { theme } from '@qv/design-system';
import { View } from 'react-native';

type Margins = { [side in 'marginTop' | 'marginLeft' | 'marginRight' | 'marginBottom']?: number };

export const Divider = (margins: Margins) => (
  <View style={[{ alignSelf: 'stretch', height: 1, backgroundColor: theme.palette.color3.hex }, margins]} />
);
