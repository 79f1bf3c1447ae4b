/*
 * Draws a group of pictures as a grid. Group places the items, and each one becomes a card with
 * the picture, an optional headline and a caption with footnote numbers. The card is one element
 * to screen readers, with a label built from its words and footnotes, so the texts inside aren't
 * accessible on their own.
 */
import { Heading } from '@qv/design-system';
import { NotedText } from '../footnotes/noted-text';
import { convertFootnotes, useFootnotes } from '../footnotes/use-footnotes';
import type { CaptionedPicture } from '../pictures/picture';
import type { ContentModuleNode } from '../service/records';
import { getAccessibilityLabel } from '../teasers/accessibility-label';
import { Card } from '../teasers/card';
import { Group, type GroupData, type GroupItemProps } from './group';
import { GroupChild } from './group-child';

function PictureGroupChild({
  item: { data },
  itemsPerRow,
  hideText,
  centerText,
  showNoCardLook,
}: GroupItemProps<CaptionedPicture>) {
  const { headline, caption, alt } = data;
  const footnotes = useFootnotes(data.footnotes);
  // Built from the data, so it stays the same when hideText drops the words from view. The
  // fallback is there because convertFootnotes needs a string.
  const label = getAccessibilityLabel(headline, caption, alt) ?? '';
  const textAlign = centerText ? 'center' : 'left';
  const isSmall = itemsPerRow > 1;
  return (
    <Card
      isFlat={showNoCardLook}
      accessible
      accessibilityLabel={convertFootnotes(label, footnotes)}
      testID="group-child"
    >
      <GroupChild pictures={data} {...{ itemsPerRow, hideText, showNoCardLook }}>
        {!!(headline || caption) && (
          <>
            {!!headline && (
              <Heading accessible={false} kind={isSmall ? 'quaternary' : 'tertiary'} style={{ textAlign }}>
                {headline}
              </Heading>
            )}
            <NotedText
              accessible={false}
              text={caption}
              footnotes={footnotes}
              size={isSmall ? 's' : 'm'}
              textAlign={textAlign}
            />
          </>
        )}
      </GroupChild>
    </Card>
  );
}

/** Pictures in a grid. */
export function PictureGroup({ item }: { item: ContentModuleNode<GroupData<CaptionedPicture>> }) {
  // Passed as a component, not called, so that each picture keeps its own footnotes state.
  return <Group data={item.data} itemRenderComponent={PictureGroupChild} />;
}
