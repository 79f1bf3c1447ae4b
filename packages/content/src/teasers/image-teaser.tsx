/*
 * Joins a picture, its words and a link into one teaser. A press comes in through WrappedLink and
 * a sighting through Tile, and both end in trackTeaser with a record built from the same data and
 * place.
 */
import { convertFootnotes, useFootnotes } from '../footnotes/use-footnotes';
import { PictureView } from '../pictures/picture-view';
import { getAccessibilityLabel } from './accessibility-label';
import type { TeaserProps } from './teaser';
import { Tile } from './tile';
import { toTeaserRecord, trackTeaser } from './track-teaser';
import { WrappedLink } from './wrapped-link';

/** A picture and words that lead somewhere. */
export function ImageTeaser({ item, contentType = 'Teaser', ...place }: TeaserProps) {
  const { images, headline, subHeadline, linkTarget } = item.data;
  const footnotes = useFootnotes(item.data.footnotes);
  // The rest of the props is the place; outside a group or slider its fields are undefined.
  const track = (kind: 'click' | 'seen') => trackTeaser(kind, toTeaserRecord(item.data, place, contentType));
  // Headline comes first here, although Tile draws subHeadline above it.
  const label = getAccessibilityLabel(headline, subHeadline, images.data.alt) ?? '';
  return (
    <WrappedLink
      linkTarget={linkTarget}
      pressCallback={() => track('click')}
      accessibilityLabel={convertFootnotes(label, footnotes)}
    >
      <Tile {...{ headline, subHeadline, footnotes }} onSeen={() => track('seen')}>
        <PictureView pictures={images.data} />
      </Tile>
    </WrappedLink>
  );
}
