/*
 * Lays out a loaded receipt as one scrolling page: totals and download first, then products,
 * address and price legend. The second half sits in a part of its own, so an error while drawing
 * it leaves the first half standing.
 */
import { SafePart } from '@qv/core';
import { theme, View } from '@qv/design-system';
import { getPriceLegend } from '@qv/integration';
import { errorBoundariesContext } from '@qv/order-history';
import { ScrollView, StyleSheet } from 'react-native';
import type { EBon } from '../receipt/ebon';
import { AddressSection } from './address';
import { DownloadButton } from './download-button';
import { ProductInfoView } from './products';
import { Spacer } from './spacer';
import { BenefitsField, EBonHeader } from './totals';

const errorContext = { ...errorBoundariesContext, service: 'ebon' };

export function EBonDetails({ eBon }: { eBon: EBon }) {
  // May be nothing, hence the check below. It is drawn inside the safe part, where its errors are
  // caught.
  const PriceLegend = getPriceLegend();
  // Used twice: below the products, and alone in their place when they fail.
  const address = <AddressSection eBon={eBon} />;
  return (
    <ScrollView style={styles.page}>
      <View>
        <EBonHeader eBon={eBon} />
        <Spacer />
        <BenefitsField eBon={eBon} />
        {eBon.hasDownloadableReceipt && (
          <>
            <Spacer />
            <DownloadButton eBon={eBon} />
          </>
        )}
        <Spacer />
      </View>
      <SafePart errorContext={errorContext} fallback={address}>
        <ProductInfoView eBon={eBon} />
        {address}
        <Spacer />
        {PriceLegend && <PriceLegend />}
      </SafePart>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.palette.background.hex } });
