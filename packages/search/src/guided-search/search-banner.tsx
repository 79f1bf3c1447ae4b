/*
 * Draws a guided search banner: a picture that fills the background, with a title and an optional
 * call to action over it. It reports being displayed once for each title it shows, and a press
 * opens the banner's link and is reported too. The measured layout decides how the picture is
 * fitted.
 */
import { applyCloudinaryTransformations, type ImageDerivative, Navigator, QvImageView } from '@qv/core';
import { ArrowRightIcon, Heading, NarrowColumn, Pressable, Text, theme } from '@qv/design-system';
import type { ComposingModuleProps } from '@qv/integration';
import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { trackGuidedSearchBannerClicked, trackGuidedSearchBannerDisplayed } from '../tracking/screen-events';
import type { GuidedSearchBanner } from './guided-search-result';

const PICTURE: ImageDerivative = { width: 800, crop: 'crop', gravity: 'xy_center', xCoordinate: 750 };
const ASPECT_RATIO = 160 / 37;

/**
 * The check for a picture stands outside Banner because hooks must not come after an early return;
 * without a template nothing is drawn or reported.
 */
export const SearchBanner = ({ moduleData }: ComposingModuleProps<GuidedSearchBanner>) =>
  moduleData?.data?.imageUrlTemplate ? <Banner banner={moduleData.data} /> : null;

function Banner({ banner }: { banner: GuidedSearchBanner }) {
  const { title, cta, link, imageUrlTemplate } = banner;
  const [uri] = applyCloudinaryTransformations(imageUrlTemplate, PICTURE);
  // Long words or large type make the banner higher than its picture, which then grows behind them.
  const [hasGrown, setHasGrown] = useState(false);
  // The measured view fills the banner, so its layout is the banner's size. At a width of 320 the
  // picture's own height is 320 / (160 / 37) = 74: a banner of 74 keeps 'contain', one of 90
  // switches to 'cover'. The extra 1 lets small rounding differences pass.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setHasGrown(layout.height > layout.width / ASPECT_RATIO + 1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a copy of the data with the same title is the same banner
  useEffect(() => trackGuidedSearchBannerDisplayed(banner), [title]);

  const follow = () => {
    Navigator.navigateToDeepLink(link);
    trackGuidedSearchBannerClicked(banner);
  };

  // The picture is positioned absolutely and adds no height. The empty leastHeight view holds the
  // banner open at the picture's proportions, and the words can only make it higher than that.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      throttleDuration={300}
      onPress={follow}
      style={styles.banner}
    >
      <View style={StyleSheet.absoluteFill} onLayout={measure}>
        <QvImageView uri={uri} resizeMode={hasGrown ? 'cover' : 'contain'} style={styles.picture} />
      </View>
      <View style={styles.leastHeight} />
      <NarrowColumn>
        <View style={styles.words}>
          <Heading kind="secondary">{title}</Heading>
          {cta ? (
            <View style={styles.callToAction}>
              <ArrowRightIcon width={13} height={13} />
              <Text color="color2" style={styles.shrinking}>
                {cta}
              </Text>
            </View>
          ) : null}
        </View>
      </NarrowColumn>
    </Pressable>
  );
}

const { m, xxs } = theme.dimension.spacing.spacingNext;

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'flex-start', backgroundColor: theme.palette.background.hex },
  picture: { width: '100%', height: '100%' },
  leastHeight: { width: '100%', aspectRatio: ASPECT_RATIO },
  // Pulled to the left, not laid on top: so they count for the banner's height.
  words: {
    width: '70%',
    marginLeft: '-100%',
    paddingTop: m.value,
    paddingLeft: m.value,
    paddingBottom: xxs.value,
    gap: xxs.value,
  },
  callToAction: { flexDirection: 'row', alignItems: 'center', gap: xxs.value },
  shrinking: { flexShrink: 1 },
});
