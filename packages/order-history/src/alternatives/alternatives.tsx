/*
 * Offers replacements for an article behind a button that shows and hides them. The slider exists
 * only while it is shown, so the request starts with the press and not with the order's screen. It
 * then passes from the loading sign to either an error text or one tile for each article number.
 */
import { useLoad } from '@qv/core';
import { Button, Loading, Slider, Text, theme, View } from '@qv/design-system';
import { getPurchaseHistoryAlternativesTile } from '@qv/integration';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../texts/alternatives/translations';
import { fetchAlternativeProducts } from './fetch-alternative-products';

export function AlternativesSlider({ wob }: { wob: number }) {
  // The article number is the dependency, so another article loads its own alternatives.
  const { data: wobs, loading } = useLoad(() => fetchAlternativeProducts(wob), [wob]);
  // The tile is supplied through the integration package and can be absent; the slides then stay
  // empty.
  const Tile = getPurchaseHistoryAlternativesTile();
  if (loading) return <Loading style={styles.loading} />;
  // A failed request and an empty list end in the same text. Loading has to be ruled out first, or
  // the error would show while the answer is still on its way.
  if (!wobs?.length)
    return (
      <Text kind="error" testID="account-alternative-slider-error">
        {t('alternatives.error')}
      </Text>
    );
  return (
    <Slider
      items={wobs}
      slidesPerView={1.25}
      styles={{ innerContainerStyle: styles.slides }}
      renderItem={other => Tile && <Tile wob={other} />}
    />
  );
}

/** Stands under an article that the shop no longer offers. */
export function Alternatives({ wob }: { wob: number }) {
  // Hiding removes the slider together with what it loaded.
  const [isShown, setIsShown] = useState(false);
  const label = t(isShown ? 'alternatives.hide' : 'alternatives.show');
  return (
    <View>
      <Button
        kind="secondary"
        testID="account-alternatives-button"
        accessibilityLabel={label}
        onPress={() => setIsShown(!isShown)}
        style={styles.button}
      >
        {label}
      </Button>
      {isShown && <AlternativesSlider wob={wob} />}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { marginBottom: theme.dimension.spacing.spacingNext.s.value },
  loading: { backgroundColor: 'transparent' },
  slides: { gap: theme.dimension.spacing.spacingNext.xs.value },
});
