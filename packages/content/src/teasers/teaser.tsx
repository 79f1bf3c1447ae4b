import { StyleSheet } from 'react-native';
import type { ContentFootnote } from '../footnotes/use-footnotes';
import { LayoutContextAwareView } from '../page/layout-context';
import type { ContentModuleNode, PictureSet } from '../service/records';
import { VideoTeaser } from '../videos/video-teaser';
import { Card } from './card';
import { ImageTeaser } from './image-teaser';
import type { Place } from './track-teaser';

export interface TeaserData {
  images: { data: PictureSet };
  headline?: string;
  subHeadline?: string;
  linkTarget?: string;
  videoId?: string;
  contentId?: string;
  contentVersion?: number;
  footnotes?: readonly ContentFootnote[];
}

export interface TeaserProps extends Place {
  item: ContentModuleNode<TeaserData>;
  /** What analytics call it, when it isn't a module of its own. */
  contentType?: string;
}

/** A card that invites to an article, an offer, a feature or a video. */
export function Teaser(teaser: TeaserProps) {
  const Body = teaser.item.type === 'QVYouTubeVideo' ? VideoTeaser : ImageTeaser;
  return (
    <LayoutContextAwareView styles={styles.place}>
      <Card testID="content-teaser-item">
        {/* A new video in this place must not play without a tap. */}
        <Body key={teaser.item.data.videoId} {...teaser} />
      </Card>
    </LayoutContextAwareView>
  );
}

const styles = StyleSheet.create({ place: { flexGrow: 1 } });
