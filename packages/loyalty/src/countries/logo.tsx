/*
 * Draws the logo of the loyalty programme that runs in the current country, at one fixed size and
 * centred in its parent.
 */
import { isPaybackCountry } from '@qv/core';
import { StyleSheet } from 'react-native';
import { AurelleLogo, PaybackLogo } from '../drawings/logos';
import { useCountry } from './countries';

export function Logo() {
  const Drawing = isPaybackCountry(useCountry()) ? PaybackLogo : AurelleLogo;
  return <Drawing width={140} height={100} style={styles.logo} />;
}

const styles = StyleSheet.create({ logo: { alignSelf: 'center' } });
