/*
 * Draws a banner as one pressable link with words beside an optional picture, and reports when it
 * is seen or pressed. The measured size feeds back into the choice of picture, and the same layout
 * event drives the seen tracking. Footnotes are resolved once and used for both the visible text
 * and the accessibility label. The view type and the padding of the surrounding layout together
 * decide how far the banner and its words are inset.
 */
import { useSeen } from '@qv/core';
import { ArrowRightIcon, Heading, View as InsetView, NarrowColumn, theme } from '@qv/design-system';
import { useContext } from 'react';
import { type LayoutChangeEvent, StyleSheet, useWindowDimensions, View } from 'react-native';
import { NotedText } from '../footnotes/noted-text';
import { type ContentFootnote, convertFootnotes, useFootnotes } from '../footnotes/use-footnotes';
import { ContentLayoutContext } from '../page/layout-context';
import type { ContentModuleNode, PictureSet } from '../service/records';
import { getAccessibilityLabel } from '../teasers/accessibility-label';
import { Card } from '../teasers/card';
import { useComponentSize } from '../teasers/component-size';
import { type Place, toTeaserRecord, trackTeaser } from '../teasers/track-teaser';
import { WrappedLink } from '../teasers/wrapped-link';
import { BANNER_IMAGE_1_X_DIMENSIONS, type BannerPictures, CornerPicture, getImageDimensions } from './banner-picture';

export const CARDLOOK = 'Cardlook';

export interface BannerData {
  headline?: string;
  subHeadline?: string;
  bannerImages?: { data: BannerPictures };
  images?: { data: PictureSet };
  backgroundColor?: string;
  linkTarget?: string;
  viewtype?: string;
  contentId?: string;
  contentVersion?: number;
  footnotes?: readonly ContentFootnote[];
}

interface BannerProps extends Place {
  item: ContentModuleNode<BannerData>;
  /** What analytics call a banner that was pressed; one that was seen is always a "Banner". */
  contentType?: string;
}

/**
 * Banner images win over the general ones. The fixed dimensions are spread last because they must
 * replace the chosen file's own size. Without banner images the big landscape picture keeps its
 * size, and if that is missing too the banner has no picture.
 */
const getCornerPicture = ({ bannerImages, images }: BannerData, width: number) =>
  bannerImages
    ? { ...getImageDimensions(bannerImages.data, width), ...BANNER_IMAGE_1_X_DIMENSIONS }
    : images?.data.landscape?.big;

/** A coloured stage with a few words at the left and a picture at the right. Without the card look it runs from edge to edge. */
export function Banner({ item: { data }, contentType = 'Banner', ...place }: BannerProps) {
  const { headline, subHeadline, backgroundColor, linkTarget } = data;
  const { isPadded } = useContext(ContentLayoutContext);
  const window = useWindowDimensions();
  const [size, storeSize] = useComponentSize();
  const footnotes = useFootnotes(data.footnotes);
  // Both kinds of event share the banner's data and place and differ in the type, so a banner in a
  // slider is seen as "Banner" but pressed as "BannerSlider".
  const track = (kind: 'click' | 'seen', type: string) => trackTeaser(kind, toTeaserRecord(data, place, type));
  const { ref, onLayout: measure } = useSeen(0.8, () => track('seen', 'Banner'));
  // A view takes a single onLayout handler, so this one serves both the stored size and the seen
  // hook. Dropping either call would stop the picture from following the real width or the hook
  // from measuring.
  const onLayout = (event: LayoutChangeEvent) => {
    storeSize(event);
    measure();
  };

  const isCard = data.viewtype === CARDLOOK;
  // Until a layout has been stored the window's width stands in, so a narrow card may switch to
  // another picture after its first layout.
  const picture = getCornerPicture(data, size?.width ?? window.width);
  // The label must be a string for the footnotes to be converted, even when the banner has no
  // words.
  const label = getAccessibilityLabel(headline, subHeadline) ?? '';
  // The outer inset applies just to a card in a padded layout. A flat banner in a padded layout
  // runs to the edges, but its words get a left margin instead. In an unpadded layout neither is
  // added.
  return (
    <InsetView noPadding={!isCard || !isPadded} styles={styles.fill}>
      <View ref={ref} onLayout={onLayout} style={styles.fill} testID="content-banner-container">
        <Card isFlat={!isCard} style={{ backgroundColor }}>
          <WrappedLink
            linkTarget={linkTarget}
            pressCallback={() => track('click', contentType)}
            accessibilityLabel={convertFootnotes(label, footnotes)}
          >
            <View style={[styles.stage, picture && styles.stageWithPicture]}>
              {picture && <CornerPicture {...picture} />}
              <NarrowColumn>
                <View style={[picture && styles.besidePicture, !isCard && isPadded && styles.plainWords]}>
                  {!!headline && <Heading kind="tertiary">{headline}</Heading>}
                  {!!subHeadline && (
                    <View style={[styles.subHeadline, !!headline && styles.belowHeadline]}>
                      <ArrowRightIcon size={ARROW} style={styles.arrow} testID="stage-teaser-small-headline-arrow" />
                      <NotedText
                        text={subHeadline}
                        footnotes={footnotes}
                        color="color2"
                        style={styles.subHeadlineText}
                      />
                    </View>
                  )}
                </View>
              </NarrowColumn>
            </View>
          </WrappedLink>
        </Card>
      </View>
    </InsetView>
  );
}

/**
 * Used for the icon's size and for its top margin, (18 - 13) / 2 = 2.5, so the two change
 * together.
 */
const ARROW = 13;
const { boxPadding, xxs, xs, s } = theme.dimension.spacing;
/**
 * The picture is positioned absolutely and adds no height, hence the minimum of 160 for a stage
 * that has one. It also ignores the stage's padding, which is why boxPadding is subtracted from
 * the margin that keeps the words off its last 110 points.
 */
const styles = StyleSheet.create({
  fill: { flexGrow: 1 },
  stage: { flexGrow: 1, justifyContent: 'center', padding: boxPadding.value },
  stageWithPicture: { minHeight: 160 },
  // The words may reach into the picture, which is plain but for its last 110 points.
  besidePicture: { marginRight: 110 + xs.value - boxPadding.value },
  plainWords: { marginLeft: s.value },
  subHeadline: { flexDirection: 'row' },
  belowHeadline: { marginTop: xxs.value },
  arrow: { marginTop: (18 - ARROW) / 2, marginRight: xxs.value },
  subHeadlineText: { flex: 1 },
});
