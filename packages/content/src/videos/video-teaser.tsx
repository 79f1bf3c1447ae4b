/*
 * The card is in one of three states: a notice while consent is missing, a picture that can be
 * pressed, or the player. Consent is asked about first on every render, so losing it takes the
 * player away even in the middle of a video. The headline, the second headline and the footnotes
 * go to the tile in all three states.
 */
import { Pressable, Text, theme } from '@qv/design-system';
import { useYouTubeConsent } from '@qv/integration';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { convertFootnotes, useFootnotes } from '../footnotes/use-footnotes';
import { getPicture, PictureView } from '../pictures/picture-view';
import { getAccessibilityLabel } from '../teasers/accessibility-label';
import type { TeaserProps } from '../teasers/teaser';
import { Tile } from '../teasers/tile';
import { toTeaserRecord, trackTeaser } from '../teasers/track-teaser';
import { t } from '../texts/translations';
import { IconOverlay } from './icon-overlay';
import { VideoPlayer } from './video-player';

function MissingConsent() {
  return (
    <View style={styles.notice}>
      <Text size="s">{t('modules.videoTeaser.noConsent')}</Text>
      <Text size="s" weight="bold">
        {t('modules.videoTeaser.changeConsent')}
      </Text>
    </View>
  );
}

/** A video that plays in its card, for customers who allow YouTube. */
export function VideoTeaser({ item, contentType = 'YouTubeVideo', ...place }: TeaserProps) {
  const { images, headline, subHeadline, videoId = '' } = item.data;
  const footnotes = useFootnotes(item.data.footnotes);
  const hasConsent = useYouTubeConsent();
  const [isPlaying, setIsPlaying] = useState(false);
  const words = { headline, subHeadline, footnotes };

  // The hooks stand above this early return because React needs them called in the same order on
  // every render.
  if (!hasConsent)
    return (
      <Tile {...words}>
        <MissingConsent />
      </Tile>
    );
  if (isPlaying) {
    // The player fills a box with the proportions of the teaser's picture: 960 by 480 gives an
    // aspect ratio of 2.
    const { width, height } = getPicture(images.data);
    return (
      <Tile {...words}>
        <View style={{ aspectRatio: width / height }}>
          <VideoPlayer videoId={videoId} />
        </View>
      </Tile>
    );
  }

  // The made-up target comes after the spread, so it replaces any linkTarget in the item.
  const track = (kind: 'click' | 'seen') =>
    trackTeaser(kind, toTeaserRecord({ ...item.data, linkTarget: `video://${videoId}` }, place, contentType));
  const play = () => {
    setIsPlaying(true);
    track('click');
  };
  // Empty parts are dropped before joining, so that no stray comma is read out.
  const label = [
    t('modules.videoTeaser.teaserType'),
    getAccessibilityLabel(headline, subHeadline, images.data.alt, true),
  ]
    .filter(Boolean)
    .join(', ');
  return (
    <Pressable
      accessible
      accessibilityRole="link"
      accessibilityLabel={convertFootnotes(label, footnotes)}
      onPress={play}
      style={styles.preview}
    >
      <Tile {...words} onSeen={() => track('seen')}>
        <View>
          <PictureView pictures={images.data} />
          <IconOverlay />
        </View>
      </Tile>
    </Pressable>
  );
}

const { spacingNext } = theme.dimension.spacing;
const styles = StyleSheet.create({
  notice: {
    padding: spacingNext.s.value,
    gap: spacingNext.xs.value,
    backgroundColor: theme.palette.backgroundInfo.hex,
  },
  preview: { flexGrow: 1 },
});
