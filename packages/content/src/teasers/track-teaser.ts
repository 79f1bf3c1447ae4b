import { EventTracker } from '@qv/core';

/** What analytics learn of a teaser or banner. */
interface TeaserRecord {
  title?: string;
  contentId?: string;
  contentVersion?: number | string;
  linkTarget?: string;
  contentType?: string;
  position?: number;
  parentId?: string;
  parentVersion?: number | string;
}

/** Where a teaser stands in its group or slider. One that stands alone has no place. */
export interface Place {
  index?: number;
  parentId?: string;
  parentVersion?: number | string;
}

type Identified = Pick<TeaserRecord, 'contentId' | 'contentVersion' | 'linkTarget'> & { headline?: string };

export const toTeaserRecord = (
  { headline, contentId, contentVersion, linkTarget }: Identified,
  { index, parentId, parentVersion }: Place,
  contentType: string,
): TeaserRecord => ({
  title: headline,
  contentId,
  contentVersion,
  linkTarget,
  contentType,
  position: index,
  parentId,
  parentVersion,
});

/** Reports that somebody saw or pressed a teaser. Analytics expect the text "undefined" for numbers that are missing. */
export function trackTeaser(
  kind: 'click' | 'seen',
  { title, contentId, linkTarget, contentType, ...numbers }: TeaserRecord,
) {
  const type = `teaser_${kind}`;
  const [contentVersion, position] = [String(numbers.contentVersion), String(numbers.position)];
  const [parentId, parentVersion] = [String(numbers.parentId), String(numbers.parentVersion)];
  const fields = {
    qvapp_content_title: title,
    qvapp_content_content_id: contentId,
    qvapp_content_content_version: contentVersion,
    qvapp_content_link_target: linkTarget,
    qvapp_content_content_type: contentType,
    qvapp_content_position: position,
    qvapp_content_data: JSON.stringify({
      title,
      type,
      contentId,
      contentVersion,
      linkTarget,
      contentType,
      position,
      parentId,
      parentVersion,
      origin: 'static',
    }),
  };
  // The host leaves out what is undefined.
  EventTracker.trackContentEvent(type, fields as Record<string, string>);
}
